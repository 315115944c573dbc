namespace R.MapEvent;

/// <summary>The records of views of the world map.</summary>
public class MapSessionFactory : FactoryBase
{
    /// <summary>What the way back does.</summary>
    public enum Enum_leaveAction
    {
        /// <summary>To the view before.</summary>
        POP,
        RETURN_TO_WORLD,
        NONE,

        /// <summary>To the view before, at once.</summary>
        DIRECT_POP,
    }

    public override void Init()
    {
        base.Init();
        nameCN = "场景会话";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("大世界场景", typeof(WorldMapSession), typeof(MapSessionCA));
        RegMod("空场景", typeof(MapSessionBase), typeof(MapSessionCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.Path("cameraPath", "镜头路径|通常不用改变或由程序员修改，覆盖下一项");
        schema.Word("cameraData", "镜头数据|x,y,z,rx,ry,rz");
        schema.Whole("rotationMinX", "向上限制角度|如果有值在此场景镜头可拖拽", "0");
        schema.Whole("rotationMaxX", "向下限制角度|如果有值在此场景镜头可拖拽", "0");
        schema.Whole("rotationMinY", "向左限制角度|如果有值在此场景镜头可拖拽", "0");
        schema.Whole("rotationMaxY", "向右限制角度|如果有值在此场景镜头可拖拽", "0");
        schema.Whole("durationFrame", "缓动帧数|为0时不缓动", "0");
        schema.Flag("singleOnInit", "单次初始事件|初始事件只能触发一次", "true");
        schema.Reference("onInitId", "初始事件|镜头移动前执行，如果返回break将不移动镜头，仍然会显示UI", "MapEventFactory#LogicFactory");
        schema.Word("onInitArgs", "初始事件参数|作为参数传递给上一项，参数解释办法根据模型各异，参考Q3帮助");
        schema.Flag("singleOnEnter", "单次进入事件|进入事件只能触发一次", "true");
        schema.Reference("onEnterId", "进入事件|镜头移动后执行，必须执行完毕才会调用session的onEnd（一般是Vex脚本继续运行）", "MapEventFactory#LogicFactory#ParagraphFactory");
        schema.Word("onEnterArgs", "进入事件参数|作为参数传递给上一项，参数解释办法根据模型各异，参考Q3帮助");
        schema.Reference("onLeaveId", "退出事件|仅在点击左上角返回按钮触发，如果返回break阻止其他退出行为", "MapEventFactory#LogicFactory");
        schema.Word("onLeaveArgs", "退出事件参数|作为参数传递给上一项，参数解释办法根据模型各异，参考Q3帮助");
        schema.Choice<Enum_leaveAction>("onLeaveActon", "其它退出行为|如果退出事件没有返回字符串break，在退出事件之后执行|RETURN_TO_WORLD:返回世界,POP:返回上层,NONE:无任何行为,DIRECT_POP:无缓动回上层,");
        schema.Reference("needWinlevel", "通关关卡", "LevelFactory");
        schema.Reference("onLevelWinOpenSession", "对应关卡通关打开会话", "MapSessionFactory#LogicFactory");
        schema.List<MapNeedleInfo>("mapNeedleList", "插针列表", "id");
        schema.Reference("id", "大世界插针", "MapNeedleFactory");
        schema.End();
    }
}
