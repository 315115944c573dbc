/// <summary>The records of crews that a battle brings along.</summary>
public class LevelRoleFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "关卡预制角色";
    }

    /// <summary>Such crews are read anew for every scene.</summary>
    public override void Clear()
    {
        base.Clear();
        ClearCADicCache();
    }

    public override void RegMods() => RegMod("基础预制角色", typeof(LevelRole), typeof(LevelRoleCA));

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.Reference("unitId", "角色", "UnitFactory");
        schema.Reference("unitViewId", "角色视图", "UnitViewFactory");
        schema.Flag("usePlayerRoleData", "优先用玩家角色", "False");
        schema.Whole("lv", "角色等级", "1");
        for (var skill = 1; skill <= 3; skill++)
            schema.Whole($"skill{skill}Lv", $"技能{skill}等级", "1");
        schema.Whole("velocrestLv", "潜能等级", "0");
        schema.Whole("awakeLv", "觉醒等级", "0");
        for (var slot = 1; slot <= 3; slot++)
            RegEquipment(schema, slot);
        schema.Line("技能卡数量，-1使用角色预设");
        for (var skill = 1; skill <= 3; skill++)
            schema.Whole($"cardNum{skill}", $"{skill}技能数量|-1使用角色预设", "-1");
    }

    private static void RegEquipment(ModSchema schema, int slot)
    {
        schema.Line($"装备{slot}");
        schema.Reference($"equip{slot}Id", $"装备{slot}", "EquipmentFactory");
        schema.Whole($"equip{slot}Lv", "等级", "1");
        for (var skill = 1; skill <= 6; skill++)
        {
            schema.Reference($"e{slot}s{skill}Id", $"技能{skill}", "SkillFactory");
            schema.Exact($"e{slot}s{skill}NumSN", $"技能{skill}数值|只对随机属性技能有效", "0");
        }
    }
}
