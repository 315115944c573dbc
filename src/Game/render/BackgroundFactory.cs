/// <summary>The records of battle backgrounds.</summary>
public class BackgroundFactory : FactoryBase
{
    public override void RegMods() => RegMod("基础场景", typeof(BackgroundBase), typeof(BackgroundBaseCA));

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "基础场景");
        schema.Path("resStr", "素材地址");
        schema.List<LevelWeatherFVO>("forbidWeatherList", "禁用天气列表|该场景下不会出现表中天气", "weatherId");
        schema.Reference("weatherId", "天气", "WeatherFactory");
        schema.End();
    }
}
