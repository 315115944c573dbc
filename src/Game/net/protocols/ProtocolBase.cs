namespace ServerConnect.Protocol;

/// <summary>A request to the game server: it writes its own form and hands the answer on.</summary>
public class ProtocolBase(ProtocolCA ca) : Product(ca)
{
    private Action<string>? _callbackAction;
    private ScriptFunction? _luaCallBackAction;

    /// <summary>The whole address.</summary>
    public string url = "";

    /// <summary>Belongs to an account and not to the game's own interface.</summary>
    public bool isBase;

    public new ProtocolCA ca => (ProtocolCA)base.ca;

    public void SetCallback(Action<string>? callback) => _callbackAction = callback;

    public void SetCallback(ScriptFunction? callback) => _luaCallBackAction = callback;

    /// <summary>The fields to send, made anew for each attempt; none in the base.</summary>
    public virtual IEnumerable<KeyValuePair<string, string>>? GetData() => null;

    public virtual void CallBack(string text)
    {
        _callbackAction?.Invoke(text);
        _luaCallBackAction?.Call(text);
    }

    public override void Destroy()
    {
        base.Destroy();
        (_callbackAction, _luaCallBackAction) = (null, null);
    }

    public static string JoinToString<T>(List<T> list, string jionStr) => string.Join(jionStr, list);

    protected static KeyValuePair<string, string> Field(string name, string value) => new(name, value);
}
