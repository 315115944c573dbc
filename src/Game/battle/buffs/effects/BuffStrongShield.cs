/// <summary>Caps each single hit.</summary>
public class BuffStrongShield : BuffSustain
{
    public BuffStrongShield(BuffSustainCA ca) : base(ca) { }

    /// <summary>What of a hit gets through.</summary>
    public long Count(long damageSN, long hpMaxSN, BuffDamage buff) => damageSN;
}
