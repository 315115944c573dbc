public partial class PlotFactory
{
    private const string Portraits = "角色,角色动画";
    private const string Curve = "InCubic";

    private static readonly string[] Anchors = Enum.GetNames<TextAnchor>();

    /// <summary>Where a text stands in its box.</summary>
    private enum TextAnchor { UpperLeft, UpperCenter, UpperRight, MiddleLeft, MiddleCenter, MiddleRight, LowerLeft, LowerCenter, LowerRight }

    public override void RegProperties()
    {
        base.RegProperties();
        For(_baseProperty).Flag("isWaitFinish", "等结束往下执行", "True");
        For("声音").Flag("isWaitFinish", "等结束往下执行", "False");
        For("角色,立绘状态,聚焦,震动,声音,全屏遮罩,角色动画,立绘移动,道具展示,关闭道具").Number("duration", "缓动时间", "1");
        For("角色,聚焦,震动,全屏遮罩,角色动画,立绘移动,道具展示,关闭道具").Choice<Ease>("ease", "缓动类型", Curve);
        RegBackground();
        RegPortraits();
        RegTexts();
        RegChoices();
        RegScreen();
        RegFilms();
        RegThings();
    }

    private ModSchema For(string mods) => new(this, mods);

    private void RegBackground()
    {
        var place = For("背景");
        place.Picture("bgResUrl", "背景");
        place.Path("skelUrl", "skel背景");
        place.Word("animName", "默认动画名", "stand");
        place.Flag("isLoop", "skel是否循环", "true");
    }

    private void RegPortraits()
    {
        For(Portraits + ",字幕").Choice<Enum_Plot.Enum_ImgEffect>("exchangeEffect", "替换方法");
        For(Portraits + ",字幕").Number("fadeDuration", "淡入淡出时间", "1");
        var both = For(Portraits);
        both.Number("scaleX", "水平缩放", "1");
        both.Number("scaleY", "垂直缩放", "1");
        both.Choice<Ease>("fadeEase", "淡入淡出缓动类型", Curve);
        both.Word("colorStr", "初始颜色", "#FFFFFF");
        both.Whole("fromIndex", "从哪序号(0~6)", "3");
        Offset(both, "fromOffsetX", "fromOffsetY");
        both.Whole("toIndex", "到哪序号(0~6)", "3");
        Offset(both, "toOffsetX", "toOffsetY");
        both.Flag("onlySetFadeOut", "原地淡出", "False");

        var painted = For("角色");
        painted.Reference("unitID", "角色", "UnitFactory");
        painted.Whole("portraitIndex", "立绘序号", "1");
        painted.Line("表情索引=0 ,代表不使用");
        painted.Whole("faceIndex", "表情索引", "0");
        painted.Number("faceX", "表情X轴", "0");
        painted.Number("faceY", "表情Y轴", "0");
        painted.List<PlotChangeRoleImgFVO>("faces", "表情列表", "face");
        painted.Picture("face", "表情", "100|100");
        painted.End();

        var moving = For("角色动画");
        moving.Reference("unitViewID", "角色视图", "UnitViewFactory");
        moving.Word("prepareAniName", "预备动画");
        moving.Whole("prepareAniDuration", "预备持续帧数|填0表示完整播放1次", "0");
        moving.Flag("alwaysTop", "立绘永远最前", "False");
        For("切换动画").Line("位置索引=>需要调整skel位置");
        For("切换动画").Whole("posIndex", "位置索引", "1");
        For("切换动画").Reference("unitViewID", "角色视图", "UnitViewFactory");
        var animated = For("角色动画,切换动画");
        animated.Word("aniName", "动画");
        animated.Flag("isLoop", "循环播放", "True");
        animated.Flag("isChangeImmediately", "立即修改动画", "False");

        For("立绘状态,立绘移动").Flag("isSkel", "skel立绘", "False");
        var state = For("立绘状态");
        state.Whole("index", "位置(0~6)", "3");
        state.Choice<Enum_Plot.Enum_ImgState>("status", "状态");
        var move = For("立绘移动");
        move.Whole("portraitIndex", "立绘序号", "1");
        move.Whole("targetPortraitIndex", "目标立绘序号", "2");
        Offset(move, "offsetX", "offsetY");
        var face = For("切换表情");
        face.Line("立绘序号=>需要调整表情立绘位置");
        face.Whole("portraitIndex", "立绘序号", "0");
        face.Whole("faceIndex", "表情序号", "0");
        For("主角立绘").Reference("BoyID", "男立绘", "PlotFactory");
        For("主角立绘").Reference("GirlID", "女立绘", "PlotFactory");
    }

    private void RegTexts()
    {
        var text = For("文本剧情");
        text.Choice<Enum_Plot.TextType>("textType", "文本类型");
        text.List<PlotTextFVO>("contextList", "文本列表", "speakerName#content", _ => "无具体描述");
        text.Translated("speakerName", "说话人名字");
        text.TranslatedText("content", "文本");
        text.Whole("faceID", "表情ID", "-1");
        text.End();
        text.Choice("alignment", "对齐方式", Anchors);
        text.Flag("isReplaceName", "开启名字替换", "False");
        text.Word("replaceType", "替换格式", "{playername}");
        text.Reference("role", "角色立绘", "PlotFactory", "角色");
        text.Reference("roleSkel", "角色skel", "PlotFactory", "角色动画");
        Offset(text, "offsetX", "offsetY");
        Scale(text);
        text.Number("keepTime", "强制停留秒数", "0");
        var subtitle = For("字幕");
        subtitle.TranslatedText("content", "文本");
        subtitle.Number("X", "X轴", "0");
        subtitle.Number("Y", "Y轴", "0");
        For("词条提示").Reference("tip01", "提示01", "DataFactory");
        For("词条提示").Reference("tip02", "提示02", "DataFactory");
    }

    private void RegChoices()
    {
        var question = For("复选框");
        question.Word("name", "名称|大地图事件以此为键保存玩家做出的选项，保存到临时旗。用$开头能自动设置到DEZE");
        for (var option = 1; option <= 3; option++)
        {
            question.Line($"选项 0{option}");
            question.Translated($"text_{option}", $"默认文本{option}|根据性别,女生没配置读默认文本");
            question.Translated($"girlText_{option}", $"女生文本{option}");
            question.List<ParagraphFVO>($"plotList_{option}", $"剧情列表{option}", "plotID", ShowPlotDetail);
            question.Reference("plotID", $"剧情{option}", "PlotFactory");
            question.End();
            question.Reference($"paragraph_{option}", $"段落{option}", "ParagraphFactory");
            question.Word($"parg_{option}", $"标签{option}|如果段落是脚本，从这个标签开始执行");
        }
        var jump = For("跳跃命令");
        jump.Reference("insertParagraph", "插入段落|在当前播放位置插入一段内容", "ParagraphFactory");
        jump.Word("insertLabel", "插入标签|如果插入段落是一段脚本，将从这个标签开始执行", "剧本");
        jump.Whole("indexInList", "向后跳转行数", "0");
        var tree = For("剧情树");
        tree.List<PlotTreeFVO>("plotIdList", "剧情链", "plotID", row => row.InnerText);
        tree.Reference("plotID", "剧情", "PlotFactory");
        tree.End();
        var answer = For("复选框按钮回调");
        answer.Word("callBackName", "点击事件方法");
        answer.Word("prefabName", "界面名称");
        var player = For("性别选择");
        player.Path("unselectedBoyPath", "未选择男");
        player.Path("unselectedGirlPath", "未选择女");
        player.Path("selectedBoyPath", "选中男");
        player.Path("selectedGirlPath", "选中女");
        player.Translated("boyText", "男文本");
        player.Translated("girlText", "女文本");
    }

    private void RegScreen()
    {
        var shake = For("震动");
        shake.Flag("isView", "界面震动", "True");
        shake.Number("x", "水平方向", "0");
        shake.Number("y", "垂直方向", "0");
        shake.Whole("vibrato", "振幅", "10");
        var focus = For("聚焦");
        focus.Whole("index", "目标序号(1~5)", "3");
        Offset(focus, "offsetX", "offsetY");
        focus.Number("zoomRate", "缩放倍率", "1");
        var mask = For("全屏遮罩");
        mask.Whole("r", "遮罩颜色R", "0");
        mask.Whole("g", "遮罩颜色G", "0");
        mask.Whole("b", "遮罩颜色B", "0");
        mask.Line("素材图片代替纯色遮罩");
        mask.Path("resPath", "素材路径");
        mask.Number("aStart", "开始透明度", "1");
        mask.Number("aEnd", "结束透明度", "1");
        For("幕布开关").Flag("isOpenMask", "打开幕布", "True");
        For("设置UI").Path("path", "UI 路径");
        For("设置UI").Flag("isActive", "激活UI", "False");
        For("设置遮罩与背景").Flag("isActiveMask", "激活遮罩", "False");
        For("设置遮罩与背景").Flag("isActiveBg", "激活背景", "False");
        For("加速回顾").Whole("accelerateSpeed", "加速度", "1");
        For("加速回顾").Flag("isAddSpeed", "加速", "False");
    }

    private void RegFilms()
    {
        var sound = For("声音");
        sound.Reference("soundId", "ID", "SoundFactory");
        sound.Choice<Enum_Plot.Enum_Sound>("switchType", "切换方式");
        sound.Number("minVolume", "淡出音量", "0");
        sound.Number("fadeInVolume", "淡入音量", "1");
        sound.Number("fadeInDuration", "淡入持续时间", "1");
        var film = For("视屏播放");
        film.Path("path", "视屏地址");
        film.Flag("isLoop", "循环", "True");
        film.Flag("isSkip", "视屏可跳过", "True");
        film.Flag("isOnlySkipVideo", "仅跳过视频|跳过时仅跳过视频", "True");
        film.Flag("isPauseBGM", "暂停BGM", "True");
        film.Flag("isContinueBGMAfterPlayOver", "播放结束之后继续播放BGM|如果后面接剧情可以取消勾选，这样就不会在视频和剧情BGM之间夹杂一秒战斗BGM", "False");
        var scene = For("播放TimeLine");
        scene.Reference("TimeLine", "TimeLine", "TimeLineFactory");
        scene.Flag("isSkip", "可跳过", "True");
        scene.Flag("isOnlySkipTimeLine", "仅跳过TimeLine", "True");
    }

    private void RegThings()
    {
        var thing = For("道具展示");
        thing.Path("itemPath", "道具地址");
        Offset(thing, "offsetX", "offsetY");
        Scale(thing);
        thing.List<PlotItemFVO>("list", "线索列表", "identifier");
        thing.Whole("identifier", "编号", "1");
        thing.Number("offsetX", "X轴偏移", "0");
        thing.Number("offsetY", "Y轴偏移", "0");
        thing.Translated("clue", "线索");
        thing.End();
    }

    private static void Offset(ModSchema schema, string x, string y)
    {
        schema.Number(x, "水平偏移", "0");
        schema.Number(y, "垂直偏移", "0");
    }

    private static void Scale(ModSchema schema)
    {
        schema.Number("scaleX", "水平缩放", "1");
        schema.Number("scaleY", "垂直缩放", "1");
    }
}
