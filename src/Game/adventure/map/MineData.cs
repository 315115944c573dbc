namespace Adv;

/// <summary>A place around which mines may appear.</summary>
public struct MineData
{
    public Vector3 pos;
    public int mineid;
    public MineEventCA?[] mineEventCAs;

    /// <summary>How far mines may lie from it.</summary>
    public int range;

    /// <summary>The fewest and the most digs of one of its mines.</summary>
    public int min;
    public int max;

    /// <summary>Its mines and their weights in random draws.</summary>
    public KX.Basic.Pair<MineEventCA, int>[] pair;
}
