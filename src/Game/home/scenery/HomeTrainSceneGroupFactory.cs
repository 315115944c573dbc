/// <summary>The landscapes along the line.</summary>
public class HomeTrainSceneGroupFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "火车场景组";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("火车场景组", typeof(HomeTrainSceneGroup), typeof(HomeTrainSceneGroupCA));
    }
}
