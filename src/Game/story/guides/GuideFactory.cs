/// <summary>The records of the lessons outside of battles.</summary>
public class GuideFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "引导";
    }

    public override void RegMods() => RegMod("引导", typeof(Guide), typeof(GuideCA));
}
