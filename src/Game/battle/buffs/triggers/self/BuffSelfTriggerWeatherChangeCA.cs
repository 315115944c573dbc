/// <summary>The record of a buff that comes with a change of the weather.</summary>
public class BuffSelfTriggerWeatherChangeCA : BuffSelfTriggerBaseCA;
