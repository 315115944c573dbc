/// <summary>A crew member that a battle provides. Screens only use its record.</summary>
public class LevelRole(LevelRoleCA ca) : Product(ca)
{
    public new LevelRoleCA ca => (LevelRoleCA)base.ca;
}

/// <summary>The record of a provided crew member, with skills, equipment and cards.</summary>
public class LevelRoleCA : CABase
{
    [Reference<UnitFactory>("角色")] public FactoryOrder unitId = new();
    [Reference<UnitViewFactory>("角色视图")] public FactoryOrder unitViewId = new();
    [Property("优先用玩家角色")] public bool usePlayerRoleData;
    [Property("角色等级")] public int lv = 1;
    [Property("技能1等级")] public int skill1Lv = 1;
    [Property("技能2等级")] public int skill2Lv = 1;
    [Property("技能3等级")] public int skill3Lv = 1;
    [Property("潜能等级")] public int velocrestLv;
    [Property("觉醒等级")] public int awakeLv;

    [Heading("装备1")]
    [Reference<EquipmentFactory>("装备1")] public FactoryOrder equip1Id = new();

    [Property("等级")] public int equip1Lv = 1;
    [Reference<SkillFactory>("技能1")] public FactoryOrder e1s1Id = new();
    [Property("技能1数值|只对随机属性技能有效")] public long e1s1NumSN;
    [Reference<SkillFactory>("技能2")] public FactoryOrder e1s2Id = new();
    [Property("技能2数值|只对随机属性技能有效")] public long e1s2NumSN;
    [Reference<SkillFactory>("技能3")] public FactoryOrder e1s3Id = new();
    [Property("技能3数值|只对随机属性技能有效")] public long e1s3NumSN;
    [Reference<SkillFactory>("技能4")] public FactoryOrder e1s4Id = new();
    [Property("技能4数值|只对随机属性技能有效")] public long e1s4NumSN;
    [Reference<SkillFactory>("技能5")] public FactoryOrder e1s5Id = new();
    [Property("技能5数值|只对随机属性技能有效")] public long e1s5NumSN;
    [Reference<SkillFactory>("技能6")] public FactoryOrder e1s6Id = new();
    [Property("技能6数值|只对随机属性技能有效")] public long e1s6NumSN;

    [Heading("装备2")]
    [Reference<EquipmentFactory>("装备2")] public FactoryOrder equip2Id = new();

    [Property("等级")] public int equip2Lv = 1;
    [Reference<SkillFactory>("技能1")] public FactoryOrder e2s1Id = new();
    [Property("技能1数值|只对随机属性技能有效")] public long e2s1NumSN;
    [Reference<SkillFactory>("技能2")] public FactoryOrder e2s2Id = new();
    [Property("技能2数值|只对随机属性技能有效")] public long e2s2NumSN;
    [Reference<SkillFactory>("技能3")] public FactoryOrder e2s3Id = new();
    [Property("技能3数值|只对随机属性技能有效")] public long e2s3NumSN;
    [Reference<SkillFactory>("技能4")] public FactoryOrder e2s4Id = new();
    [Property("技能4数值|只对随机属性技能有效")] public long e2s4NumSN;
    [Reference<SkillFactory>("技能5")] public FactoryOrder e2s5Id = new();
    [Property("技能5数值|只对随机属性技能有效")] public long e2s5NumSN;
    [Reference<SkillFactory>("技能6")] public FactoryOrder e2s6Id = new();
    [Property("技能6数值|只对随机属性技能有效")] public long e2s6NumSN;

    [Heading("装备3")]
    [Reference<EquipmentFactory>("装备3")] public FactoryOrder equip3Id = new();

    [Property("等级")] public int equip3Lv = 1;
    [Reference<SkillFactory>("技能1")] public FactoryOrder e3s1Id = new();
    [Property("技能1数值|只对随机属性技能有效")] public long e3s1NumSN;
    [Reference<SkillFactory>("技能2")] public FactoryOrder e3s2Id = new();
    [Property("技能2数值|只对随机属性技能有效")] public long e3s2NumSN;
    [Reference<SkillFactory>("技能3")] public FactoryOrder e3s3Id = new();
    [Property("技能3数值|只对随机属性技能有效")] public long e3s3NumSN;
    [Reference<SkillFactory>("技能4")] public FactoryOrder e3s4Id = new();
    [Property("技能4数值|只对随机属性技能有效")] public long e3s4NumSN;
    [Reference<SkillFactory>("技能5")] public FactoryOrder e3s5Id = new();
    [Property("技能5数值|只对随机属性技能有效")] public long e3s5NumSN;
    [Reference<SkillFactory>("技能6")] public FactoryOrder e3s6Id = new();
    [Property("技能6数值|只对随机属性技能有效")] public long e3s6NumSN;

    [Heading("技能卡数量，-1使用角色预设")]
    [Property("1技能数量|-1使用角色预设")] public int cardNum1 = -1;

    [Property("2技能数量|-1使用角色预设")] public int cardNum2 = -1;
    [Property("3技能数量|-1使用角色预设")] public int cardNum3 = -1;

    /// <summary>The character in the format of a replay.</summary>
    internal Replay.UnitInfo Info => new()
    {
        id = unitId.id,
        unitViewId = unitViewId.id,
        skill1Lv = skill1Lv,
        skill2Lv = skill2Lv,
        skill3Lv = skill3Lv,
        lv = lv,
        awakeLv = awakeLv,
        velocrestLv = velocrestLv,
        equip1Id = equip1Id.id,
        e1Lv = equip1Lv,
        e1s1Id = e1s1Id.id,
        e1s1NumSN = e1s1NumSN,
        e1s2Id = e1s2Id.id,
        e1s2NumSN = e1s2NumSN,
        e1s3Id = e1s3Id.id,
        e1s3NumSN = e1s3NumSN,
        e1s4Id = e1s4Id.id,
        e1s4NumSN = e1s4NumSN,
        e1s5Id = e1s5Id.id,
        e1s5NumSN = e1s5NumSN,
        e1s6Id = e1s6Id.id,
        e1s6NumSN = e1s6NumSN,
        equip2Id = equip2Id.id,
        e2Lv = equip2Lv,
        e2s1Id = e2s1Id.id,
        e2s1NumSN = e2s1NumSN,
        e2s2Id = e2s2Id.id,
        e2s2NumSN = e2s2NumSN,
        e2s3Id = e2s3Id.id,
        e2s3NumSN = e2s3NumSN,
        e2s4Id = e2s4Id.id,
        e2s4NumSN = e2s4NumSN,
        e2s5Id = e2s5Id.id,
        e2s5NumSN = e2s5NumSN,
        e2s6Id = e2s6Id.id,
        e2s6NumSN = e2s6NumSN,
        equip3Id = equip3Id.id,
        e3Lv = equip3Lv,
        e3s1Id = e3s1Id.id,
        e3s1NumSN = e3s1NumSN,
        e3s2Id = e3s2Id.id,
        e3s2NumSN = e3s2NumSN,
        e3s3Id = e3s3Id.id,
        e3s3NumSN = e3s3NumSN,
        e3s4Id = e3s4Id.id,
        e3s4NumSN = e3s4NumSN,
        e3s5Id = e3s5Id.id,
        e3s5NumSN = e3s5NumSN,
        e3s6Id = e3s6Id.id,
        e3s6NumSN = e3s6NumSN,
        card1Num = cardNum1,
        card2Num = cardNum2,
        card3Num = cardNum3,
    };
}
