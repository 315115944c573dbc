using System.Xml.Linq;
using Authoring.Build;
using Authoring.Config;

namespace Authoring.Check;

/// <summary>Finds records that can't do what they are for, since they or others lack something.</summary>
internal sealed class NeedCheck(RecordReader records)
{
    /// <summary>What the records of a factory, or of one kind, can't do without.</summary>
    private static readonly Dictionary<string, string[]> Needs = new()
    {
        ["LevelFactory"] = ["bgIdList"],
        ["EnemyWaveFactory"] = ["enemyList"],
        ["UnitFactory/敌方角色"] = ["viewId", "controllerId", "actionStandID"],
        ["UnitFactory/玩家角色"] = ["viewId", "controllerId", "actionStandID"],
        ["UnitFactory/召唤物"] = ["viewId", "controllerId", "actionStandID"],
        ["SkillFactory/主动技能"] = ["cardID"],
        ["CardFactory/基础卡牌"] = ["actionId"],
        ["ItemFactory"] = ["viewId"],
        ["SourceMaterialFactory"] = ["viewId"],
        ["AFKEventFactory/关卡事件"] = ["levelId"],
        ["GuideFactory"] = ["orderList"],
        ["ChapterFactory"] = ["stageInfoList"],
        ["ParagraphFactory/段落"] = ["plotList"],
        ["NoticeFactory"] = ["mainTitle", "subhead", "resStr", "text"],
        ["HomeCoachFactory"] = ["defaultFloor", "defaultWallPaper"],
        ["HomeFurnitureFactory"] = ["defaultSkin"],
        ["CommodityFactory/商品"] = ["commodityItemList"],
        ["CommodityFactory/回收品"] = ["recycleItem"],
    };

    private static readonly string[] Durations = ["durationFrame", "bForever", "customDataTagBase"];

    public static void Run(RecordReader records, Faults faults)
    {
        var check = new NeedCheck(records);
        foreach (var record in records.All)
            foreach (var problem in Missing(record).Append(check.Problem(record)).OfType<string>())
                faults.Add(record.PlaceOf(record.Element), problem);
    }

    private static IEnumerable<string?> Missing(WrittenRecord record) =>
        from kind in new[] { record.Factory.alias, $"{record.Factory.alias}/{record.ModName}" }
        from name in Needs.GetValueOrDefault(kind, [])
        where record.Element.Attribute(name) is null && !record.Rows(name).Any()
        select $"it needs {name}";

    private string? Problem(WrittenRecord record) => (record.Factory.alias, record.ModName) switch
    {
        ("CommodityFactory", _) when record.Rows("moneyList").Concat(record.Rows("recycleMoneyList")).Count() != 1 => "shops show one price, which may be 0",
        ("LevelFactory", _) when !record.Rows("enemyWaveList").Concat(record.Rows("randWaveList")).Any() => "it is won at once without an enemyWaveList or a randWaveList",
        (_, "波次列表") when record.Rows("enemyRandWaveList").ToArray() is [_, .., var last] && ((string?)last.Attribute("weight") ?? "1") == "1" => "the last wave never comes with a weight of 1",
        ("GuideFactory", _) when record.Element.Attribute("triggerPanelName") is null && !IsNamed(record, "ConfigFactory", "guideId") => "it never comes without a triggerPanelName or a row in record 99900035",
        ("GuideFactory", _) when records.All.Any(other => other != record && LastStep(other) is { } last && last == LastStep(record)) => "another lesson has the same last step, by which the game knows who has had it",
        ("BuffFactory", { } kind) when (kind.Contains("触发-") || kind is "周期效果" or "护盾" or "昏迷") && !Durations.Any(name => record.Element.Attribute(name) is not null) => "it is over at once without a durationFrame or bForever",
        (_, "被动技能") when Named(record, "buffId", "BuffFactory")?.Element is { } buff && IsTrue(buff, "bForever") && !IsTrue(buff, "cantBeDispelled") => "its buff is gone before the first fight without cantBeDispelled",
        ("AdvSkillCardFactory", _) when record.Element.Attribute("resUrl") is null && records.All.Any(other => IsLike(other, record, "codeName") && other.Element.Attribute("resUrl") is not null) => "its skill shows an effect, so it needs resUrl",
        (_, "角色动画") when Named(record, "unitViewID", "UnitViewFactory")?.Element.Attribute("skelUrl") is null => "nobody comes without a unitViewID that has a skelUrl",
        (_, "风景") when Named(record, "subjectId", "MapSessionFactory")?.Element.Attribute("onEnterId") is null => "nobody finds a view that has no onEnterId",
        ("HomeStationFactory", _) when !IsNamed(record, "HomeLineFactory", "beginId") => "nobody can leave, since no HomeLineFactory begins there (beginId)",
        ("HomeCoachFactory", _) when record.Element.Attribute("templateId") is not null && !IsNamed(Named(record, "coachType", "TagFactory"), "HomeCoachSkinFactory", "coachType")
            => "it needs a paint, a HomeCoachSkinFactory with its coachType",
        ("HomeCoachFactory", _) when record.Element.Attribute("templateId") is not null && !record.Rows("bayInfos").Any(static bay => bay.Attribute("offsetX") is not null && bay.Attribute("bayFurniture") is not null)
            => "it needs a shell to paint, a row of bayInfos with offsetX and bayFurniture",
        _ => null,
    };

    private static bool IsTrue(XElement element, string property) => (string?)element.Attribute(property) == "true";

    private static bool IsLike(WrittenRecord other, WrittenRecord record, string property) =>
        other.Factory == record.Factory && (string?)other.Element.Attribute(property) == (string?)record.Element.Attribute(property);

    private static string? LastStep(WrittenRecord lesson) => lesson.Factory.alias == "GuideFactory" ? (string?)lesson.Rows("orderList").LastOrDefault()?.Attribute("orderId") : null;

    private WrittenRecord? Named(WrittenRecord record, string property, string factory) => records.Get(factory, (string?)record.Element.Attribute(property) ?? "");

    /// <summary>Whether a factory has a record that names this one.</summary>
    private bool IsNamed(WrittenRecord? record, string factory, string property) => record is not null && records.All.Any(other =>
        other.Factory.alias == factory && other.Element.DescendantsAndSelf().Attributes(property).Any(name => records.Get(record.Factory.alias, name.Value) == record));
}
