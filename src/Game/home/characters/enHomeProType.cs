/// <summary>What somebody is on the train.</summary>
public enum enHomeProType
{
    normal = 0,

    /// <summary>Of the crew.</summary>
    trainman = 1,
    speical = 2,
}
