/// <summary>The record of an effect that comes down again and again around a place. How figures look and move counts for what comes down.</summary>
public class EffectBombCA : StyledEffectCA
{
    public FactoryOrder effectId = new();

    /// <summary>Spreads over the ground; otherwise over the picture.</summary>
    public bool isHorizontal;

    public bool isOnlyX;
    public bool isOnlyY;
    public bool isOnlyZ;
    public double radiusVertical;
    public double radiusHorizontal;

    /// <summary>Frames that pass between two of them.</summary>
    public int intervalFrame;

    /// <summary>How many; one at least.</summary>
    public int playTime;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(effectId);
    }
}
