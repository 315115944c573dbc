namespace R.MapEvent;

/// <summary>The server remembers something.</summary>
public class MapEventSetFlagCA : MapEventCA
{
    public string group = "";
    public bool removeGroup;
    public List<SetFlagFVO> opes = [];
}

/// <summary>One thing to remember.</summary>
public class SetFlagFVO
{
    public string flagKey = "";
    public string flagValue = "";
}
