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
}
