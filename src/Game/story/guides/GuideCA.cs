/// <summary>Something to show the player once: when, and step by step how.</summary>
public class GuideCA : CABase
{
    public int playerLevel;
    public FactoryOrder levelFinishedFO = new();
    public FactoryOrder reachStation = new();
    public FactoryOrder completeQuest = new();
    public int curStationRepLvLimit;
    public FactoryOrder triggerMeetEvent = new();

    /// <summary>Begins when one of these panels opens; "#" stands between them.</summary>
    public string triggerPanelName = "";

    public string triggerProtocol = "";
    public FactoryOrder triggerQuest = new();

    /// <summary>Takes up a lesson that the end of the last game has cut short; skipped otherwise.</summary>
    public bool isRunInterrupt;

    public string apiName = "";
    public bool isInterruptedSkip;
    public FactoryOrder assignGuideId = new();
    public bool isEndLoading;
    public List<GuideFVO> orderList = [];
}

public class GuideFVO
{
    public FactoryOrder orderId = new();
}
