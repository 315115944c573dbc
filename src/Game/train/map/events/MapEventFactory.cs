namespace R.MapEvent;

/// <summary>The records of events on the world map.</summary>
public class MapEventFactory : FactoryBase
{
    private const string Panel = "UI事件";
    private const string CameraMove = "镜头移动";
    private const string Shell = "调用产品参数壳";
    private const string Flag = "插旗事件";

    public override void Init()
    {
        base.Init();
        nameCN = "场景事件";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod(Panel, typeof(MapEventUI), typeof(MapEventUICA));
        RegMod(CameraMove, typeof(MapEventMoveCamera), typeof(MapEventMoveCameraCA));
        RegMod(Shell, typeof(MapEventApplyProductShell), typeof(MapEventApplyProductShellCA));
        RegMod(Flag, typeof(MapEventProtocol), typeof(MapEventSetFlagCA));
    }
}
