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
}
