/// <summary>Adds a buff to what normal attacks hit.</summary>
public class BuffNormalAttackAddHitBuff(BuffNormalAttackAddHitBuffCA ca) : BuffSustain(ca, "NormalAttackAddHitBuff")
{
    public new BuffNormalAttackAddHitBuffCA ca = ca;
}
