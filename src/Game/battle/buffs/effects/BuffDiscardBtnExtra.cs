/// <summary>Does something more when the hand is thrown away.</summary>
public class BuffDiscardBtnExtra(BuffSustainCA ca) : BuffSustain(ca)
{
    /// <summary>True when no new hand is to be drawn.</summary>
    public bool Excute(int time) => false;
}
