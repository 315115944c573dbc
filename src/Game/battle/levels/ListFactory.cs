/// <summary>The records of lists from which waves and foes are drawn. Lua adds further kinds.</summary>
public class ListFactory : FactoryBase
{
    internal override bool IsForBattle => true;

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
}
