/// <summary>The callbacks for each event on the console's network connection.</summary>
public class TriggerManager
{
    private static TriggerManager? _instance;

    private readonly Dictionary<E_TriggerType, List<TriggerCallback>> _triggerList = Enum.GetValues<E_TriggerType>().ToDictionary(type => type, _ => new List<TriggerCallback>());

    public delegate void TriggerCallback(object? obj);

    private TriggerManager() { }

    public static TriggerManager GetInstance() => _instance ??= new TriggerManager();

    public TriggerCallback AddTrigger(E_TriggerType type, TriggerCallback callback)
    {
        _triggerList[type].Add(callback);
        return callback;
    }

    public void RemoveTrigger(E_TriggerType type, TriggerCallback callback) => _triggerList[type].Remove(callback);

    public void Trigger(E_TriggerType type, object? obj)
    {
        var callbacks = _triggerList[type];
        for (var index = 0; index < callbacks.Count; index++)
            callbacks[index](obj);
    }
}
