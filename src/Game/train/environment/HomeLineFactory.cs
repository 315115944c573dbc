/// <summary>The records of the lines between stations.</summary>
public class HomeLineFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "线路工厂";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("基础线路", null, typeof(HomeLineCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.List<HomeLineFVO>("lineMsg", "路段信息", "lineMin#lineMax#id");
        schema.Number("lineMin", "开始距离", "0");
        schema.Number("lineMax", "结束距离", "0");
        schema.Reference("id", "", "TrainRoadMsgFactory");
        schema.End();
        schema.Line("", "大地图事件");
        schema.List<MapNeedleInfo>("mapNeedleList", "插针列表", "id");
        schema.Reference("id", "大世界插针", "MapNeedleFactory");
        schema.End();
    }
}
