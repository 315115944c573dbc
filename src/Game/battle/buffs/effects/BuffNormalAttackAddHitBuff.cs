/// <summary>Adds a buff to what normal attacks hit.</summary>
public class BuffNormalAttackAddHitBuff : BuffSustain
{
    public new BuffNormalAttackAddHitBuffCA ca = null!;

    public BuffNormalAttackAddHitBuff(BuffNormalAttackAddHitBuffCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (BuffNormalAttackAddHitBuffCA)base.ca;
    }
}
