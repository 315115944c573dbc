/// <summary>Gives its holder, one of the crew, a buff as long as a certain weather lasts.</summary>
public class BuffOnWeatherChange(BuffOnWeatherChangeCA ca) : BuffSustain(ca)
{
    private static WeatherManager? Weathers => Partner.ManagerOrNone<WeatherManager>();

    public new BuffOnWeatherChangeCA ca => (BuffOnWeatherChangeCA)base.ca;

    protected override Enum_Event? TriggerEvent => Enum_Event.WeatherChange;

    public override void AddListener()
    {
        eventManager.AddListener(Enum_Event.WeatherChange, SetBuff);
        eventManager.AddListener(Enum_Event.BattleStatus_FirstBattleStart, SetBuff);
    }

    private void SetBuff()
    {
        if (target is not Player player)
            return;
        if (Weathers?.GetCurWeatherId() == ca.weatherId.id)
            AddNext(ca.buffId.id, player);
        else if (player.buffSystem.GetSpecifiedBuff(ca.buffId.id) is { } kept)
            kept.Dispel(kept.Level, true);
    }
}

/// <summary>The record of a buff that lasts as long as a weather.</summary>
public class BuffOnWeatherChangeCA : BuffSustainCA
{
    [Reference<WeatherFactory>("天气Id")] public FactoryOrder weatherId = new();
    [Reference<BuffFactory>("BuffId")] public FactoryOrder buffId = new();
}
