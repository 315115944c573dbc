/// <summary>The record of a shield.</summary>
public class BuffShieldCA : BuffSustainWithValueCA
{
    public FactoryOrder hitEffect = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(hitEffect);
    }
}
