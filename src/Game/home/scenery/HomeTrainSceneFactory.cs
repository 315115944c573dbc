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
}
