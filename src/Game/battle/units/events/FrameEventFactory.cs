/// <summary>The records of the events in actions. Events live as long as the states that hold them, so they aren't pooled.</summary>
public class FrameEventFactory : FactoryBase
{
    internal const string Giving = $"{Attack},{Bullet},{Self},{Others}";

    private const string Attack = "攻击事件";
    private const string Bullet = "子弹事件";
    private const string Self = "给自己上BUFF";
    private const string Others = "添加Buff";
    private const string Movie = "播放视频";

    internal override bool IsForBattle => true;

    public override void Init()
    {
        base.Init();
        nameCN = "帧事件";
    }

    public override void RegMods()
    {
        RegMod(Attack, typeof(FrameEventAttack), typeof(FrameEventAttackCA));
        RegMod(Bullet, typeof(FrameEventCreateBullet), typeof(FrameEventCreateBulletCA));
        RegMod(Self, typeof(FrameEventAddBuffToSelf), typeof(FrameEventAddBuffToSelfCA));
        RegMod(Others, typeof(FrameEventAddBuff), typeof(FrameEventAddBuffCA));
        RegMod(Movie, typeof(FrameEventPlayMovie), typeof(FrameEventPlayMovieCA));
    }
}
