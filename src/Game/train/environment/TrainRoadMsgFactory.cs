/// <summary>The records of how stretches of the road look.</summary>
public class TrainRoadMsgFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "车道信息工厂";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("TrainRoadMsgCA", null, typeof(TrainRoadMsgCA));
    }
}
