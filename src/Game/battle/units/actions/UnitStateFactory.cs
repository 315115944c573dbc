using System.Xml;

/// <summary>The records of actions' states. States live as long as their actions, so they aren't pooled.</summary>
public partial class UnitStateFactory : FactoryBase
{
    internal const string Spatial = "3D状态";
    internal const string OfFigures = $"{Basic},{Transition}";

    private const string Basic = "基础状态";
    private const string Transition = "过渡状态";

    internal override bool IsForBattle => true;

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
        new ModSchema(this, "", after: nameof(UnitStateCA.isLoop)).Button("刷新时间", "refreshButton").SetOnEdit(GetAniNameOnEdit);
        RegKeyFrames(new ModSchema(this, "", after: "speedY_SN"));
        PropertyOf(nameof(UnitStateCA.aniName)).SetOnEdit(GetAniNameOnEdit).enumOption = EnumCallBack;
        PropertyOf("aniTime_SN").SetOnEdit(aniTime_SNOnEdit);
        PropertyOf(nameof(UnitStateCA.totalFrame)).SetOnEdit(totalFrameOnEdit);
        foreach (var list in new[] { nameof(UnitStateCA.frameEventList), nameof(UnitStateCA.effectList), nameof(UnitStateCA.soundList) })
        {
            var row = PropertyOf(list).childVODic!;
            row["triggerTime_SN"].SetOnEdit(triggerTime_SNOnEdit);
            row["triggerFrame"].SetOnEdit(triggerFrameOnEdit);
        }
    }

    // Editors show these positions as stored numbers, which the attributes on fields can't express.
    private void RegKeyFrames(ModSchema schema)
    {
        schema.List<UnitSkelFrameFVO>("keyFrameList", "关键帧列表", summary: ShowKeyFrameDetail);
        schema.Whole("keyFrame", "关键帧");
        schema.Whole("x_SN", "x");
        schema.Whole("y_SN", "y");
        schema.End();
        schema.Button("保存关键帧").SetOnEdit(ShowKeyFrame);
    }

    private ModPropertyVO PropertyOf(string key) => GetMod(Basic)!.GetPrimaryPropertyVO(key)!;
}
