/// <summary>A hole in the dark: its middle and half its size.</summary>
public class OrderScreenDarkCA : OrderBaseCA
{
    public double position_x;
    public double position_y;
    public double height_half;
    public double width_half;
    public bool isCircle;
    public int customSortingOrder;
}

public class OrderScreenDarkWithCardCA : OrderScreenDarkCA
{
    /// <summary>From 1, counted from the right, or from -1, counted from the left.</summary>
    public int cardIndex;
}

public class OrderSelectUIByNameCA : OrderScreenDarkCA
{
    public string nodeName = "";

    /// <summary>The battle's own screen when empty.</summary>
    public string panelName = "";
}

public class OrderShowTipsCA : OrderBaseCA
{
    public int tipsIndex;
    public string text = "";
    public bool isTyping;
    public double speed;

    /// <summary>It takes a second click to end the typing.</summary>
    public bool isWait;
}

public class OrderHideTipsCA : OrderBaseCA
{
    public int tipsIndex;
    public bool isHideAll;
}

public class OrderFingerShowCA : OrderBaseCA
{
    public int fingerIndex;
}

public class OrderCardDisableCA : OrderBaseCA
{
    /// <summary>The card that can still be played, from 1 or -1; 0 locks all.</summary>
    public int cardIndex;

    public bool isUseLeader;
    public FactoryOrder targetId = new();
}

public class OrderCardEnableCA : OrderBaseCA;

public class OrderPauseBtnCA : OrderBaseCA
{
    public bool isActivePauseBtn;
    public bool isActiveDeckBtn;
    public bool isActiveDiscardBtn;
    public bool isActiveWeatherBtn;
    public bool isActiveEnvironmentBtn;
}

public class OrderDragFingerCA : OrderBaseCA
{
    public bool isActiveSelf;
    public int cardIndex;
    public double endX;
    public double endY;
    public double duration;
}

public class OrderClickTipCA : OrderBaseCA
{
    public bool isActive;
    public bool isLoop;
    public double posX;
    public double posY;
}

public class OrderShowHandCardCA : OrderBaseCA
{
    /// <summary>From 0, counted from the right, or from -1, counted from the left.</summary>
    public int handIndex;

    public double posX;
    public double posY;
    public double scaleX;
    public double scaleY;
    public double offsetX;
    public double offsetY;
}

public class OrderSetChooseCardCA : OrderBaseCA
{
    public FactoryOrder targetId = new();
}
