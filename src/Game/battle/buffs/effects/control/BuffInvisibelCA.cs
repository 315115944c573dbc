/// <summary>The record of being unseen.</summary>
public class BuffInvisibelCA : BuffSustainCA;
