public partial class Unit
{
    /// <summary>Takes a hit, or a heal when the amount is negative. Answers -1 when more than all was taken, 1 when more than all was healed.</summary>
    public int HandleDamage(
        string dmgType, long damageSN, bool isSkill, bool isCrit, bool isBlock, BuffDamage buff, out long overflowValueSN, out bool isImmune, out bool isEvade, bool showDamage)
    {
        overflowValueSN = 0;
        isImmune = isEvade = false;
        return 0;
    }

    public long CountShield(List<BuffShieldFVO>? idList) => 0;

    public float CountShieldPercent() => 0;

    public void Block() { }
}
