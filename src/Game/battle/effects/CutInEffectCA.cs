/// <summary>The record of a cut-in.</summary>
public class CutInEffectCA : TemplateEffectCA;
