/// <summary>Triggers when its holder is healed.</summary>
public class BuffSelfTriggerBeenHealed(BuffSelfTriggerBeenHealedCA ca) : BuffSelfTriggerBase(ca, "GetHealed")
{
    public new BuffSelfTriggerBeenHealedCA ca => (BuffSelfTriggerBeenHealedCA)base.ca;
}

/// <summary>The record of a trigger for heals.</summary>
public class BuffSelfTriggerBeenHealedCA : BuffSelfTriggerBaseCA
{
    /// <summary>Automatic recovery doesn't count.</summary>
    [Property("无视秒回")] public bool ignoreRecover;
}

/// <summary>Triggers when a certain buff starts on any holder.</summary>
public class BuffSelfTriggerByID(BuffSelfTriggerByIDCA ca) : BuffSelfTriggerBase(ca)
{
    public new BuffSelfTriggerByIDCA ca => (BuffSelfTriggerByIDCA)base.ca;

    protected override Enum_Event? TriggerEvent => Enum_Event.OnBuffTrigger;

    public override void AddListener() => eventManager.AddListener<BuffBase>(Enum_Event.OnBuffTrigger, Check);

    private void Check(BuffBase buff)
    {
        if (buff.ca.id == ca.buff.id && (!ca.isSelf || buff.owner == owner))
            AddBuff();
    }
}

/// <summary>The record of a trigger for the start of a buff.</summary>
public class BuffSelfTriggerByIDCA : BuffSelfTriggerBaseCA
{
    [Reference<BuffFactory>("指定buff")] public FactoryOrder buff = new();

    /// <summary>Only buffs of the same owner count.</summary>
    [Property("仅检索自身")] public bool isSelf;
}

/// <summary>Triggers on a lethal hit; a heal can still save its holder.</summary>
public class BuffSelfTriggerGetDeadlyDamage(BuffSelfTriggerGetDeadlyDamageCA ca) : BuffSelfTriggerBase(ca, "DeadlyDamage");

/// <summary>The record of a trigger for lethal hits.</summary>
public class BuffSelfTriggerGetDeadlyDamageCA : BuffSelfTriggerBaseCA;

/// <summary>Triggers when its holder, or another unit of the same record on the player's side, has killed a unit.</summary>
public class BuffSelfTriggerKillWithSkill(BuffSelfTriggerKillWithSkillCA ca) : BuffSelfTriggerBase(ca)
{
    public new BuffSelfTriggerKillWithSkillCA ca => (BuffSelfTriggerKillWithSkillCA)base.ca;

    protected override Enum_Event? TriggerEvent => Enum_Event.Kill;

    public override void AddListener() => eventManager.AddListener<Unit, Unit, bool, Snapshot>(Enum_Event.Kill, OnKill);

    private void OnKill(Unit? killer, Unit killed, bool isSkillHit, Snapshot? killSnapshot)
    {
        if (ca.isSkill && !isSkillHit || target is not Unit holder)
            return;
        snapshot!.actionData?.SetCard(killSnapshot?.actionData?.sourceCard);
        var isOwn = killer is { Side: Enum_Unit.Side.Team1 } && killer.ca.id == holder.ca.id;
        if (isOwn && (!ca.isEnemyOnly || killed.Side == Enum_Unit.Side.Team2))
            AddBuff();
    }
}

/// <summary>The record of a trigger for kills.</summary>
public class BuffSelfTriggerKillWithSkillCA : BuffSelfTriggerBaseCA
{
    [Property("只击杀敌人触发")] public bool isEnemyOnly;

    /// <summary>Only kills with skills count.</summary>
    [Property("技能击杀")] public bool isSkill = true;
}

/// <summary>Triggers with its holder's normal attacks.</summary>
public class BuffSelfTriggerNormalAttack(BuffSelfTriggerNormalAttackCA ca) : BuffSelfTriggerBase(ca, "NormalAttack");

/// <summary>The record of a trigger for normal attacks.</summary>
public class BuffSelfTriggerNormalAttackCA : BuffSelfTriggerBaseCA;

/// <summary>Triggers when its holder parries a hit.</summary>
public class BuffSelfTriggerParry(BuffSelfTriggerParryCA ca) : BuffSelfTriggerBase(ca, "ParryTrigger");

/// <summary>The record of a trigger for parried hits.</summary>
public class BuffSelfTriggerParryCA : BuffSelfTriggerBaseCA;

/// <summary>Triggers just before its holder dies.</summary>
public class BuffSelfTriggerUnitKilled(BuffSelfTriggerUnitKilledCA ca) : BuffSelfTriggerBase(ca)
{
    protected override Enum_Event? TriggerEvent => Enum_Event.UnitKilled;

    public override void AddListener() => eventManager.AddListener<Unit>(Enum_Event.UnitKilled, Check);

    private void Check(Unit unit)
    {
        if (target is Unit holder && holder.sid == unit.sid)
            AddBuff();
    }
}

/// <summary>The record of a trigger for its holder's death.</summary>
public class BuffSelfTriggerUnitKilledCA : BuffSelfTriggerBaseCA;

/// <summary>Triggers when its holder uses a skill.</summary>
public class BuffSelfTriggerUseSkill(BuffSelfTriggerUseSkillCA ca) : BuffSelfTriggerBase(ca, "UseSkillTrigger");

/// <summary>The record of a trigger for skills.</summary>
public class BuffSelfTriggerUseSkillCA : BuffSelfTriggerBaseCA;

/// <summary>Triggers when the weather changes.</summary>
public class BuffSelfTriggerWeatherChange(BuffSelfTriggerWeatherChangeCA ca) : BuffSelfTriggerBase(ca)
{
    protected override Enum_Event? TriggerEvent => Enum_Event.WeatherChange;

    public override void AddListener() => eventManager.AddListener(Enum_Event.WeatherChange, AddBuff);

}

/// <summary>The record of a trigger for changes of the weather.</summary>
public class BuffSelfTriggerWeatherChangeCA : BuffSelfTriggerBaseCA;

/// <summary>Triggers when its holder is hit, optionally only by certain damage types.</summary>
public class BuffSefTriggerGetDamage(BuffSefTriggerGetDamageCA ca) : BuffSelfTriggerBase(ca, "GetDamage")
{
    public new BuffSefTriggerGetDamageCA ca => (BuffSefTriggerGetDamageCA)base.ca;

    public override void AddBuff()
    {
        if (ca.typeList.Count == 0 || IsListed(snapshot!.damageType))
            base.AddBuff();
    }

    private bool IsListed(string damageType)
    {
        foreach (var row in ca.typeList)
            if (row.type == damageType)
                return true;
        return false;
    }
}

/// <summary>The record of a trigger for hits.</summary>
public class BuffSefTriggerGetDamageCA : BuffSelfTriggerBaseCA
{
    [Property("伤害类型列表", Columns = "type")] public List<DamageTypeFVO> typeList = [];
}

/// <summary>A kind of damage.</summary>
public class DamageTypeFVO
{
    [Choice<Enum_Buff.DamageType>("伤害类型")] public string type = nameof(Enum_Buff.DamageType.Magic);
}

/// <summary>Triggers when its holder hits a unit: gives one buff to the holder, and one to the target.</summary>
public class BuffSefTriggerSetDamage(BuffSefTriggerSetDamageCA ca) : BuffSelfTriggerBase(ca, "SetDamage")
{
    public new BuffSefTriggerSetDamageCA ca => (BuffSefTriggerSetDamageCA)base.ca;

    public void Add2Buff(Unit damageTarget)
    {
        if (!BeginCooldown())
            return;
        AddNext(ca.buffId.id, target);
        AddNext(ca.targetBuffId.id, damageTarget);
    }
}

/// <summary>The record of a trigger for dealt hits.</summary>
public class BuffSefTriggerSetDamageCA : BuffSelfTriggerBaseCA
{
    [Reference<BuffFactory>("伤害目标buff")] public FactoryOrder targetBuffId = new();
}
