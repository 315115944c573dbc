/// <summary>The record of something at the glass.</summary>
public class BuffPowerEffectCA : BuffSustainCA
{
    public FactoryOrder effectId = new();
    public bool isAbovePowerBar;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(effectId);
    }
}
