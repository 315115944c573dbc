/// <summary>The record of something to see.</summary>
public class BuffEffectCA : BuffBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.EffectPoint"/>.</summary>
    public string effectPointType = "";

    public double offsetX;
    public double offsetY;
    public FactoryOrder effectId = new();

    /// <summary>The offset follows the blow, not the unit.</summary>
    public bool isUseSnapshotDirection;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(effectId);
    }
}
