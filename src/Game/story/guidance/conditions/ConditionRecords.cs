public class ConditionBaseCA : CABase;

public class ConditionHPCA : ConditionBaseCA
{
    /// <summary>1 is full health.</summary>
    [Property("血量低于")] public double hpPercent;
}

public class ConditionGetCardCA : ConditionBaseCA
{
    [Reference<CardFactory>("卡牌")] public FactoryOrder cardID = new();
}

public class ConditionGuildCA : ConditionBaseCA
{
    [Reference<GuildanceFactory>("引导")] public FactoryOrder guildanceID = new();
}

public class ConditionTimeCA : ConditionBaseCA
{
    [Property("运行帧数")] public int frame = 1;

    /// <summary>Counts while the battle is paused, too.</summary>
    [Heading("特殊情况下勾选")]
    [Property("无视暂停|勾选前务必确保玩家不能手动暂停")] public bool cantPause;

    /// <summary>If set, the frames are those for which a foe has been in this action.</summary>
    [Reference<UnitActionFactory>("动作Id")] public FactoryOrder actionId = new();
}

public class ConditionUseCardCA : ConditionBaseCA
{
    [Property("标签列表", Columns = "cardID")] public List<ConditionUseCardFVO> cardList = [];
    [Property("不使用列表中卡牌")] public bool isNot;
}

public class ConditionUseCardFVO
{
    [Reference<CardFactory>("卡牌")] public FactoryOrder cardID = new();
}

public class ConditionMouseDownCA : ConditionBaseCA
{
    [Property("运行帧数")] public int frame = 1;
}

/// <summary>A rectangle on the screen, and the mark on the ground below it.</summary>
public class ConditionUseCardAreaCA : ConditionBaseCA
{
    [Property("位置x")] public double position_x;
    [Property("位置y")] public double position_y;
    [Property("1/2高度")] public double half_height;
    [Property("1/2宽度")] public double half_width;
    [Property("地面区域位置")] public double groundAreaPosition_x;
    [Property("地面区域尺寸")] public double scale_x;
}

public class ConditionPressDiscardBtnCA : ConditionBaseCA;

public class ConditionSwitchActionByIdCA : ConditionBaseCA
{
    [Reference<UnitActionFactory>("动作Id")] public FactoryOrder actionId = new();
}

public class ConditionLeaderChargeOverCA : ConditionBaseCA;

public class ConditionChooseCardCA : ConditionBaseCA
{
    [Reference<CardFactory>("卡牌")] public FactoryOrder cardID = new();
}
