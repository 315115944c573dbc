namespace tarn.home;

/// <summary>The records of the phases that the arena's foes go through.</summary>
public class EnemyStatusFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "大冒险阶段";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("EnemyStatus", null, typeof(EnemyStatusCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.Number("hpPersent", "阶段血量", "0");
        schema.Number("moveSpeed", "移动速度", "0");
        schema.Word("audioUrl", "BGM");
        schema.List<WeaponFVO>("weaponid", "武器id");
        schema.Reference("id", "武器id", "EnemyWeaponFactory");
        schema.End();
        schema.Number("atkRange", "攻击距离", "0");
        schema.Number("chaseRange", "追击距离", "0");
        schema.Number("randomDelayTime", "随机移动间隙", "0");
        schema.Number("randomMove", "随机移动", "0");
        schema.Number("randomMoveMinRot", "随机移动角度范围（最小）", "0");
        schema.Number("randomMoveMaxRot", "随机移动角度范围（最大）", "0");
        schema.List<DropItemFVO>("dropFVO", "掉落配置");
        schema.Reference("expid", "掉落id", "ExpItemFactory");
        schema.Number("range", "范围", "0");
        schema.Whole("cnt", "数量", "0");
        schema.End();
    }
}
