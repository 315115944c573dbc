public partial class EffectFactory
{
    /// <summary>
    /// A ModSchema may name several kinds, joined by commas, so a setting that kinds share is
    /// written once. That is why short-lived schemas appear between the lines for figures: each
    /// widens or narrows the kinds for one setting.
    /// </summary>
    private void RegFigures()
    {
        var schema = new ModSchema(this, Figures);
        // Covers only the first of the two kinds in Figures. Whatever goes through it, the whole
        // of RegStyle included, is not registered for the UI figures.
        var worldly = new ModSchema(this, Skel);
        schema.Flag("isTurn", "水平翻转", "False");
        new ModSchema(this, Area).Path("materialUrl", "材质路径");
        worldly.Flag("useAdditive", "线性减淡", "False");
        new ModSchema(this, $"{Figures},{Area}").Path("resUrl", "素材路径");
        // The choices depend on the figure in the row's resUrl, so only an empty one is given here
        // and EnumCallBack looks up the rest for each row.
        RegProperty(Figures, "aniName", Enum_System.PropertyType.Enum, "动画名称", new[] { "" }).SetOnEdit(GetAniNameOnEdit).enumOption = EnumCallBack;
        schema.Button("刷新时间", "refreshButton").SetOnEdit(GetAniNameOnEdit);
        schema.Exact("aniTime_SN", "动画时长", "0").SetOnEdit(aniTime_SNOnEdit);
        schema.Whole("totalFrame", "帧数", "1").SetOnEdit(totalFrameOnEdit);
        schema.Whole("startFrame", "起始帧数", "0");
        worldly.Whole("scaleFrame", "缩放后帧数|小于1不生效", "0");
        schema.Flag("frameChanged", "改过动画帧数", "false");
        new ModSchema(this, $"{Figures},{Particles}").Flag("isBindAction", "绑定动作", "False");
        new ModSchema(this, $"{Figures},特效组,轰炸组,{Particles}").Flag("isFollow", "跟随目标", "False");
        new ModSchema(this, $"{Figures},特效组,轰炸组").Flag("isFollowByFootPoint", "跟随脚底|默认是跟随受击点", "False");
        RegStyle(worldly, "");
    }

    private void RegGroups()
    {
        var group = new ModSchema(this, "特效组");
        // Opens the rows of effectList: what follows up to End describes one EffectGroupFVO, not
        // the group. The last argument names fields of the row, joined by #.
        group.List<EffectGroupFVO>("effectList", "特效列表", "delayFrame#effectId");
        group.Reference("effectId", "特效", nameof(EffectFactory));
        group.Whole("delayFrame", "延迟播放帧数", "0");
        group.Whole("scaleFrame", "缩放后帧数|小于1不生效", "0");
        RegVariation(group);
        RegStyle(group, "|只对Skel特效生效");
        // Must stand before the next lines. delayFrame exists twice, in the row as the wait of one
        // effect and in the group as the wait between rounds, and only End keeps them apart.
        group.End();
        group.Whole("delayFrame", "组间延迟播放帧数|两次循环之间的延迟", "0");
        group.Whole("playTime", "播放次数", "0");
        var bomb = new ModSchema(this, "轰炸组");
        // A bombardment repeats one effect, so there is no list to open, and the style settings
        // below land in its own record, which inherits them from StyledEffectCA.
        bomb.Reference("effectId", "特效", nameof(EffectFactory));
        bomb.Flag("isHorizontal", "以水平半径分布为主", "False");
        bomb.Flag("isOnlyX", "只随机X轴|随机分布在X轴上", "False");
        bomb.Flag("isOnlyY", "只随机Y轴|随机分布在Y轴上", "False");
        bomb.Flag("isOnlyZ", "只随机Z轴|随机分布在Z轴上", "False");
        bomb.Number("radiusVertical", "垂直半径", "0");
        bomb.Number("radiusHorizontal", "水平半径", "0");
        bomb.Whole("intervalFrame", "特效间隔", "1");
        bomb.Whole("playTime", "出现次数", "0");
        bomb.Whole("scaleFrame", "缩放后帧数|小于1不生效", "0");
        RegStyle(bomb, "|只对Skel特效生效");
    }

    // The same settings for a figure's own record, for the rows of groups and for what a bombardment drops.
    private static void RegStyle(ModSchema schema, string tip)
    {
        // The keys below must match the fields of StyledEffectCA, whose Style method reads them in
        // blocks. Each block has a flag, and values behind a flag that is off are not passed on.
        // The tip is added to the flags only.
        const string stretched = "|受到时间缩放影响";
        schema.Flag("isChangeColor", "使用改色" + tip, "False");
        foreach (var channel in new[] { "r", "g", "b", "a" })
            schema.Whole(channel, channel.ToUpperInvariant() + "|0-255", "0");
        schema.Flag("isChangeAlpha", "Alpha缓动" + tip, "False");
        schema.Whole("startFrameAlpha", "开始帧数" + stretched, "0");
        schema.Whole("endFrameAlpha", "结束帧数" + stretched, "0");
        // Written as whole numbers up to 255; Style divides by 255, so 51 reaches the figure as
        // 0.2.
        schema.Whole("startAlpha", "开始Alpha|0-255", "0");
        schema.Whole("endAlpha", "结束Alpha|0-255", "0");
        schema.Flag("isChangeScale", "Scale缓动" + tip, "False");
        schema.Whole("startFrameScale", "开始帧数" + stretched, "0");
        schema.Whole("endFrameScale", "结束帧数" + stretched, "0");
        // Yields startScaleX, endScaleX, startScaleY and endScaleY. All four stay 0 unless filled
        // in, so switching on isChangeScale alone hands the figure a scale of 0.
        foreach (var axis in new[] { "X", "Y" })
        {
            schema.Number("startScale" + axis, $"开始Scale{axis}|和特效缩放叠加", "0");
            schema.Number("endScale" + axis, $"结束Scale{axis}|和特效缩放叠加", "0");
        }
        schema.Flag("isPositionTween", "位置缓动" + tip, "False");
        schema.Whole("startFramePositionTween", "开始帧数" + stretched, "0");
        schema.Whole("endFramePositionTween", "结束帧数" + stretched, "0");
        // Start and range go to SetPositionTween as a pair for each axis, so a range of 0 adds no
        // spread.
        schema.Number("startSpeedX", "起始X轴速度", "0");
        schema.Number("randomSpeedX", "X轴速度范围", "0");
        schema.Number("startSpeedY", "Y轴起始速度", "0");
        schema.Number("randomSpeedY", "Y轴速度范围", "0");
        schema.Flag("isRotationTween", "角度缓动" + tip, "False");
        schema.Whole("startFrameRotationTween", "开始帧数" + stretched, "0");
        schema.Whole("endFrameRotationTween", "结束帧数" + stretched, "0");
        schema.Number("startRotationSpeed", "起始角度", "0");
        schema.Number("randomRotationSpeed", "角度范围", "0");
    }
}
