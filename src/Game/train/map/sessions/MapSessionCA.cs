namespace R.MapEvent;

/// <summary>A view of the world map: the camera's position, its pins, and what happens when it is entered and left.</summary>
public class MapSessionCA : CABase
{
    /// <summary>A camera of the map whose position is used.</summary>
    [Path("镜头路径|通常不用改变或由程序员修改，覆盖下一项")] public string cameraPath = "";

    /// <summary>Alternatively the position and the angles: six numbers.</summary>
    [Property("镜头数据|x,y,z,rx,ry,rz")] public string cameraData = "";

    [Property("向上限制角度|如果有值在此场景镜头可拖拽")] public int rotationMinX;
    [Property("向下限制角度|如果有值在此场景镜头可拖拽")] public int rotationMaxX;
    [Property("向左限制角度|如果有值在此场景镜头可拖拽")] public int rotationMinY;
    [Property("向右限制角度|如果有值在此场景镜头可拖拽")] public int rotationMaxY;
    [Property("缓动帧数|为0时不缓动")] public int durationFrame;
    [Property("单次初始事件|初始事件只能触发一次")] public bool singleOnInit = true;
    [Reference("初始事件|镜头移动前执行，如果返回break将不移动镜头，仍然会显示UI", "MapEventFactory#LogicFactory")] public FactoryOrder onInitId = new();
    [Property("初始事件参数|作为参数传递给上一项，参数解释办法根据模型各异，参考Q3帮助")] public string onInitArgs = "";
    [Property("单次进入事件|进入事件只能触发一次")] public bool singleOnEnter = true;

    [Reference("进入事件|镜头移动后执行，必须执行完毕才会调用session的onEnd（一般是Vex脚本继续运行）", "MapEventFactory#LogicFactory#ParagraphFactory")]
    public FactoryOrder onEnterId = new();

    [Property("进入事件参数|作为参数传递给上一项，参数解释办法根据模型各异，参考Q3帮助")] public string onEnterArgs = "";
    [Reference("退出事件|仅在点击左上角返回按钮触发，如果返回break阻止其他退出行为", "MapEventFactory#LogicFactory")] public FactoryOrder onLeaveId = new();
    [Property("退出事件参数|作为参数传递给上一项，参数解释办法根据模型各异，参考Q3帮助")] public string onLeaveArgs = "";

    [Choice<MapSessionFactory.Enum_leaveAction>("其它退出行为|如果退出事件没有返回字符串break，在退出事件之后执行|RETURN_TO_WORLD:返回世界,POP:返回上层,NONE:无任何行为,DIRECT_POP:无缓动回上层,")]
    public string onLeaveActon = nameof(MapSessionFactory.Enum_leaveAction.POP);

    [Obsolete, Reference<LevelFactory>("通关关卡")] public FactoryOrder needWinlevel = new();
    [Obsolete, Reference("对应关卡通关打开会话", "MapSessionFactory#LogicFactory")] public FactoryOrder onLevelWinOpenSession = new();
    [Property("插针列表", Columns = "id")] public List<MapNeedleInfo> mapNeedleList = [];
    [RegisteredByScripts] public bool neddleVisible;
    [RegisteredByScripts] public List<ChildNeddleFVO> neddleList = [];
    [Counted] public float cameraPosX, cameraPosY, cameraPosZ;
    [Counted] public float cameraRotX, cameraRotY, cameraRotZ;

    public override void Init()
    {
        base.Init();
        if (cameraData == "")
            return;
        (cameraPosX, cameraPosY, cameraPosZ) = (Part(0), Part(1), Part(2));
        (cameraRotX, cameraRotY, cameraRotZ) = (Part(3), Part(4), Part(5));
    }

    private float Part(int index) => MapNeedleCA.Number(cameraData, index);
}
