/// <summary>The records of waves of foes.</summary>
public class EnemyWaveFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "关卡敌人波次";
    }

    public override void RegMods() => RegMod("基础波次", typeof(EnemyWave), typeof(EnemyWaveCA));

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.Reference("effectBeforeBattleId", "战前特效|上一场战斗结束就播放", "EffectFactory");
        schema.Whole("delayFrame", "延迟开战|从玩家到位开始计算", "0");
        schema.Whole("lv", "等级", "1");
        schema.Whole("awake", "觉醒", "0");
        schema.Whole("velocrest", "潜能", "0");
        schema.List<EnemyListFVO>("enemyList", "敌人队列", "id#enemyListId");
        schema.Exact("x_SN", "出生点X坐标", "0");
        schema.Exact("z_SN", "出生点Z坐标", "0");
        schema.Reference("id", "敌人", "UnitFactory");
        schema.Reference("controllerId", "控制器，为空不生效", "ControllerFactory");
        schema.Reference("enemyListId", "敌人随机列表|设置了上面的配置都不生效", "ListFactory", "关卡随机敌人");
        schema.Exact("atkRateSN", "敌人攻击系数", "1");
        schema.Exact("defRateSN", "敌人防御系数", "1");
        schema.Exact("hpRateSN", "敌人血量系数", "1");
        schema.End();
        RegGuidance(schema, "startGuildanceList", "战斗开始引导列表");
        RegGuidance(schema, "goingGuildanceList", "战斗中引导列表");
        RegGuidance(schema, "finishGuildanceList", "战斗结束引导列表");
        schema.Flag("waveAfter", "是否后置", "false");
        schema.List<DropTableListFVO>("dropTableList", "波次掉落", "listId");
        schema.Reference("listId", "掉落组id", "ListFactory");
        schema.End();
    }

    private static void RegGuidance(ModSchema schema, string key, string label)
    {
        schema.List<LevelGuildanceFVO>(key, label, summary: RowText.Guidance);
        schema.Reference("guildanceID", "引导", "GuildanceFactory");
        schema.End();
    }
}
