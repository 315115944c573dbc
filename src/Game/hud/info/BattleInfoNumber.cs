/// <summary>A number that floats over the battle.</summary>
public class BattleInfoNumber : BattleInfoBase
{
    public BattleInfoNumber(CABase ca) : base(ca) { }

    public virtual void SetNumber(int number) { }
}
