/// <summary>A number or a word that floats over the battle.</summary>
public class BattleInfoBase : Product
{
    public BattleInfoBase(CABase ca) : base(ca) { }

    public virtual void SetPositionSN(long x_SN, long y_SN, long z_SN) { }
}
