/// <summary>The record of a material.</summary>
public class SourceMaterialCA : ItemCA;
