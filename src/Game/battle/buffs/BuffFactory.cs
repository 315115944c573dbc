/// <summary>All buffs. So far there are hits, heals and what merely lasts.</summary>
public class BuffFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "Buff";
        _memoryPoolCapacityEach = 10;
        _memoryPoolCapacityTotal = 100;
    }

    public override void RegMods()
    {
        RegMod("受击动作", typeof(BuffStrikeAction), typeof(BuffStrikeActionCA));
        RegMod("伤害", typeof(BuffDamage), typeof(BuffDamageCA));
        RegMod("持续效果", typeof(BuffSustain), typeof(BuffSustainCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var all = new ModSchema(this, "");
        all.Choice<Enum_Buff.BaseEffect>("baseEffect", "效果");
        all.Flag("isNotChangePos", "不修改位置|目标是单位,buff会使用单位的位置。True:使用之前的位置不使用目标位置", "False");
        var damage = new ModSchema(this, "伤害");
        damage.Choice<Enum_Buff.DamageType>("type", "伤害类型");
        damage.Choice<Enum_Buff.DamageSource>("source", "攻击来源");
        damage.Exact("skillRateFactorSN", "技能倍率系数", "1");
        damage.Flag("isHitSpakle", "开启击中闪烁", "true");
        var flinch = new ModSchema(this, "受击动作");
        flinch.Choice<Enum_Unit.ActionType>("actionType", "受击类型");
        flinch.Whole("stateFrameMax", "最大持续帧数", "0");
        var lasting = new ModSchema(this, "持续效果");
        lasting.Whole("durationFrame", "持续帧数", "1");
        lasting.Whole("level", "层级", "1");
        lasting.Whole("levelMax", "最大层级", "1");
        lasting.Flag("cantBeDispelled", "不可驱散", "False");
        all.Reference("sound", "buff音效", nameof(SoundFactory));
    }

    /// <summary>A buff for a holder, with everything that it is to know; none when the id names nothing.</summary>
    public BuffBase? Produce(
        int buffId, Unit? owner, Snapshot? snapshot, UnitAction? action, IBuffSystem? target, PointSN positionSN, bool isSkill, int from, int fromUnitSID)
    {
        buffId = snapshot?.actionData?.GetExchangeBuffId(buffId) ?? buffId;
        if (buffId < 1 || Produce(buffId) is not BuffBase buff)
            return null;
        buff.SetOwner(owner);
        buff.action = action;
        buff.isSkill = isSkill;
        buff.SetSnapshot(snapshot);
        buff.positionSN = target is Unit unit && !buff.ca.isNotChangePos ? unit.GetHitPoint() : positionSN;
        buff.fromUnitSID = fromUnitSID;
        buff.from = from;
        return buff;
    }
}
