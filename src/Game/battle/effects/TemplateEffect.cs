/// <summary>An effect that is a copy of a template.</summary>
public class TemplateEffect : EffectViewBase
{
    public TemplateEffect(TemplateEffectCA ca) : base(ca) { }
}
