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

    public override void RegProperties()
    {
        RegIdentity();
        var schema = new ModSchema(this, "", isExported: false);
        schema.List<FurnitureTagFVO>("tagList", "标签列表", "id");
        schema.Reference("id", "标签", "TagFactory");
        schema.Whole("weight", "权重", 10);
        schema.End();
        schema.Whole("userMin", "操作人数", "1");
        RegPlaces(schema);
        RegFields();
    }

    /// <summary>What the editor shows of one of the models.</summary>
    public static string ShowDetail(XmlElement row) =>
        Shown.All(name => row[name] is not null) ? string.Join('/', Shown.Select(name => row[name]!.InnerText)) : "未配置";

    private static void RegPlaces(in ModSchema schema)
    {
        schema.List<HomeFurnitureOpPosVO>("opPosList", "操作位置");
        RegPlace(schema);
        schema.Word("actionBeforeName1", "操作之前动作1");
        schema.Word("actionBeforeName2", "操作之前动作2");
        schema.Word("actionAfterName1", "操作结束动作1");
        schema.Word("actionAfterName2", "操作结束动作2");
        schema.End();
        schema.List<HomeFurnitureOpPosVO>("queueLinePos", "排队队列");
        RegPlace(schema);
        schema.End();
        schema.List<HomeFurnitureOpPosVO>("nextQueueLinePos", "下一个排队队列");
        RegPlace(schema);
        schema.End();
        RegCrewPlaces(schema);
    }

    private static void RegPlace(in ModSchema schema)
    {
        schema.Whole("offsetX", "X轴偏移", "0");
        schema.Whole("offsetY", "Y轴偏移", "0");
        schema.Number("workOffsetX", "操作动画x偏移", "0");
        schema.Number("workOffsetY", "操作动画y偏移", "0");
        schema.Number("workOffsetZ", "操作动画z偏移", "0");
        schema.Flag("horizontalFlip", "水平翻转", "False");
        schema.Word("actionName", "操作方式", "dorm_interact");
    }

    private static void RegCrewPlaces(in ModSchema schema)
    {
        schema.List<HomeFurnitureOpPosVO>("trainManOpPosList", "乘务员操作位置");
        schema.Whole("offsetX", "X轴偏移", "0");
        schema.Whole("offsetY", "Y轴偏移", "0");
        schema.Word("workTree", "行为树");
        schema.Number("workOffsetX", "操作动画x偏移", "0");
        schema.Number("workOffsetY", "操作动画y偏移", "0");
        schema.Number("startOffsetX", "开始动画x偏移", "0");
        schema.Number("startOffsetY", "开始动画y偏移", "0");
        schema.Number("endOffsetX", "结束动画x偏移", "0");
        schema.Number("endOffsetY", "结束动画y偏移", "0");
        schema.Flag("horizontalFlip", "水平翻转", "False");
        schema.End();
    }
}
