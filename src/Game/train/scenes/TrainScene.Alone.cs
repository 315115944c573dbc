using LODGroupIJob.Streaming;

// The map without the game around it, for developers of the map: the run mode "trainSceneDebug".
public partial class TrainScene
{
    private const Enum_System.OperationType Keep = Enum_System.OperationType.None, Clean = Enum_System.OperationType.Clear, End = Enum_System.OperationType.Destroy;

    /// <summary>What the map needs, in the order of its set-up. A Chinese name and a head mean a factory that only scripts read.</summary>
    private static readonly (string Name, Enum_System.OperationType Operation, string NameCN, int Head)[] Alone =
    [
        (nameof(TrainManager), End, "", 0), (nameof(TrainCameraManager), End, "", 0), (nameof(LoadingManager), End, "", 0), (nameof(LodAssetLoadManager), End, "", 0),
        (nameof(ResManager), End, "", 0), (nameof(SoundFactory), Keep, "", 0), (nameof(SoundManager), End, "", 0), (nameof(UIManager), End, "", 0),
        (nameof(EventManager), End, "", 0), (nameof(DataManager), Keep, "", 0), (nameof(LanguageManager), Keep, "", 0), (nameof(TrainEnvirParamManager), End, "", 0),
        (nameof(Q3AirManagerForSimulator), End, "", 0), (nameof(LogicManager), Keep, "", 0), (nameof(LogicFactory), Clean, "", 0), (nameof(CoroutineManager), End, "", 0),
        (nameof(LuaManager), Keep, "", 0), (nameof(GuideManager), End, "", 0), (nameof(ConfigFactory), Clean, "", 0), (nameof(TrainRoadMsgFactory), Clean, "", 0),
        (nameof(HomeLineFactory), Clean, "", 0), ("HomeStationFactory", Keep, "车站工厂", 830), (nameof(UnitViewFactory), Clean, "", 0), (nameof(ParagraphFactory), Clean, "", 0),
        (nameof(PlotManager), Clean, "", 0), (nameof(PlotFactory), Clean, "", 0), (nameof(MapSessionFactory), Clean, "", 0), (nameof(MapNeedleFactory), Clean, "", 0),
        (nameof(MapEventFactory), Clean, "", 0), (nameof(MapSessionManager), End, "", 0), (nameof(DisplayManager), Clean, "", 0), ("TextFactory", Keep, "文本工厂", 806),
    ];

    /// <summary>Sets up a bus of its own, with the scripts that the map needs.</summary>
    public void Reg()
    {
        var bus = CBus.Instance;
        foreach (var (name, operation, nameCN, head) in Alone)
            if (head > 0)
                bus.RegFactoryOutside(name, nameCN, head);
            else if (name.EndsWith("Factory", StringComparison.Ordinal))
                bus.RegFactory(name, Registrations.Factories.First(known => known.Name == name).Make(), operation);
            else
                bus.RegManager(name, MakeManager(name), operation);
        bus.InitParams();
        bus.luaEnv!.AddLoader(Entrance.FindScript);
        bus.luaEnv.Run("require('TrainSceneMain')");
        bus.luaEnv.Run("require('FactoryRegister/ModRegister')");
        bus.RegFactoryProperties();
        bus.luaEnv.Run("require('FactoryRegister/PropertyRegister')");
        Partner.Manager<UIManager>().GetCanvas();
        var setting = GameSetting.Instance;
        setting.scaleFactor = MathF.Min((float)Screen.Width / setting.screenWidthDefault, (float)Screen.Height / setting.screenHeightDefault);
        Partner.Manager<LuaManager>().InitLuaDelegate();
    }

    private ManagerBase MakeManager(string name) =>
        name == nameof(CoroutineManager) ? new CoroutineManager(this) : Registrations.Managers.First(known => known.Name == name).Make();
}
