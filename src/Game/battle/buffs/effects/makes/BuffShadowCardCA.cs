/// <summary>The record of an echo.</summary>
public class BuffShadowCardCA : BuffBaseCA;
