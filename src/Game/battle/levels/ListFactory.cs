/// <summary>The records of lists: what waves draw their foes from, and more that Lua adds.</summary>
public class ListFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "列表工厂";
    }

    public override void RegMods()
    {
        RegMod("关卡随机敌人", typeof(LevelEnemyList), typeof(LevelEnemyListCA));
        RegMod("随机词缀列表", typeof(EnemySkillList), typeof(EnemySkillListCA));
        RegMod("大世界插针条件", typeof(MapNeddleCondition), typeof(MapNeddleConditionCA));
        RegMod("波次列表", typeof(WaveList), typeof(WaveListCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        RegEnemies(new ModSchema(this, "关卡随机敌人"));
        RegSkills(new ModSchema(this, "随机词缀列表"));
        RegPins(new ModSchema(this, "大世界插针条件"));
        RegWaves(new ModSchema(this, "波次列表"));
    }

    private static void RegEnemies(ModSchema schema)
    {
        schema.List<LevelEnemyListFVO>("enemyList", "随机敌人列表", "enemyId#weight");
        schema.Reference("enemyId", "敌人", "UnitFactory");
        schema.Whole("lv", "等级", "1");
        schema.Whole("awakeLv", "觉醒", "0");
        schema.Whole("velocrestLv", "潜能", "0");
        schema.Reference("controllerId", "控制器，为空不生效", "ControllerFactory");
        schema.Whole("weight", "权重", "10");
        schema.End();
    }

    private static void RegSkills(ModSchema schema)
    {
        schema.List<EnemySkillListFVO>("skillList", "随机词缀列表", "skillId#weight");
        schema.Reference("skillId", "技能", "SkillFactory");
        schema.Whole("weight", "权重", "10");
        schema.End();
    }

    private static void RegPins(ModSchema schema)
    {
        schema.List<LevelConditionFVO>("LevelConditionList", "前置关卡列表", "condition");
        schema.Reference("condition", "关卡", "LevelFactory");
        schema.End();
        schema.List<QuestConditionFVO>("QuestConditionList", "拥有任务列表", "condition");
        schema.Reference("condition", "任务", "QuestFactory");
        schema.End();
        schema.List<ItemConditionFVO>("ItemConditionList", "拥有物品列表", "condition#num");
        schema.Reference("condition", "物品", "ItemFactory#SourceMaterialFactory#EquipmentFactory");
        schema.Whole("num", "物品数量|大于等于", 1);
        schema.End();
        schema.Whole("lvCondition", "等级条件", "0");
    }

    private static void RegWaves(ModSchema schema)
    {
        schema.List<EnemyRandWaveFVO>("enemyRandWaveList", "波次列表", "enemyWaveId#weight");
        schema.Reference("enemyWaveId", "波次", "EnemyWaveFactory");
        schema.Whole("weight", "权重", "1");
        schema.End();
    }
}
