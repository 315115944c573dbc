namespace R.MapEvent;

/// <summary>The records of what can happen on the world map.</summary>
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

    public override void RegProperties()
    {
        base.RegProperties();
        new ModSchema(this, "").Path("resUrl", "插针资源路径");
        var move = new ModSchema(this, CameraMove);
        move.Path("cameraPath", "镜头路径");
        move.Flag("cameraUseTween", "启用镜头缓动", "False");
        move.Whole("durationFrame", "缓动帧数", "0");
        move.Flag("gobackToPrevPos", "返回之前位置", "False");
        var shell = new ModSchema(this, Shell);
        shell.Flag("disableSessionCamera", "关闭镜头相机|执行此事件前首先关闭sessionCamera", false);
        shell.Reference("callee", "被调ID", "MapSessionFactory#MapEventFactory#LogicFactory");
        shell.Word("calleeArgs", "被调参数");
        var panel = new ModSchema(this, Panel);
        panel.Path("prefabPath", "UI面板路径|通用UI路径");
        panel.Word("uiArgs", "UI参数|写成JSON格式");
        var flag = new ModSchema(this, Flag);
        flag.Word("group", "group名");
        flag.Flag("removeGroup", "清空group | 先清空再导入", "False");
        flag.List<SetFlagFVO>("opes", "操作组", "flagKey#flagValue");
        flag.Word("flagKey", "关键字");
        flag.Word("flagValue", "要存的值");
        flag.End();
    }
}
