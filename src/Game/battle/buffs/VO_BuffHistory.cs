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

    /// <summary>The duration in frames; 0 for an instant buff.</summary>
    public int buffTime;
}
