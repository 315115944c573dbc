using System.Xml;

/// <summary>The records of the steps of stories.</summary>
public class PlotFactory : FactoryBase
{
    internal const string Sound = "声音";

    internal override bool IsForBattle => true;

    public override void Init()
    {
        base.Init();
        nameCN = "剧情";
        (_memoryPoolCapacityEach, _memoryPoolCapacityTotal) = (10, 10);
    }

    public override void RegMods()
    {
        Step<PlotBaseCA>("基础剧情");
        Step<PlotChangeBgCA>("背景");
        Step<PlotChangeRoleImgCA>("角色");
        Step<PlotImgStatusCA>("立绘状态");
        Step<PlotImgMoveCA>("立绘移动");
        Step<PlotCheckBoxCA>("复选框");
        Step<PlotJumpCA>("跳跃命令");
        RegMod("文本剧情", typeof(PlotText), typeof(PlotTextCA));
        Step<PlotTreeCA>("剧情树");
        Step<PlotBaseCA>("显示文本");
        Step<PlotBaseCA>("隐藏文本");
        Step<PlotShakeCA>("震动");
        Step<PlotFocusCA>("聚焦");
        Step<PlotSoundCA>(Sound);
        Step<PlotMaskCA>("全屏遮罩");
        Step<PlotChangeFaceCA>("切换表情");
        Step<PlotRoleSkeletonCA>("角色动画");
        Step<PlotChangeSkeletonCA>("切换动画");
        Step<PlotSubtitlesCA>("字幕");
        Step<PlotBaseCA>("隐藏字幕");
        Step<PlotSelectGenderCA>("性别选择");
        Step<PlotMaskControllerCA>("幕布开关");
        Step<PlotVideoCA>("视屏播放");
        Step<PlotBaseCA>("关闭视屏");
        Step<PlotTimeLineCA>("播放TimeLine");
        Step<PlotSetUICA>("设置UI");
        RegMod("设置遮罩与背景", typeof(PlotSetMaskAndBg), typeof(PlotSetMaskAndBgCA));
        Step<PlotItemCA>("道具展示");
        Step<PlotItemHideCA>("关闭道具");
        Step<PlotBoxCallBackCA>("复选框按钮回调");
        Step<PlotWordTipsCA>("词条提示");
        Step<PlotAddSpeedReviewCA>("加速回顾");
        Step<PlotMainRoleSkeletonCA>("主角立绘");
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var awaited = ModNames.Where(mod => GetMod(mod)!.caType.IsSubclassOf(typeof(PlotAwaitedCA)));
        new ModSchema(this, string.Join(',', awaited), after: nameof(CABase.isInformalData)).Flag(nameof(PlotBaseCA.isWaitFinish), "等结束往下执行", "True");
        foreach (var property in ModNames.SelectMany(mod => GetMod(mod)!.propertyList).Where(static property => property.name is "aniName" or "prepareAniName"))
            property.enumOption = EnumCallBack;
    }

    public static string ShowTextDetail(XmlElement row) => "无具体描述";

    public static string ShowTreeDetail(XmlElement row) => row.InnerText;

    /// <summary>The editor's summary of a paragraph's row: the name of its step.</summary>
    public static string ShowPlotDetail(XmlElement row) => RecordText.NameOf(row, "plotID", nameof(PlotFactory));

    /// <summary>The animations of the figure that a step shows.</summary>
    public static string[] EnumCallBack(XmlElement item) => UnitViewFactory.AnimationsOf(item["unitViewID"]?.InnerText);

    private void Step<T>(string mod) where T : PlotBaseCA => RegMod(mod, typeof(PlotBase), typeof(T));
}
