/// <summary>Foes on the rails.</summary>
public class TrainLevelEvent(TrainLevelEventCA ca) : TrainBaseEvent(ca)
{
    public new TrainLevelEventCA ca => (TrainLevelEventCA)base.ca;
}

/// <summary>A fight on the way.</summary>
public class TrainLevelEventCA : TrainBaseEventCA
{
    /// <summary>Whether the ram can be used.</summary>
    [Heading("撞角相关配置", After = "polluteReduce")]
    [Property("是否可以使用撞角 ")] public bool isStrike;

    [Obsolete, Unexported, Property("代表该事件展示提示头像及路上遇敌文本 ")] public bool isShowTips;
    [Property("路障血量")] public int hp = 500;

    /// <summary>The distance at which the ram is prepared.</summary>
    [Unexported, Property("列车距野怪距离")] public double weaponDistance = 100;

    [Obsolete, Unexported, Property("提示角色头像")] public string headIcon = "";
    [Obsolete, Unexported, Reference("可撞击提示文本id", "TextFactory")] public FactoryOrder textWinId = new();
    [Obsolete, Unexported, Reference("使用加速提示文本id", "TextFactory")] public FactoryOrder textAddWinId = new();
    [Obsolete, Unexported, Reference("撞击失败文本id", "TextFactory")] public FactoryOrder textLossId = new();
    [Obsolete, Unexported, Reference("遇未安装撞角的提示文本id", "TextFactory")] public FactoryOrder textNoId = new();
    [Obsolete, Unexported, Reference("撞完后列车状态报告id", "TextFactory")] public FactoryOrder textPaperId = new();
    [Obsolete, Unexported, Reference("完美撞击，撞完后列车状态报告id", "TextFactory")] public FactoryOrder textPaperWinId = new();
}

/// <summary>A pin at which the train stops.</summary>
public class TrainNeedleEvent(TrainNeedleEventCA ca) : TrainBaseEvent(ca)
{
    public new TrainNeedleEventCA ca => (TrainNeedleEventCA)base.ca;
}

/// <summary>A pin at which the train stops.</summary>
public class TrainNeedleEventCA : TrainBaseEventCA
{
    [Obsolete, Property("停车距离")] public int needleDistance;
    [Obsolete, Unexported, Translated("插针名")] public string needleName = "";

    /// <summary>The line runs the other way.</summary>
    [Obsolete, Property("线路朝向是否反向")] public bool opposite;

    [Reference("插针触发|点击插针时调用", "MapSessionFactory#MapEventFactory#LogicFactory")] public FactoryOrder triggerOrder = new();
    [Property("插针触发参数|将作为参数传递给插帧事件")] public string triggerArgs = "";
}

/// <summary>A reward on the way.</summary>
public class TrainRewardEvent(TrainRewardEventCA ca) : TrainBaseEvent(ca);

/// <summary>A reward on the way.</summary>
public class TrainRewardEventCA : TrainBaseEventCA;

/// <summary>A train robber.</summary>
public class TrainRobEvent(TrainRobEventCA ca) : TrainBaseEvent(ca);

/// <summary>A train robber.</summary>
public class TrainRobEventCA : TrainBaseEventCA;

/// <summary>A town that the train comes to.</summary>
public class TrainStationEvent(TrainStationEventCA ca) : TrainBaseEvent(ca)
{
    public new TrainStationEventCA ca => (TrainStationEventCA)base.ca;
}

/// <summary>A town on the way.</summary>
public class TrainStationEventCA : TrainBaseEventCA
{
    [Obsolete, Reference("城市id", "HomeStationFactory")] public FactoryOrder stationId = new();
}
