/// <summary>The records of the arena's foes.</summary>
public class AdvUnitFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "大冒险单位";
        _memoryPoolCapacityEach = _memoryPoolCapacityTotal = 5;
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("AdvUnit", typeof(AdvUnit), typeof(AdvUnitCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.Translated("name", "单位名称");
        schema.Word("modelUrl", "单位模型");
        schema.Whole("hp", "生命值", "0");
        schema.Number("viewRange", "视野范围", "0");
        schema.Number("escRange", "逃逸范围", "0");
        schema.Number("moveRange", "移动范围", "0");
        schema.Number("hateTime", "仇恨时间", "0");
        schema.Number("idleTime", "静止时间", "0");
        schema.Whole("maxCatch", "最大捕捉次数", "0");
        schema.Choice<enAdvEnemyType>("unitType", "单位标记");
        schema.List<enemyStatusFVO>("status", "阶段");
        schema.Reference("id", "阶段", "EnemyStatusFactory");
        schema.End();
        schema.Flag("stoic", "霸体", "False");
        schema.Word("shootPointPath", "枪口路劲", "shoot");
        schema.Number("height", "敌人高度", "0");
        schema.Number("sizeMin", "最小体型", "1");
        schema.Number("sizeMax", "最大体型", "1");
        schema.Number("atkCoe", "攻击力系数", "1");
        schema.Flag("isBoss", "Boss", "False");
        schema.Reference("deathFx", "死亡特效", "AdvEffectFactory");
    }
}
