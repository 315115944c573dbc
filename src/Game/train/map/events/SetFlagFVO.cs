namespace R.MapEvent;

/// <summary>One thing to remember.</summary>
public class SetFlagFVO
{
    public string flagKey = "";
    public string flagValue = "";
}
