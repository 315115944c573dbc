/// <summary>The parts that landscapes are made of.</summary>
public class HomeTrainFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "火车场景零件";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("火车场景零件", typeof(HomeTrain), typeof(HomeTrainResCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.Picture("path", "资源路径", "1:1");
        schema.Word("threeDPath", "3d资源路径");
    }
}
