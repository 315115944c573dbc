using System.Xml;

namespace tarn.home;

/// <summary>How furniture looks.</summary>
public class HomeFurnitureSkinFactory : FactoryBase
{
    private static readonly string[] Shown = ["resPath", "offsetX", "offsetY", "offsetZ"];

    public override void Init()
    {
        base.Init();
        nameCN = "家具皮肤工厂";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("基础皮肤", null, typeof(HomeFurnitureSkinCA));
    }

    /// <summary>The lists of positions share one class for their rows, but each uses only some of its fields.</summary>
    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "", isExported: false, after: nameof(HomeFurnitureSkinCA.userMin));
        BeginPlaces(schema, "opPosList", "操作位置");
        schema.Word("actionBeforeName1", "操作之前动作1");
        schema.Word("actionBeforeName2", "操作之前动作2");
        schema.Word("actionAfterName1", "操作结束动作1");
        schema.Word("actionAfterName2", "操作结束动作2");
        schema.End();
        BeginPlaces(schema, "queueLinePos", "排队队列");
        schema.End();
        BeginPlaces(schema, "nextQueueLinePos", "下一个排队队列");
        schema.End();
        RegCrewPlaces(schema);
    }

    /// <summary>What the editor shows of one of the models.</summary>
    public static string ShowDetail(XmlElement row) =>
        Shown.All(name => row[name] is not null) ? string.Join('/', Shown.Select(name => row[name]!.InnerText)) : "未配置";

    private static void BeginPlaces(in ModSchema schema, string key, string label)
    {
        schema.List<HomeFurnitureOpPosVO>(key, label);
        schema.Whole("offsetX", "X轴偏移");
        schema.Whole("offsetY", "Y轴偏移");
        schema.Number("workOffsetX", "操作动画x偏移");
        schema.Number("workOffsetY", "操作动画y偏移");
        schema.Number("workOffsetZ", "操作动画z偏移");
        schema.Flag("horizontalFlip", "水平翻转");
        schema.Word("actionName", "操作方式", "dorm_interact");
    }

    private static void RegCrewPlaces(in ModSchema schema)
    {
        schema.List<HomeFurnitureOpPosVO>("trainManOpPosList", "乘务员操作位置");
        schema.Whole("offsetX", "X轴偏移");
        schema.Whole("offsetY", "Y轴偏移");
        schema.Word("workTree", "行为树");
        schema.Number("workOffsetX", "操作动画x偏移");
        schema.Number("workOffsetY", "操作动画y偏移");
        schema.Number("startOffsetX", "开始动画x偏移");
        schema.Number("startOffsetY", "开始动画y偏移");
        schema.Number("endOffsetX", "结束动画x偏移");
        schema.Number("endOffsetY", "结束动画y偏移");
        schema.Flag("horizontalFlip", "水平翻转");
        schema.End();
    }
}
