/// <summary>A word that floats over the battle.</summary>
public class BattleInfoText : BattleInfoBase
{
    public BattleInfoText(CABase ca) : base(ca) { }
}
