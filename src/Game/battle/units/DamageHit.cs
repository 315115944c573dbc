/// <summary>The state of a hit or a heal while a unit's defences are applied.</summary>
internal struct DamageHit(string type, long amountSN, bool isSkill, bool isCrit, BuffDamage buff, bool isShown)
{
    public readonly string Type = type;

    /// <summary>The original amount; below 0 it heals.</summary>
    public readonly long AmountSN = amountSN;

    public readonly bool IsSkill = isSkill;
    public readonly bool IsCrit = isCrit;
    public readonly BuffDamage Buff = buff;
    public readonly bool IsShown = isShown;

    /// <summary>The amount that is still to be applied.</summary>
    public long LeftSN;

    public bool IsImmune;

    /// <summary>Whether an immunity is shown to the player.</summary>
    public bool ShowsImmune;

    public readonly bool IsDamage => AmountSN >= 1;
}
