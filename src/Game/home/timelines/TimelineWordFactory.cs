/// <summary>What is said in staged scenes.</summary>
public class TimelineWordFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "时间轴对话工厂";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("TimelineWord", null, typeof(TimelineWordCA));
    }
}
