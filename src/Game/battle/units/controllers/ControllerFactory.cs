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
        RegIdentity();
        RegFields<ControllerBaseCA>();
        RegSkills(new ModSchema(this, ""));
        RegFields();
    }

    private static void RegSkills(ModSchema schema)
    {
        schema.List<AISkillFVO>("skillList", "基础技能链");
        schema.Number("activeTime", "触发时间", "1").SetOnEdit(SetFrame);
        schema.Whole("activeFrame", "触发帧数", "1").SetOnEdit(SetTime);
        schema.Reference("actionId", "技能动作", nameof(UnitActionFactory));
        schema.Exact("rangeSN", "范围-1无效|目标在范围内才会释放", "-1");
        schema.End();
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
