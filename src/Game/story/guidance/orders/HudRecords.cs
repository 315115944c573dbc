/// <summary>The highlighted area of a darkened screen: its centre and half its size.</summary>
public class OrderScreenDarkCA : OrderBaseCA
{
    [Property("位置x")] public double position_x;
    [Property("位置y")] public double position_y;
    [Property("1/2高度")] public double height_half;
    [Property("1/2宽度")] public double width_half;
    [Property("自定义遮罩层级")] public int customSortingOrder;
    [Property("启用圆形框", For = GuildanceOrderFactory.Shaped)] public bool isCircle;
}

public class OrderScreenDarkWithCardCA : OrderScreenDarkCA
{
    /// <summary>From 1, counted from the right, or from -1, counted from the left.</summary>
    [Property("指定卡牌|1~6从右到左，-1~-6从左到右")] public int cardIndex = 1;
}

public class OrderSelectUIByNameCA : OrderScreenDarkCA
{
    [Property("节点名称|基于战斗UI的相对路径")] public string nodeName = "";

    /// <summary>The battle's own screen when empty.</summary>
    [Property("面板名称|为空表示从BattleUI中取")] public string panelName = "";
}

public class OrderShowTipsCA : OrderBaseCA
{
    [Property("提示框编号")] public int tipsIndex;
    [TranslatedText("提示框内容")] public string text = "";
    [Property("开启打字机")] public bool isTyping = true;
    [Property("打字机速度")] public double speed = 0.02;

    /// <summary>It takes a second click to end the typing.</summary>
    [Property("二次点击")] public bool isWait = true;
}

public class OrderHideTipsCA : OrderBaseCA
{
    [Obsolete, Property("提示框编号")] public int tipsIndex;
    [Property("隐藏全部")] public bool isHideAll;
}

public class OrderFingerShowCA : OrderBaseCA
{
    [Property("手指位置")] public int fingerIndex;
}

public class OrderCardDisableCA : OrderBaseCA
{
    /// <summary>The card that can still be played, from 1 or -1; 0 locks all.</summary>
    [Heading("[1,Max]从右到左，[-1,-Max]从左到右，0全禁")]
    [Property("可用卡牌|[1,6]从右到左，[-1,-6]从左到右，0全禁")] public int cardIndex;

    [Property("使用队长技")] public bool isUseLeader;
    [Reference<CardFactory>("指定卡牌id")] public FactoryOrder targetId = new();
}

public class OrderCardEnableCA : OrderBaseCA;

public class OrderPauseBtnCA : OrderBaseCA
{
    [Property("激活暂停按钮")] public bool isActivePauseBtn;
    [Property("激活牌库按钮")] public bool isActiveDeckBtn;
    [Property("激活弃牌按钮")] public bool isActiveDiscardBtn;
    [Property("激活天气按钮")] public bool isActiveWeatherBtn;
    [Property("激活环境按钮")] public bool isActiveEnvironmentBtn;
}

public class OrderDragFingerCA : OrderBaseCA
{
    [Property("激活/隐藏该引导")] public bool isActiveSelf;
    [Property("指定卡牌|1~6从右到左，-1~-6从左到右,0为队长技")] public int cardIndex = 1;
    [Property("终点X")] public double endX;
    [Property("终点Y")] public double endY;
    [Property("缓动时间")] public double duration = 1;
}

public class OrderClickTipCA : OrderBaseCA
{
    [Property("激活该引导")] public bool isActive = true;
    [Property("循环播放")] public bool isLoop = true;
    [Property("X位置")] public double posX;
    [Property("Y位置")] public double posY;
}

public class OrderShowHandCardCA : OrderBaseCA
{
    /// <summary>From 0, counted from the right, or from -1, counted from the left.</summary>
    [Property("手牌位置|左起-1,右起0")] public int handIndex = -1;

    [Property("X位置")] public double posX;
    [Property("Y位置")] public double posY;
    [Property("X轴缩放")] public double scaleX;
    [Property("Y轴缩放")] public double scaleY;
    [Property("描述X轴偏移")] public double offsetX;
    [Property("描述Y轴偏移")] public double offsetY;
}

public class OrderSetChooseCardCA : OrderBaseCA
{
    [Reference<CardFactory>("指定卡牌id")] public FactoryOrder targetId = new();
}
