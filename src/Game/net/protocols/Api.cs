namespace ServerConnect.Protocol;

/// <summary>A signed request to the game's API.</summary>
public class Api(ProtocolCA ca) : ProtocolBase(ca)
{
    public SortedDictionary<string, object> paramDic = ServerUtil.NewParams();
    public int timestamp;
    public string platform = "oc";

    /// <summary>The player's id.</summary>
    public string pid = "";

    /// <summary>The time of the first attempt, in milliseconds, by which the server recognises repetitions.</summary>
    public double rty;

    /// <summary>The API method to call.</summary>
    public string method = "";

    /// <summary>Whether only the connection holds it, which recycles it after the answer: a save among its parameters may be large.</summary>
    internal bool IsHeldByConnection { get; set; }

    public virtual string GetMethod() => method;

    public override IEnumerable<KeyValuePair<string, string>> GetData() => ServerUtil.GetData(paramDic, pid, platform, rty, GetMethod());

    public void SetParams(SortedDictionary<string, object> dictionary) => paramDic = dictionary;

    public void SetMethod(string text) => method = text;

    public void AddParam(string key, string value) => paramDic.Add(key, value);

    public void AddParam(string key, int value) => paramDic.Add(key, value);

    public void AddParam(string key, bool value) => paramDic.Add(key, value);

    public override void RecyclePrivate()
    {
        base.RecyclePrivate();
        paramDic.Clear();
        IsHeldByConnection = false;
    }
}
