/// <summary>The record of an effect that is a copy of a template.</summary>
public class TemplateEffectCA : EffectCA
{
    public string resUrl = "";
}
