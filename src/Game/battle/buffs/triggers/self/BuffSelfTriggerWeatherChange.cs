/// <summary>Comes with each change of the weather.</summary>
public class BuffSelfTriggerWeatherChange(BuffSelfTriggerWeatherChangeCA ca) : BuffSelfTriggerBase(ca)
{
    protected override Enum_Event? TriggerEvent => Enum_Event.WeatherChange;

    /// <summary>
    /// The event carries no arguments, so AddBuff itself is the handler, with no check in between;
    /// RemoveListener has to name the same method.
    /// </summary>
    public override void AddListener() => eventManager.AddListener(Enum_Event.WeatherChange, AddBuff);

    public override void RemoveListener() => eventManager.RemoveListener(Enum_Event.WeatherChange, AddBuff);
}
