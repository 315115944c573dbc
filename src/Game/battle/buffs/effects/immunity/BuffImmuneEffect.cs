/// <summary>Keeps good buffs away from its holder, or bad ones.</summary>
public class BuffImmuneEffect(BuffImmuneEffectCA ca, string effectType) : BuffSustain(ca, effectType)
{
    public new BuffImmuneEffectCA ca = ca;

    public BuffImmuneEffect(BuffImmuneEffectCA ca) : this(ca, "ImmuneEffect") { }
}
