using System.Xml;

/// <summary>The records of weathers, and of the zones that a fight can leave on the ground.</summary>
public class WeatherFactory : FactoryBase
{
    private const string Shown = "雪,雨,雾,沙尘暴,后处理";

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
        RegCommon(new ModSchema(this, Shown), new ModSchema(this, Shown + ",只加BUFF,特效天气"));
        RegTexts(new ModSchema(this, Shown + ",特效天气"));
        RegEffects(new ModSchema(this, "特效天气"));
        RegZone(new ModSchema(this, "基础环境"));
        var all = new ModSchema(this, "");
        all.Line("不要修改!!", "不要修改");
        RegSnow(new ModSchema(this, "雪"));
        RegRain(new ModSchema(this, "雨"));
        RegRates<WeatherFogFVO>(new ModSchema(this, "雾"), "fogLevel", "雾等级", "粒子数量");
        RegRates<WeatherDustStormFVO>(new ModSchema(this, "沙尘暴"), "dustStormLevel", "沙暴等级", "粒子数");
        all.Line("不要修改!!", "不要修改");
        RegPostEffect(new ModSchema(this, "后处理"));
        new ModSchema(this, "大世界天气").Path("resUrl", "素材路径");
    }

    private static void RegCommon(ModSchema shown, ModSchema weathers)
    {
        shown.Path("resUrl", "素材路径");
        weathers.Word("combinePath", "组合路径");
        weathers.Whole("intervalFrame", "间隔帧数", "0");
        weathers.Reference("buffId", "天气buffId", "BuffFactory");
        weathers.Flag("isSkill", "技能伤害", "True");
        weathers.Flag("isSecond", "是否为第二天气", "False");
    }

    private static void RegTexts(ModSchema schema)
    {
        schema.Reference("homeid", "对应家园id", "WeatherFactory");
        schema.Path("iconResUrl", "天气图标");
        schema.Path("backgroundResUrl", "背景图标");
        schema.Translated("weatherName", "天气名称");
        schema.List<WeatherDescriptionFVO>("weatherDetailList", "效果描述列表", "#resUrl#text");
        schema.Path("resUrl", "图标路径");
        schema.Translated("text", "描述文本");
        schema.End();
    }

    private static void RegEffects(ModSchema schema)
    {
        schema.Reference("startEffectId", "出现特效", "EffectFactory");
        schema.Reference("endEffectId", "消失特效", "EffectFactory");
        schema.Reference("effectId", "持续特效", "EffectFactory");
        schema.Exact("offsetXSN", "X轴偏移", "0");
        schema.Exact("offsetYSN", "Y轴偏移", "0");
        schema.Exact("offsetZSN", "Z轴偏移", "0");
    }

    private static void RegZone(ModSchema schema)
    {
        schema.Reference("startEffectId", "出现特效", "EffectFactory");
        schema.Reference("endEffectId", "消失特效", "EffectFactory");
        schema.Reference("effectId", "持续特效", "EffectFactory");
        schema.Reference("buffId", "环境buffId", "BuffFactory");
        schema.Flag("isSkill", "技能伤害", "True");
        schema.Whole("interval", "生效间隔", "1");
        schema.Whole("duration", "持续时间", "1");
        schema.Exact("radiusSN", "生效半径", "20");
        schema.Path("environIconPath", "图标");
        schema.Word("tempenvironName", "名称");
        schema.Translated("environName", "名称富文本");
        schema.Word("tempenvironDetail", "描述");
        schema.TranslatedText("environDetail", "描述富文本");
        schema.Flag("isTipTrigger", "是否触发Tip", "True");
    }

    private static void RegSnow(ModSchema schema)
    {
        schema.List<WeatherSnowFVO>("snowLevel", "等级细节", summary: ShowDetail);
        schema.Number("mainVelocityMin", "前后层最小速度", "0");
        schema.Number("mainVelocityMax", "前后层最大速度", "0");
        schema.Number("sideVelocityMin", "侧面雪最小速度", "0");
        schema.Number("sideVelocityMax", "侧面雪最大速度", "0");
        schema.Whole("rate", "雪花数量", "0");
        schema.Number("EmissionPosX", "发射位置");
        schema.Number("noiseStrength", "雪抖动频率", "0");
        schema.Word("invalidParticle", "无效粒子序号，序列化");
        schema.Number("fogSpeedMin", "最小雾速度");
        schema.Number("fogSpeedMax", "最大雾速度");
        schema.Whole("alpha", "雾透明度");
        schema.Whole("fogRate", "雾气数量");
        schema.End();
    }

    private static void RegRain(ModSchema schema)
    {
        schema.List<WeatherRainFVO>("rainLevel", "下雨等级", "windForce#rateOverTimeFront#rateOverTimeBack");
        schema.Whole("windForce", "风力", "0");
        schema.Whole("rateOverTimeFront", "粒子数量(前)", "0");
        schema.Whole("rateOverTimeBack", "粒子数量(后)", "0");
        schema.Whole("rateOverTimeSplash", "粒子(地面)", "0");
        schema.End();
    }

    private static void RegRates<T>(ModSchema schema, string key, string label, string rateLabel) where T : class, new()
    {
        schema.List<T>(key, label, "rateOverTime");
        schema.Whole("rateOverTime", rateLabel, "0");
        schema.End();
    }

    private static void RegPostEffect(ModSchema schema)
    {
        schema.Word("postEffectName", "特效名字");
        schema.List<PostEffectPropertyFloatFVO>("floatValueList", "浮点数值列表", "key#value");
        schema.Word("key", "关键字");
        schema.Number("value", "值", "0");
        schema.End();
    }

    private static string ShowDetail(XmlElement row) => row["snowLevel"] is { } level ? "等级" + level.InnerText : RowText.Empty;
}
