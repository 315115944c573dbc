/// <summary>Adds blows to those of its holder.</summary>
public class BuffAdditionalAttack(BuffAdditionalAttackCA ca) : BuffSustain(ca, "ExtraAttack")
{
    public new BuffAdditionalAttackCA ca = ca;
}
