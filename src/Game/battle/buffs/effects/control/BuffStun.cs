/// <summary>Stops its holder.</summary>
public class BuffStun(BuffStunCA ca) : StunBase(ca)
{
    public override bool CheckCanAddBuff(Unit target) => !target.buffSystem.Holds("SuperArmor");

    protected override void Stun(Unit unit) => unit.ChangeAction(Enum_Unit.BaseAction.Stun, false);
}
