public class ConditionBaseCA : CABase;

public class ConditionHPCA : ConditionBaseCA
{
    /// <summary>1 is full health.</summary>
    public double hpPercent;
}

public class ConditionGetCardCA : ConditionBaseCA
{
    public FactoryOrder cardID = new();
}

public class ConditionGuildCA : ConditionBaseCA
{
    public FactoryOrder guildanceID = new();
}

public class ConditionTimeCA : ConditionBaseCA
{
    public int frame;

    /// <summary>Counts while the battle is paused, too.</summary>
    public bool cantPause;
}

public class ConditionUseCardCA : ConditionBaseCA
{
    public List<ConditionUseCardFVO> cardList = [];
    public bool isNot;
}

public class ConditionUseCardFVO
{
    public FactoryOrder cardID = new();
}

public class ConditionMouseDownCA : ConditionBaseCA
{
    public int frame;
}

/// <summary>A rectangle on the screen, and the mark on the ground below it.</summary>
public class ConditionUseCardAreaCA : ConditionBaseCA
{
    public double position_x;
    public double position_y;
    public double half_height;
    public double half_width;
    public double groundAreaPosition_x;
    public double scale_x;
}

public class ConditionPressDiscardBtnCA : ConditionBaseCA;

public class ConditionSwitchActionByIdCA : ConditionBaseCA
{
    public FactoryOrder actionId = new();
}

public class ConditionLeaderChargeOverCA : ConditionBaseCA;

public class ConditionChooseCardCA : ConditionBaseCA
{
    public FactoryOrder cardID = new();
}
