using System.Xml;

/// <summary>The factory of the records that hold the game's rules; each kind is used as one record under a fixed id.</summary>
public class ConfigFactory : FactoryBase
{
    private const string Home = "家园配置";

    public override void Init()
    {
        base.Init();
        nameCN = "配置";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("默认设置", typeof(DefaultConfig), typeof(DefaultConfigCA));
        RegMod("UI音效设置", typeof(UIBgmConfig), typeof(UIBgmConfigCA));
        RegMod("经验值", typeof(ExpConfig), typeof(ExpConfigCA));
        RegMod("公告配置", typeof(NoticeConfig), typeof(NoticeConfigCA));
        RegMod("签到配置", typeof(SigninConfig), typeof(SigninConfigCA));
        RegMod("战斗配置", typeof(BattleConfig), typeof(BattleConfigCA));
        RegMod("引导配置", typeof(GuideConfig), typeof(GuideConfigCA));
        RegMod(Home, typeof(HomeConfig), typeof(HomeConfigCA));
        RegMod("列车配置", typeof(TrainConfig), typeof(TrainConfigCA));
        RegMod("枚举配置", typeof(EnumConfig), typeof(EnumConfigCA));
        RegMod("文本替换配置", typeof(TextReplaceConfig), typeof(TextReplaceConfigCA));
        RegMod("伤害公式常量", typeof(DamageFormulaConstantConfig), typeof(DamageFormulaConstantConfigCA));
        RegMod("大冒险配置", typeof(AdvConfig), typeof(AdvConfigCA));
        RegMod("翻译配置", typeof(TranslateConfig), typeof(TranslateConfigCA));
        RegMod("城市商店配置", typeof(CityStoreConfig), typeof(CityStoreConfigCA));
        RegMod("列车相机", typeof(TrainCameraConfig), typeof(TrainCameraConfigCA));
        RegMod("设置相关", typeof(SetConfig), typeof(SetConfigCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        // Rows without a class of their own are maps.
        var home = new ModSchema(this, Home, isExported: false, after: "CoachY");
        home.ListOfMaps(nameof(HomeConfigCA.passagewayList), "地面过道", summary: PassagewayDetail);
        home.Whole("z", "Z轴行数");
        home.End();
    }

    private static string? Cell(XmlElement row, string name) => row[name]?.InnerText is { Length: > 0 } text ? text : null;

    public static string VelocrestSourceMaterialDetail(XmlElement row) => NameOf("SourceMaterialFactory", Cell(row, "sourceMaterialId")) ?? "未配置";

    public static string UIBgmDetail(XmlElement row) => "PrefabUrl," + NameOf("SoundFactory", Cell(row, "soundId"));

    public static string ExpDetail(XmlElement row)
    {
        if (Cell(row, "levelUpExp") is not { } experience)
            return "未配置！";
        var energy = Cell(row, "levelUpEnergy") is { } gained ? ",升级获得体力" + gained : "";
        var cap = Cell(row, "EnergyMax") is { } most ? ",体力上限" + most : "";
        return "升到下级经验" + experience + energy + cap;
    }

    public static string ScoreRankDetail(XmlElement row) =>
        Cell(row, "score") is { } score && Cell(row, "rank") is { } rank ? $"score:{score}/rank:{rank}" : "未配置";

    public static string NoticeDetail(XmlElement row) => Cell(row, "lmtID") is { } id ? "公告 " + id : "未配置";

    public static string DailySigninDetail(XmlElement row) => "配上了";

    public static string NormalSigninDetail(XmlElement row) =>
        Cell(row, "activeAnnotation") is { } note && Cell(row, "activeSigninId") is { } id ? $"活动注释 {note}/ 活动签到id:{id}" : "未配置";

    public static string PassagewayDetail(XmlElement row) => Cell(row, "z") ?? "未配置！";

    private static string? NameOf(string factoryName, string? id) =>
        id is null ? null : CBus.Instance.GetFactory(factoryName, false, false)!.GetCA(int.Parse(id), false)?.idCN;
}
