using System.Xml;

/// <summary>Whoever decides for units.</summary>
public class ControllerFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "控制器";
        _memoryPoolCapacityEach = 5;
        _memoryPoolCapacityTotal = 20;
    }

    public override void RegMods()
    {
        RegMod("基础AI", typeof(AIController), typeof(AIControllerCA));
        RegMod("卡牌AI", typeof(CardController), typeof(CardControllerCA));
        RegMod("BOSSAI", typeof(BossController), typeof(BossControllerCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.Reference("targetInvisibleEffectId", "目标隐身特效|自己头上出个问号的特效", nameof(EffectFactory));
        schema.Number("effectOffsetX", "特效x偏移", "0");
        schema.Number("effectOffsetY", "特效y偏移", "0");
        RegActions(schema, "actionList", "普攻列表");
        schema.Reference("normalAttackCritID", "普攻暴击动作", nameof(UnitActionFactory));
        RegSkills(schema);
        RegActions(schema, "commandList", "命令列表");
        schema.List<ControllerSkillListFVO>("enemySkillList", "随机词条");
        schema.Reference("skillListId", "随机词缀列表", nameof(ListFactory), "随机词缀列表");
        schema.End();
        RegEnergy(schema);
        schema.Flag("isSkillDelay", "启用技能延迟", "false");
        schema.Whole("minDelay", "最小延迟帧数", "120");
        schema.Whole("maxDelay", "最大延迟帧数", "360");
    }

    private static void RegActions(ModSchema schema, string key, string label)
    {
        schema.List<ControllerActionFVO>(key, label);
        schema.Reference("actionID", "动作", nameof(UnitActionFactory));
        schema.End();
    }

    private static void RegSkills(ModSchema schema)
    {
        schema.List<AISkillFVO>("skillList", "基础技能链");
        schema.Number("activeTime", "触发时间", "1").SetOnEdit(SetFrame);
        schema.Whole("activeFrame", "触发帧数", "1").SetOnEdit(SetTime);
        schema.Reference("actionId", "技能动作", nameof(UnitActionFactory));
        schema.Exact("rangeSN", "范围-1无效|目标在范围内才会释放", "-1");
        schema.End();
        schema.Flag("isInvisibleBeforeShowUp", "ShowUp前隐身|用于小兵用showUp动作进场", "false");
        schema.List<AIShowUpActionFVO>("showupSkillList", "出场技能");
        schema.Reference("actionId", "技能动作", nameof(UnitActionFactory));
        schema.End();
        schema.Whole("skillLoopDelayFrame", "循环延迟帧数", "1");
        schema.List<AIShapeShiftingFVO>("shapeShiftList", "转阶段列表");
        schema.Exact("hpPercentSN", "血量百分比", "0");
        schema.Reference("controllerID", "切换控制器", nameof(ControllerFactory));
        schema.End();
    }

    private static void RegEnergy(ModSchema schema)
    {
        schema.Line("蓄力技能");
        schema.Flag("isUseEnergy", "使用蓄力技能", "False");
        schema.List<AIEnergySkillFVO>("energySkillList", "蓄力技能链");
        schema.Reference("actionId", "技能动作", nameof(UnitActionFactory));
        schema.Flag("isClearEnergy", "清空精力", "True");
        schema.Exact("rangeSN", "范围-1无效", "-1");
        schema.End();
        schema.Exact("energyRestorePerFrameSN", "能量每帧恢复数量", "0");
    }

    private static void SetFrame(XmlElement row)
    {
        if (float.TryParse(row["activeTime"]?.InnerText, out var seconds) && row["activeFrame"] is { } frame)
            frame.InnerText = Formula.TimeToFrame(seconds).ToString();
    }

    private static void SetTime(XmlElement row)
    {
        if (int.TryParse(row["activeFrame"]?.InnerText, out var frames) && row["activeTime"] is { } time)
            time.InnerText = Formula.FrameToTime(frames).ToString();
    }
}
