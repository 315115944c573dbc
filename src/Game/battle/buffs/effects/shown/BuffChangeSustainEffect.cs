/// <summary>Gives another buff of its holder another look.</summary>
public class BuffChangeSustainEffect(BuffChangeSustainEffectCA ca) : BuffSustain(ca, "ChangeSustainEffect")
{
    public new BuffChangeSustainEffectCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target.buffSystem.GetSpecifiedBuff(ca.buffId.id) is { } other && other.IsExistLastingEffect())
            other.ChangeSustainEffect();
        return 0;
    }
}
