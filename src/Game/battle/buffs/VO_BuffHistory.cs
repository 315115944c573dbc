/// <summary>A buff that a holder got, and what it did to the holder's hit points.</summary>
public struct VO_BuffHistory
{
    public long beforeHp_SN;
    public long afterHp_SN;
    public int sid;
    public int synFrame;
    public int from;
    public int fromUnitSID;
    public int buffId;

    /// <summary>How many frames it lasts; 0 when it doesn't.</summary>
    public int buffTime;
}
