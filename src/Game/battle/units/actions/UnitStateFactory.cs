using System.Xml;

/// <summary>The parts that actions are made of. They live as long as their actions, so none is pooled.</summary>
public partial class UnitStateFactory : FactoryBase
{
    private const string Basic = "基础状态";
    private const string Transition = "过渡状态";
    private const string Spatial = "3D状态";

    public override void Init()
    {
        base.Init();
        nameCN = "动作状态";
    }

    public override void RegMods()
    {
        RegMod(Basic, typeof(UnitState), typeof(UnitStateCA));
        RegMod(Transition, typeof(UnitStateTransition), typeof(UnitStateTransitionCA));
        RegMod(Spatial, typeof(UnitState), typeof(UnitStateCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.Choice<Enum_Unit.ActionLevel>("actionLevel", "动作等级");
        schema.Reference("viewId", "视图", nameof(UnitViewFactory));
        RegProperty($"{Basic},{Transition}", "aniName", Enum_System.PropertyType.Enum, "动画名称", new[] { "" }).SetOnEdit(GetAniNameOnEdit).enumOption = EnumCallBack;
        new ModSchema(this, Spatial).Word("aniName", "动画名称");
        schema.Flag("isLoop", "是否循环", "false");
        schema.Button("刷新时间", "refreshButton").SetOnEdit(GetAniNameOnEdit);
        schema.Exact("aniTime_SN", "动画时长").SetOnEdit(aniTime_SNOnEdit);
        schema.Whole("totalFrame", "动画帧数", "1").SetOnEdit(totalFrameOnEdit);
        schema.Word("customFrameTag", "自定义帧数来源");
        schema.Flag("frameChanged", "改过动画帧数");
        schema.Line("事件");
        RegEvents(schema);
        RegPresentation(schema);
        RegMovement(schema);
        RegPrevious(new ModSchema(this, Transition));
    }

    private void RegEvents(ModSchema schema)
    {
        schema.List<StateEventFVO>("frameEventList", "事件列表", summary: ShowDetail);
        RegTrigger(schema);
        schema.Reference("frameEventId", "帧事件", nameof(FrameEventFactory));
        schema.Exact("x_SN", "x轴偏移");
        schema.Exact("y_SN", "y轴偏移");
        schema.Exact("wHalf_SN", "1/2宽度");
        schema.Exact("hHalf_SN", "1/2高度");
        schema.End();
    }

    private void RegPresentation(ModSchema schema)
    {
        schema.List<StateEffectFVO>("effectList", "特效列表", summary: EffectShowDetail);
        RegTrigger(schema);
        schema.Reference("effectId", "特效", nameof(EffectFactory));
        schema.Number("offsetX", "x偏移", "0");
        schema.Number("offsetY", "y偏移", "0");
        schema.End();
        schema.List<StateSoundFVO>("soundList", "音效列表", summary: SoundDetail);
        RegTrigger(schema);
        schema.Reference("soundId", "音效", nameof(SoundFactory));
        schema.End();
    }

    private void RegTrigger(ModSchema schema)
    {
        schema.Exact("triggerTime_SN", "触发时间").SetIsDarken(true).SetOnEdit(triggerTime_SNOnEdit);
        schema.Whole("triggerFrame", "触发帧数", "1").SetOnEdit(triggerFrameOnEdit);
    }

    private void RegMovement(ModSchema schema)
    {
        schema.Flag("isYChange", "有Y轴位移", "false");
        schema.List<StateYFVO>("offsetYList", "Y轴偏移", summary: StateYShowDetail);
        schema.Whole("startFrame", "触发时间", "0");
        schema.Exact("offsetY_SN", "触发帧数", "1");
        schema.End();
        schema.Exact("speed_SN", "移动速度");
        schema.Exact("speedY_SN", "Y轴移动速度|飞行单位有效", "0.05");
        schema.List<UnitSkelFrameFVO>("keyFrameList", "关键帧列表", summary: ShowKeyFrameDetail);
        schema.Whole("keyFrame", "关键帧", "0");
        schema.Whole("x_SN", "x", "0");
        schema.Whole("y_SN", "y", "0");
        schema.End();
        schema.Button("保存关键帧").SetOnEdit(ShowKeyFrame);
        schema.Line("设置显示层级");
        schema.Flag("isSetSortingOrder", "设置显示层级", "false");
        schema.Whole("sortingOrder", "显示层级", "0");
    }

    private static void RegPrevious(ModSchema schema)
    {
        schema.List<ControllerActionFVO>("previousActionList", "前置动作列表|上一个动作为列表中动作时状态才可用", "actionID");
        schema.Reference("actionID", "动作", nameof(UnitActionFactory));
        schema.End();
    }
}
