/// <summary>The record of shared hits.</summary>
public class BuffInjureToShareCA : BuffSustainCA;
