/// <summary>The record of a change to how long buffs last.</summary>
public class BuffAdjustSustainBaseCA : BuffSustainCA
{
    /// <summary>The value is a factor, not a number of frames.</summary>
    public bool isPrecent;

    public long value_SN;
    public string customTag = "";
    public bool isAddTime;

    /// <summary>"Target" when the value of that name is the other buff's.</summary>
    public string customTagSource = "";
}
