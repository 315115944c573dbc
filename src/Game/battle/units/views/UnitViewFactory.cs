/// <summary>What units look like, in battle and in the portraits of other screens.</summary>
public class UnitViewFactory : FactoryBase
{
    /// <summary>
    /// Figure and Model also serve as groups for the properties below, so these names decide which
    /// fields a view gets.
    /// </summary>
    private const string Figure = "Skel";
    private const string Portrait = "立绘Skel";
    private const string Model = "3D";

    public override void Init()
    {
        base.Init();
        nameCN = "角色视图";
        // Set after base.Init so that the base can't replace the limits.
        _memoryPoolCapacityEach = 5;
        _memoryPoolCapacityTotal = 20;
    }

    public override void RegMods()
    {
        RegMod(Figure, typeof(UnitViewSkel), typeof(UnitViewSkelCA));
        // Portraits share both classes with battle figures. Only the mod's name separates them,
        // and a check for UnitViewSkelCA accepts either.
        RegMod(Portrait, typeof(UnitViewSkel), typeof(UnitViewSkelCA));
        RegMod(Model, typeof(UnitViewModel), typeof(UnitViewModelCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.Line("战斗相关");
        // Only battle figures get this path here, so it uses a schema of its own between the calls
        // on the common one. FigureOf later loads the skeleton from it.
        new ModSchema(this, Figure).Path("resDir", "Q版资源路径");
        schema.Number("hpBarOffsetX", "血条X轴偏移", "0");
        schema.Number("hpBarOffsetY", "血条Y轴偏移", "0");
        schema.Number("battleTagOffsetX", "效果标签X轴偏移", "0");
        // Tags are raised by 3 unless the record says otherwise, while the other three offsets
        // default to 0.
        schema.Number("battleTagOffsetY", "效果标签Y轴偏移", "3");
        schema.Reference("shadowID", "阴影", nameof(EffectFactory));
        schema.Number("shadowScale", "阴影缩放", "1");
        schema.Number("effectScale", "持续特效缩放", "1");
        RegShadow(new ModSchema(this, Figure));
        // Models can be tinted as well as figures, so this schema names both. The shadow settings
        // above are for figures alone.
        RegHitColour(new ModSchema(this, $"{Figure},{Model}"));
        RegExchanges(schema);
        schema.Line("碰撞区");
        schema.Line("语音");
        schema.Reference("gachaVoice", "抽卡语音", nameof(SoundFactory));
        schema.Reference("mainUIVoice", "看板娘语音", nameof(SoundFactory));
        RegPortraits(schema);
    }

    private static void RegShadow(ModSchema schema)
    {
        schema.Flag("userSpecialShadow", "使用特殊影子", "False");
        schema.Number("shadowOffsetY", "影子偏移Y轴", "0");
        schema.Number("shadowOffsetZ", "影子偏移Z轴", "0");
    }

    private static void RegHitColour(ModSchema schema)
    {
        schema.Flag("useSpecialBeHitColor", "使用特殊受击颜色", "False");
        // The defaults make an opaque white. They belong to the property: the matching fields in
        // UnitViewModelCA start at 0 in code.
        schema.Whole("r", "R", "255");
        schema.Whole("g", "G", "255");
        schema.Whole("b", "B", "255");
        schema.Whole("a", "透明度", "255");
    }

    private static void RegExchanges(ModSchema schema)
    {
        // Each row is a pair: the effect to look for, then the one that takes its place. The
        // bullets below follow the same pattern with their own factory.
        schema.List<UntiViewExchangeEffectFVO>("exchangeEffectList", "替换特效列表", "effectId#changeEffectId");
        schema.Reference("effectId", "目标特效", nameof(EffectFactory));
        schema.Reference("changeEffectId", "替换特效", nameof(EffectFactory));
        schema.End();
        schema.List<UntiViewExchangeBulletFVO>("exchangeBulletList", "替换子弹列表", "bulletId#changeBulletId");
        schema.Reference("bulletId", "目标子弹", nameof(BulletFactory));
        schema.Reference("changeBulletId", "替换特效", nameof(BulletFactory));
        schema.End();
    }

    private static void RegPortraits(ModSchema schema)
    {
        schema.Line("立绘相关");
        schema.Picture("face", "角色头像", "130|130");
        schema.Picture("gacha", "抽卡头像", "130|130");
        schema.Path("resUrl", "立绘素材");
        schema.Path("roleListResUrl", "列表半身素材");
        schema.Path("skelUrl", "立绘Skel素材");
        schema.Path("clickEffectUrl", "立绘点击特效素材");
        // The summary tells an empty path from a filled one. A row that lacks the element
        // altogether doesn't match the pattern and is shown like a filled one.
        schema.List<PortraitPlotResFVO>("plotResList", "剧情立绘列表", summary: row => row["plotResUrl"] is { InnerText: "" } ? "配置素材空" : "立绘资源");
        schema.Path("plotResUrl", "剧情素材");
        schema.End();
    }

    /// <summary>The names of a figure's animations, by its view's id; none when there is no such figure.</summary>
    internal static string[] AnimationsOf(string? viewId) => FigureOf(viewId) is { } figure ? [.. figure.AnimationNames] : [];

    /// <summary>
    /// The checks run from left to right and each guards the next: the id must be a positive
    /// number, the record must exist before GetCA is asked for it, and it must be a skeleton view.
    /// Texts such as abc or 0, a model's id, or a missing ResManager all give null, which
    /// AnimationsOf turns into an empty array. The part with var always matches and only gives the
    /// factory a name.
    /// </summary>
    internal static SkeletonData? FigureOf(string? viewId) =>
        int.TryParse(viewId, out var id) && id > 0 && Partner.Factory<UnitViewFactory>() is var factory && factory.HasRecord(id) && factory.GetCA<CABase>(id) is UnitViewSkelCA view
            ? Partner.ManagerOrNone<ResManager>()?.GetSkeletonData(view.resDir)
            : null;
}
