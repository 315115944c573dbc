/// <summary>What actions do at their frames. Events live as long as the states that hold them, so none is pooled.</summary>
public class FrameEventFactory : FactoryBase
{
    private const string Attack = "攻击事件";
    private const string Bullet = "子弹事件";
    private const string Self = "给自己上BUFF";
    private const string Others = "添加Buff";
    private const string Movie = "播放视频";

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

    public override void RegProperties()
    {
        base.RegProperties();
        new ModSchema(this, $"{Attack},{Bullet},{Self},{Others}").Reference("buffId", "buff", nameof(BuffFactory), "BUFF树");
        new ModSchema(this, Attack).Reference("hitSoundID", "击中音效", nameof(SoundFactory));
        new ModSchema(this, Others).Choice<Enum_Unit.CreateBulletTargetType>("targetType", "目标类型");
        RegBullet(new ModSchema(this, Bullet));
        RegMovie(new ModSchema(this, Movie));
    }

    private static void RegBullet(ModSchema schema)
    {
        schema.Reference("bulletId", "子弹", nameof(BulletFactory));
        schema.Choice<Enum_Unit.CreateBulletTargetType>("targetType", "目标类型");
        schema.Line("固定位置子弹设置");
        schema.Exact("offSetX_SN", "X轴偏移|基于当前战场中心", "0");
        schema.Exact("offSetZ_SN", "Z轴偏移|基于当前战场中心", "0");
        schema.Line("目标类型相关");
        schema.Flag("isUseTargetFilter", "启用目标筛选", "false");
        schema.Choice<Enum_Unit.TargetType>("targetFilterType", "目标类型");
        schema.List<UnitTagFVO>("targetTagList", "筛选标签");
        schema.Reference("tagId", "目标标签", nameof(TagFactory));
        schema.End();
        schema.Choice<Enum_Buff.CheckTagType>("tagType", "检索方式");
        schema.Exact("halfWidth_SN", "1/2宽度", "0");
        TargetFilterSchema.Reg(schema);
        schema.Line("end");
    }

    private static void RegMovie(ModSchema schema)
    {
        schema.Path("moviePath", "视频路径");
        schema.Whole("pauseStartFrame", "游戏开始暂停帧数", "0");
        schema.Whole("pauseFrame", "游戏暂停帧数", "0");
        schema.Whole("fadeInFrame", "淡入帧数", "0");
        schema.Whole("duration", "播放持续时间", "0");
        schema.Whole("fadeOutFrame", "淡出帧数", "0");
        schema.Choice<Enum_System.BattleMovieLayer>("layerType", "播放层级");
        schema.Number("yOffset", "Y轴偏移|给最前遮罩使用", "0");
    }
}
