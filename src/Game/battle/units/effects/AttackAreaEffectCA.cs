/// <summary>The record of a sign on the ground.</summary>
public class AttackAreaEffectCA : EffectCA
{
    public string resUrl = "";
    public string materialUrl = "";

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddRes(resUrl);
        handler.AddRes(materialUrl);
    }
}
