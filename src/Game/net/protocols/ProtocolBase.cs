namespace ServerConnect.Protocol;

/// <summary>A request to the game server: it builds its own form, and passes the answer to callbacks.</summary>
public class ProtocolBase(ProtocolCA ca) : Product(ca)
{
    private Action<string>? _callbackAction;
    private ScriptFunction? _luaCallBackAction;

    /// <summary>The full URL.</summary>
    public string url = "";

    /// <summary>Whether it is about an account, and not a request to the game's API.</summary>
    public bool isBase;

    public new ProtocolCA ca => (ProtocolCA)base.ca;

    public void SetCallback(Action<string>? callback) => _callbackAction = callback;

    public void SetCallback(ScriptFunction? callback) => _luaCallBackAction = callback;

    /// <summary>The form's fields, built anew for each attempt; null in the base class.</summary>
    public virtual IEnumerable<KeyValuePair<string, string>>? GetData() => null;

    public virtual void CallBack(string text)
    {
        _callbackAction?.Invoke(text);
        _luaCallBackAction?.Call(text);
    }

    public override void RecyclePrivate()
    {
        base.RecyclePrivate();
        (_callbackAction, _luaCallBackAction) = (null, null);
    }

    public static string JoinToString<T>(List<T> list, string separator) => string.Join(separator, list);

    protected static KeyValuePair<string, string> Field(string name, string value) => new(name, value);
}
