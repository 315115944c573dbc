/// <summary>Marks its holder as stunned, and raises an event each time it is applied.</summary>
public abstract class StunBase(BuffSustainCA ca) : BuffSustain(ca, "Stun")
{
    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is Unit unit)
            Stun(unit);
        Tell();
        return 0;
    }

    public override void Overlay(BuffSustain buff)
    {
        base.Overlay(buff);
        Tell();
    }

    protected virtual void Stun(Unit unit) { }

    private void Tell()
    {
        if (target is Unit unit)
            eventManager.Broadcast(Enum_Event.LeaderConditionAddStunTime, unit);
    }
}

/// <summary>Interrupts its holder's action and stuns it.</summary>
public class BuffStun(BuffStunCA ca) : StunBase(ca)
{
    public override bool CheckCanAddBuff(Unit target) => !target.buffSystem.Holds("SuperArmor");

    protected override void Stun(Unit unit) => unit.ChangeAction(Enum_Unit.BaseAction.Stun, false);
}

/// <summary>The record of a stun.</summary>
public class BuffStunCA : BuffSustainCA;

/// <summary>Stuns its holder without interrupting the current action. Super armour doesn't prevent it.</summary>
public class BuffSpecialStun(BuffSpecialStunCA ca) : StunBase(ca);

/// <summary>The record of a stun that super armour doesn't prevent.</summary>
public class BuffSpecialStunCA : BuffSustainCA;

/// <summary>Freezes its holder.</summary>
public class BuffFreeze(BuffFreezeCA ca) : BuffSustain(ca, "Freeze");

/// <summary>The record of a freeze.</summary>
public class BuffFreezeCA : BuffSustainCA;

/// <summary>A stagger bar: damage that passes the shields drains it until it breaks.</summary>
public class BuffEnergyBar(BuffEnergyBarCA ca) : BuffSustainWithValue(ca, "StaggerBar");

/// <summary>The record of a bar that breaks.</summary>
public class BuffEnergyBarCA : BuffSustainWithValueCA;

/// <summary>Its holder attacks the buff's owner.</summary>
public class BuffTaunt(BuffTauntCA ca) : BuffSustain(ca, "Taunt");

/// <summary>The record of a taunt.</summary>
public class BuffTauntCA : BuffSustainCA;
