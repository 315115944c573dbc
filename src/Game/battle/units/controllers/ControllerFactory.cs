using System.Xml;

/// <summary>The records of controllers, which decide what units do.</summary>
public class ControllerFactory : FactoryBase
{
    private const string Basic = "基础AI";

    internal override bool IsForBattle => true;

    public override void Init()
    {
        base.Init();
        nameCN = "控制器";
        _memoryPoolCapacityEach = 5;
        _memoryPoolCapacityTotal = 20;
    }

    public override void RegMods()
    {
        RegMod(Basic, typeof(AIController), typeof(AIControllerCA));
        RegMod("卡牌AI", typeof(CardController), typeof(CardControllerCA));
        RegMod("BOSSAI", typeof(BossController), typeof(BossControllerCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var skill = GetMod(Basic)!.GetPrimaryPropertyVO(nameof(AIControllerCA.skillList))!.childVODic!;
        skill["activeTime"].SetOnEdit(SetFrame);
        skill[nameof(AISkillFVO.activeFrame)].SetOnEdit(SetTime);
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
