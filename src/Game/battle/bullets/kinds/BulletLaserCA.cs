/// <summary>The record of a ray.</summary>
public class BulletLaserCA : BulletBaseCA
{
    public int totalFrame;
    public List<BulletLaserFVO> hitFrameList = [];

    /// <summary>What is seen on the target as long as the ray lasts.</summary>
    public FactoryOrder hitEffect = new();

    /// <summary>Lasts on when its owner does something else.</summary>
    public bool dontBindOwner;

    public override void Init()
    {
        base.Init();
        hitFrameList = [.. hitFrameList.OrderBy(row => row.hitFrame)];
    }

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(hitEffect);
    }
}
