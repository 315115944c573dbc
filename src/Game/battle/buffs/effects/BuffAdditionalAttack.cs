/// <summary>Adds blows to those of its holder.</summary>
public class BuffAdditionalAttack : BuffSustain
{
    public new BuffAdditionalAttackCA ca = null!;

    public BuffAdditionalAttack(BuffAdditionalAttackCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (BuffAdditionalAttackCA)base.ca;
    }
}
