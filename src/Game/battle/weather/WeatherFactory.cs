using System.Xml;

/// <summary>The records of weathers, and of the zones that a fight can leave on the ground.</summary>
public class WeatherFactory : FactoryBase
{
    /// <summary>Groups of kinds: the weathers with a template, and those with a name.</summary>
    internal const string Shown = "雪,雨,雾,沙尘暴,后处理";
    internal const string Named = $"{Shown},特效天气";

    private const string Warning = "不要修改";

    internal override bool IsForBattle => true;

    public override void Init()
    {
        base.Init();
        nameCN = "天气";
        _memoryPoolCapacityEach = 1;
        _memoryPoolCapacityTotal = 1;
    }

    public override void RegMods()
    {
        RegMod("只加BUFF", typeof(WeatherBase), typeof(WeatherBaseCA));
        RegMod("雪", typeof(WeatherSnow), typeof(WeatherSnowCA));
        RegMod("雨", typeof(WeatherRain), typeof(WeatherRainCA));
        RegMod("雾", typeof(WeatherFog), typeof(WeatherFogCA));
        RegMod("沙尘暴", typeof(WeatherDustStorm), typeof(WeatherDustStormCA));
        RegMod("后处理", typeof(WeatherPostEffect), typeof(WeatherPostEffectCA));
        RegMod("特效天气", typeof(WeatherWithEffect), typeof(WeatherWithEffectCA));
        RegMod("大世界天气", null, typeof(WeatherTrainMapCA));
        RegMod("基础环境", typeof(EnvironmentBase), typeof(EnvironmentBaseCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        // Every kind shows the warning twice. Its place depends on the kind's properties.
        Warn("雪,雨,雾,沙尘暴,后处理", nameof(WeatherBaseCA.weatherDetailList));
        Warn("大世界天气", nameof(CABase.isInformalData));
        Warn("只加BUFF,特效天气,基础环境");
        Warn("后处理,大世界天气", Warning);
        Warn("雪,雨,雾,沙尘暴,只加BUFF,特效天气,基础环境");
    }

    private void Warn(string kinds, string after = "") => new ModSchema(this, kinds, after: after).Line("不要修改!!", Warning);

    /// <summary>The summary of one level of a snowfall for the editor.</summary>
    public static string ShowDetail(XmlElement row) => row["snowLevel"] is { } level ? "等级" + level.InnerText : RowText.Empty;
}
