/// <summary>The records of groups of foes in the arena.</summary>
public class EnemyGroupFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "大冒险刷敌";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("EnemyGroup", typeof(EnemyGroup), typeof(EnemyGroupCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.List<GroupEnemyFVO>("enemys", "敌人");
        schema.Reference("id", "敌人", "AdvUnitFactory");
        schema.Whole("probability", "概率", "0");
        schema.End();
        schema.Number("range", "范围", "0");
        schema.Number("atkRange", "战斗", "0");
        schema.Whole("refreshPer", "刷新帧数", "0");
        schema.Whole("refreshTime", "重置帧数", "0");
    }
}
