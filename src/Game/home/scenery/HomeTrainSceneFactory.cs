/// <summary>The pieces of landscapes.</summary>
public class HomeTrainSceneFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "火车场景";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("火车场景", typeof(HomeTrainScene), typeof(HomeTrainSceneCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.Number("space", "最小间距", 10);
        schema.Number("spaceMax", "最大间距", 10);
        schema.Whole("min", "再次出现最小次数", 2);
        schema.List<HomeTrainSceneFVO>("parts", "零件列表");
        schema.Reference("fid", "零件", "HomeTrainFactory");
        schema.Number("x", "x", 2);
        schema.Number("y", "y", 2);
        schema.Number("z", "z", 2);
        schema.Number("rot", "旋转", 0);
        schema.Number("size", "缩放", "1");
        schema.End();
    }
}
