/// <summary>Fog.</summary>
public class WeatherFog(WeatherFogCA ca) : WeatherParticle(ca)
{
    public new WeatherFogCA ca => (WeatherFogCA)base.ca;

    protected override int LevelCount => ca.fogLevel.Count;

    protected override void FindLayers(SceneObject weather) => AddLayer(weather.Child(0));

    protected override void ShowLevel(int index)
    {
        foreach (var layer in layers)
            layer.Settings.Rate = ca.fogLevel[index].rateOverTime;
    }
}

/// <summary>The record of a fog.</summary>
public class WeatherFogCA : WeatherBaseCA
{
    [Property("雾等级", Columns = "rateOverTime")] public List<WeatherFogFVO> fogLevel = [];
}

/// <summary>One level of a fog.</summary>
public class WeatherFogFVO
{
    [Property("粒子数量")] public int rateOverTime;
}
