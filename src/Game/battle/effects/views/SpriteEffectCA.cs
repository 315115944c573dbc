/// <summary>The record of an effect that is one picture, such as a shadow.</summary>
public class SpriteEffectCA : EffectCA
{
    public string resUrl = "";
    public long maxScale_SN;
    public long minScale_SN;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddRes(resUrl);
    }
}
