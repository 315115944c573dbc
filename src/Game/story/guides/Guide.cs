/// <summary>A running lesson outside of battles. Scripts execute its steps; this class keeps track of them.</summary>
public class Guide(GuideCA record) : Product(record)
{
    private static EventManager? Events => Partner.ManagerOrNone<EventManager>();
    private static LuaManager Lua => Partner.Manager<LuaManager>();

    private const int NoSuchStep = 999;

    private string[] _triggerPanelNames = [];
    private float _timer;
    private int _orderIndex;
    private bool _waitLoading;

    public new GuideCA ca => (GuideCA)base.ca;

    public bool isFinish { get; private set; }
    public bool isRunning { get; private set; }

    /// <summary>The number under which the server stores the lesson; -1 for lessons that it doesn't know.</summary>
    public int recordGuideNo { get; private set; }

    /// <summary>Whether the lesson starts on the main screen without any other trigger.</summary>
    public bool IsActiveInMainScene => ca.triggerPanelName == "" && ca.triggerProtocol == "" && ca.triggerQuest.id < 1 && ca.triggerMeetEvent.id < 1;

    public override void InitParams()
    {
        base.InitParams();
        _triggerPanelNames = ca.triggerPanelName.Split('#', StringSplitOptions.RemoveEmptyEntries);
        isRunning = false;
        isFinish = false;
        _timer = 0;
        _orderIndex = 0;
        recordGuideNo = -1;
        if (_triggerPanelNames.Length > 0)
            Events?.AddListener<string>(Enum_Event.OpenPanel, OnOpenPanel);
        if (ca.isEndLoading)
            Events?.AddListener(Enum_Event.CloseLoading, OnCloseLoading);
    }

    public void SendGuideNO(int number) => recordGuideNo = number;

    public int GetGuideNo() => recordGuideNo;

    /// <summary>Whether the conditions for the lesson are met.</summary>
    public bool ExcuteTest()
    {
        bool Lacks(FactoryOrder condition, Func<int, bool> isMet) => condition.id > 0 && !isMet(condition.id);
        if (isRunning || Lacks(ca.levelFinishedFO, Lua.IsLevelFinished!.Invoke) || Lua.GetPlayerLevel!() < ca.playerLevel
            || Lacks(ca.reachStation, Lua.IsReachStation!.Invoke) || Lacks(ca.completeQuest, Lua.IsQuestComplete!.Invoke)
            || ca.curStationRepLvLimit > 0 && Lua.IsStationRepLvLimit!(ca.curStationRepLvLimit))
            return false;
        if (!ca.isEndLoading || Partner.ManagerOrNone<LoadingManager>() is not { isLoading: true })
            return true;
        _waitLoading = true;
        return false;
    }

    /// <summary>Executes steps until one doesn't finish immediately.</summary>
    public void ExcuteOrder()
    {
        while (true)
        {
            if (_orderIndex == 0)
                Report();
            if (_orderIndex >= ca.orderList.Count)
            {
                isFinish = true;
                return;
            }
            isRunning = true;
            Lua.ExcuteGuideOrder!(ca.orderList[_orderIndex++].orderId.id);
            if (!Lua.IsOrderFinish!())
                return;
            Jump();
        }
    }

    public void Update()
    {
        if (_orderIndex < 1 || isFinish)
            return;
        _timer += Clock.Delta;
        if (!Lua.IsOrderFinish!())
            return;
        Jump();
        ExcuteOrder();
    }

    public void ProtocolCallback(string protocol) => Begin(protocol != "" && protocol == ca.triggerProtocol);

    public void TriggerOnMeetEvent(int eventId) => Begin(ca.triggerMeetEvent.id > 0 && ca.triggerMeetEvent.id == eventId);

    public void CompleteQuest(int[] questIds) => Begin(ca.triggerQuest.id > 0 && questIds.Contains(ca.triggerQuest.id));

    private void Begin(bool isTriggered)
    {
        if (isTriggered && ExcuteTest())
            ExcuteOrder();
    }

    private void OnOpenPanel(string url) => Begin(_triggerPanelNames.Contains(url) && !IsGone(url));

    // A panel may open another one immediately, or be replaced behind the loading screen. Its lesson waits until it opens again.
    private static bool IsGone(string url) => Partner.ManagerOrNone<UIManager>()?.GetPanel(url) is { Owner.Active: false };

    private void OnCloseLoading()
    {
        if (!_waitLoading)
            return;
        _waitLoading = false;
        if (_triggerPanelNames.Length == 0 || !_triggerPanelNames.All(IsGone))
            ExcuteOrder();
    }

    // A step may jump to another one; if that is missing, the lesson ends.
    private void Jump()
    {
        var step = Lua.GetJumpToOrderId!();
        if (step < 0)
            return;
        var index = ca.orderList.FindIndex(order => order.orderId.id == step);
        _orderIndex = index < 0 ? NoSuchStep : index;
    }

    private void Report()
    {
        if (ca.apiName != "" && recordGuideNo >= 1)
            Lua.SendGuideNO!(ca.apiName, recordGuideNo, (int)_timer, false);
    }
}

/// <summary>The record of a lesson outside of battles: its conditions, its trigger and its steps.</summary>
public class GuideCA : CABase
{
    /// <summary>Continues a lesson that was interrupted when the last game ended; otherwise it is skipped.</summary>
    [Heading("")]
    [Property("中断触发|进入游戏第一个引导是这个才会触发，不然就跳过，用于引导中断了回到之前的样式")] public bool isRunInterrupt;

    [Property("执行中断后跳过|上一个执行的引导是中断引导,则跳过当前引导")] public bool isInterruptedSkip;
    [Reference<GuideFactory>("指定下一个执行的引导")] public FactoryOrder assignGuideId = new();

    [Heading("引导条件")]
    [Property("玩家等级|大于等于")] public int playerLevel = 1;

    [Reference<LevelFactory>("完成指定关卡")] public FactoryOrder levelFinishedFO = new();
    [Reference("到达指定车站", "HomeStationFactory")] public FactoryOrder reachStation = new();
    [Reference("完成指定任务", "QuestFactory")] public FactoryOrder completeQuest = new();
    [Property("当前城市声望|声望等级")] public int curStationRepLvLimit;

    [Heading("触发方式")]
    [Reference<AFKEventFactory>("遇到指定事件")] public FactoryOrder triggerMeetEvent = new();

    /// <summary>The lesson starts when one of these panels opens. They are separated by "#".</summary>
    [Property("打开指定面板|不填进入主场景打开主界面之前直接触发,可以填多个面板,面板间用‘#’分割")] public string triggerPanelName = "";

    [Property("协议|需要等待服务端回调触发")] public string triggerProtocol = "";
    [Reference("任务完成", "QuestFactory")] public FactoryOrder triggerQuest = new();
    [Property("传序号的协议|输入对应的协议名称")] public string apiName = "";
    [Property("是否loading结束后触发")] public bool isEndLoading;

    [Heading("")]
    [Property("引导命令列表", Columns = "orderId")] public List<GuideFVO> orderList = [];
}

public class GuideFVO
{
    [Reference("命令", "GuideOrderFactory")] public FactoryOrder orderId = new();
}
