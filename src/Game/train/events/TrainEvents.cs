/// <summary>Foes on the rails.</summary>
public class TrainLevelEvent(TrainLevelEventCA ca) : TrainBaseEvent(ca)
{
    public new TrainLevelEventCA ca => (TrainLevelEventCA)base.ca;
}

/// <summary>A fight on the way.</summary>
public class TrainLevelEventCA : TrainBaseEventCA
{
    /// <summary>The ram can be used.</summary>
    public bool isStrike;

    public int hp = 500;

    /// <summary>How far before it the ram is readied.</summary>
    public double weaponDistance = 100;

    public string headIcon = "";
    public bool isShowTips;
    public FactoryOrder textWinId = new();
    public FactoryOrder textAddWinId = new();
    public FactoryOrder textLossId = new();
    public FactoryOrder textNoId = new();
    public FactoryOrder textPaperId = new();
    public FactoryOrder textPaperWinId = new();
}

/// <summary>A pin at which the train stops.</summary>
public class TrainNeedleEvent(TrainNeedleEventCA ca) : TrainBaseEvent(ca)
{
    public new TrainNeedleEventCA ca => (TrainNeedleEventCA)base.ca;
}

/// <summary>A pin at which the train stops.</summary>
public class TrainNeedleEventCA : TrainBaseEventCA
{
    public string needleName = "";
    public int needleDistance;

    /// <summary>The line runs the other way.</summary>
    public bool opposite;

    public FactoryOrder triggerOrder = new();
    public string triggerArgs = "";
}

/// <summary>Something to be had on the way.</summary>
public class TrainRewardEvent(TrainRewardEventCA ca) : TrainBaseEvent(ca);

/// <summary>Something to be had on the way.</summary>
public class TrainRewardEventCA : TrainBaseEventCA;

/// <summary>Somebody who robs trains.</summary>
public class TrainRobEvent(TrainRobEventCA ca) : TrainBaseEvent(ca);

/// <summary>Somebody who robs trains.</summary>
public class TrainRobEventCA : TrainBaseEventCA;

/// <summary>A town that the train comes to.</summary>
public class TrainStationEvent(TrainStationEventCA ca) : TrainBaseEvent(ca)
{
    public new TrainStationEventCA ca => (TrainStationEventCA)base.ca;
}

/// <summary>A town on the way.</summary>
public class TrainStationEventCA : TrainBaseEventCA
{
    public FactoryOrder stationId = new();
}
