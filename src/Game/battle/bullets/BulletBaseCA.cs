/// <summary>The record of a bullet.</summary>
public class BulletBaseCA : CABase
{
    public FactoryOrder bulletViewId = new();
    public long speedX_SN;

    /// <summary>What is seen where the bullet ends.</summary>
    public List<BuffEffectFVO> disappearEffectList = [];

    /// <summary>What is seen where a hovering bullet comes.</summary>
    public List<BuffEffectFVO> appearEffectList = [];

    /// <summary>What it leaves behind on its way.</summary>
    public FactoryOrder effectID = new();

    public FactoryOrder hitSoundId = new();

    /// <summary>The skill parameter that says how large the picture is.</summary>
    public string scaleTag = "";

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(bulletViewId);
        AddAll(handler, disappearEffectList);
        handler.AddId(effectID);
        handler.AddId(hitSoundId);
    }

    protected static void AddAll(PreloadHandler handler, List<BuffEffectFVO> rows)
    {
        foreach (var row in rows)
            handler.AddId(row.effectId);
    }
}
