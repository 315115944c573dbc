/// <summary>The record of a weather that changes the whole picture.</summary>
public class WeatherPostEffectCA : WeatherBaseCA
{
    public string postEffectName = "";
    public List<PostEffectPropertyFloatFVO> floatValueList = [];
}
