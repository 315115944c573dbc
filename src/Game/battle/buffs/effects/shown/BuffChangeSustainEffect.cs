/// <summary>Gives another buff of its holder another look.</summary>
public class BuffChangeSustainEffect(BuffChangeSustainEffectCA ca) : BuffSustain(ca, "ChangeSustainEffect")
{
    public new BuffChangeSustainEffectCA ca => (BuffChangeSustainEffectCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target.buffSystem.GetSpecifiedBuff(ca.buffId.id) is { } other && other.IsExistLastingEffect())
            other.ChangeSustainEffect();
        return 0;
    }
}

/// <summary>The record of another look for a buff.</summary>
public class BuffChangeSustainEffectCA : BuffSustainCA
{
    public FactoryOrder buffId = new();
    public FactoryOrder appearEffectId = new();
    public string appearEffectPointType = "";
    public double appearOffsetX;
    public double appearOffsetY;
    public FactoryOrder sustainEffectId = new();
    public string sustainEffectPointType = "";
    public double sustainOffsetX;
    public double sustainOffsetY;
    public FactoryOrder disappearEffectId = new();
    public string disappearEffectPointType = "";
    public double disappearOffsetX;
    public double disappearOffsetY;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(appearEffectId);
        handler.AddId(sustainEffectId);
        handler.AddId(disappearEffectId);
    }
}
