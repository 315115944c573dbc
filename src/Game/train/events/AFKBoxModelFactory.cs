/// <summary>The records of how boxes beside the road look.</summary>
public class AFKBoxModelFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "大世界宝箱工厂";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("TrainBoxModel", null, typeof(TrainBoxModelCA));
    }
}
