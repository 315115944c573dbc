namespace R.MapEvent;

/// <summary>The records of pins on the world map.</summary>
public class MapNeedleFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "大世界插针工厂";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("大世界剧情插针", typeof(MapNeedle), typeof(MapNeedleCA));
    }
}
