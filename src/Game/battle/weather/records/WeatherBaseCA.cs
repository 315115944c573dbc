/// <summary>The record of a weather: the buff that it gives everybody, and how the screen names it.</summary>
public class WeatherBaseCA : CABase
{
    public string resUrl = "";

    /// <summary>Battle frames between two buffs.</summary>
    public int intervalFrame;

    public FactoryOrder buffId = new();
    public bool isSkill;

    /// <summary>The weather that stands for this one at home.</summary>
    public FactoryOrder homeid = new();

    public string iconResUrl = "";
    public string backgroundResUrl = "";
    public string weatherName = "";
    public List<WeatherDescriptionFVO> weatherDetailList = [];

    /// <summary>It comes on top of another weather.</summary>
    public bool isSecond;

    public string combinePath = "";

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddRes(resUrl);
    }
}
