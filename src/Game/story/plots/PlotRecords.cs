/// <summary>A step of a story.</summary>
public class PlotBaseCA : CABase
{
    /// <summary>The next step starts only when this one has ended.</summary>
    [Property("等结束往下执行", For = PlotFactory.Sound)] public bool isWaitFinish;
}

/// <summary>A step that the next one waits for, unless its record says otherwise.</summary>
public class PlotAwaitedCA : PlotBaseCA;

/// <summary>The background behind the speakers.</summary>
public class PlotChangeBgCA : PlotBaseCA
{
    [Picture("背景")] public string bgResUrl = "";
    [Path("skel背景")] public string skelUrl = "";
    [Property("默认动画名")] public string animName = "stand";
    [Property("skel是否循环")] public bool isLoop = true;
}

/// <summary>A portrait that appears or changes. Positions are numbered from the left, 0 to 6.</summary>
public class PlotPortraitCA : PlotAwaitedCA
{
    [Property("缓动时间")] public double duration = 1;
    [Choice<Ease>("缓动类型")] public string ease = nameof(Ease.InCubic);
    [Choice<Enum_Plot.Enum_ImgEffect>("替换方法")] public string exchangeEffect = nameof(Enum_Plot.Enum_ImgEffect.Fadein);
    [Property("淡入淡出时间")] public double fadeDuration = 1;
    [Property("水平缩放")] public double scaleX = 1;
    [Property("垂直缩放")] public double scaleY = 1;
    [Choice<Ease>("淡入淡出缓动类型")] public string fadeEase = nameof(Ease.InCubic);
    [Property("初始颜色")] public string colorStr = "#FFFFFF";
    [Property("从哪序号(0~6)")] public int fromIndex = 3;
    [Property("水平偏移")] public double fromOffsetX;
    [Property("垂直偏移")] public double fromOffsetY;
    [Property("到哪序号(0~6)")] public int toIndex = 3;
    [Property("水平偏移")] public double toOffsetX;
    [Property("垂直偏移")] public double toOffsetY;
}

/// <summary>A painted portrait.</summary>
public class PlotChangeRoleImgCA : PlotPortraitCA
{
    [WithoutField("原地淡出", "onlySetFadeOut", Enum_System.PropertyType.Bool)]
    [Reference<UnitFactory>("角色")] public FactoryOrder unitID = new();

    [Property("立绘序号")] public int portraitIndex = 1;

    /// <summary>From 1; 0 shows no face of its own.</summary>
    [Heading("表情索引=0 ,代表不使用")]
    [Property("表情索引")] public int faceIndex;

    [Property("表情X轴")] public double faceX;
    [Property("表情Y轴")] public double faceY;
    [Property("表情列表", Columns = "face")] public List<PlotChangeRoleImgFVO> faces = [];
}

/// <summary>A face of a portrait.</summary>
public class PlotChangeRoleImgFVO
{
    [Picture("表情", "100|100")] public string face = "";
}

/// <summary>An animated portrait.</summary>
public class PlotRoleSkeletonCA : PlotPortraitCA
{
    [Property("原地淡出")] public bool onlySetFadeOut;
    [Reference<UnitViewFactory>("角色视图")] public FactoryOrder unitViewID = new();

    /// <summary>Played before the main animation, for the given number of frames, or once if that is 0.</summary>
    [Property("预备动画")] public string prepareAniName = "";

    [Property("预备持续帧数|填0表示完整播放1次")] public int prepareAniDuration;
    [Property("立绘永远最前")] public bool alwaysTop;
    [Property("动画")] public string aniName = "";
    [Property("循环播放")] public bool isLoop = true;
    [Property("立即修改动画")] public bool isChangeImmediately;
}

/// <summary>Darkens, brightens or shakes a portrait.</summary>
public class PlotImgStatusCA : PlotAwaitedCA
{
    [Property("缓动时间")] public double duration = 1;
    [Obsolete, Property("skel立绘")] public bool isSkel;
    [Property("位置(0~6)")] public int index = 3;
    [Choice<Enum_Plot.Enum_ImgState>("状态")] public string status = nameof(Enum_Plot.Enum_ImgState.Darken);
}

/// <summary>Moves a portrait to another position.</summary>
public class PlotImgMoveCA : PlotAwaitedCA
{
    [Property("缓动时间")] public double duration = 1;
    [Choice<Ease>("缓动类型")] public string ease = nameof(Ease.InCubic);
    [Obsolete, Property("skel立绘")] public bool isSkel;
    [Property("立绘序号")] public int portraitIndex = 1;
    [Property("目标立绘序号")] public int targetPortraitIndex = 2;
    [Property("水平偏移")] public double offsetX;
    [Property("垂直偏移")] public double offsetY;
}

/// <summary>A question with up to three answers.</summary>
public class PlotCheckBoxCA : PlotAwaitedCA
{
    /// <summary>The key under which the answer is stored.</summary>
    [Property("名称|大地图事件以此为键保存玩家做出的选项，保存到临时旗。用$开头能自动设置到DEZE")] public string name = "";

    [Heading("选项 01")]
    [Translated("默认文本1|根据性别,女生没配置读默认文本")] public string text_1 = "";

    [Translated("女生文本1")] public string girlText_1 = "";

    [Summary(typeof(PlotFactory), nameof(PlotFactory.ShowPlotDetail))]
    [References<PlotFactory>("剧情列表1", "剧情1", Columns = "plotID")] public List<ParagraphFVO> plotList_1 = [];

    [Reference<ParagraphFactory>("段落1")] public FactoryOrder paragraph_1 = new();
    [Property("标签1|如果段落是脚本，从这个标签开始执行")] public string parg_1 = "";

    [Heading("选项 02")]
    [Translated("默认文本2|根据性别,女生没配置读默认文本")] public string text_2 = "";

    [Translated("女生文本2")] public string girlText_2 = "";

    [Summary(typeof(PlotFactory), nameof(PlotFactory.ShowPlotDetail))]
    [References<PlotFactory>("剧情列表2", "剧情2", Columns = "plotID")] public List<ParagraphFVO> plotList_2 = [];

    [Reference<ParagraphFactory>("段落2")] public FactoryOrder paragraph_2 = new();
    [Property("标签2|如果段落是脚本，从这个标签开始执行")] public string parg_2 = "";

    [Heading("选项 03")]
    [Translated("默认文本3|根据性别,女生没配置读默认文本")] public string text_3 = "";

    [Translated("女生文本3")] public string girlText_3 = "";

    [Summary(typeof(PlotFactory), nameof(PlotFactory.ShowPlotDetail))]
    [References<PlotFactory>("剧情列表3", "剧情3", Columns = "plotID")] public List<ParagraphFVO> plotList_3 = [];

    [Reference<ParagraphFactory>("段落3")] public FactoryOrder paragraph_3 = new();
    [Property("标签3|如果段落是脚本，从这个标签开始执行")] public string parg_3 = "";
}

/// <summary>Jumps to another step, or inserts a paragraph.</summary>
public class PlotJumpCA : PlotBaseCA
{
    [Reference<ParagraphFactory>("插入段落|在当前播放位置插入一段内容")] public FactoryOrder insertParagraph = new();
    [Property("插入标签|如果插入段落是一段脚本，将从这个标签开始执行")] public string insertLabel = "剧本";
    [Property("向后跳转行数")] public int indexInList;
}

/// <summary>Lines of one or more speakers.</summary>
public class PlotTextCA : PlotAwaitedCA
{
    [Choice<Enum_Plot.TextType>("文本类型")] public string textType = nameof(Enum_Plot.TextType.GeneralText);

    [Summary(typeof(PlotFactory), nameof(PlotFactory.ShowTextDetail))]
    [Property("文本列表", Columns = "speakerName#content")] public List<PlotTextFVO> contextList = [];

    [Choice("对齐方式", "UpperLeft", "UpperCenter", "UpperRight", "MiddleLeft", "MiddleCenter", "MiddleRight", "LowerLeft", "LowerCenter", "LowerRight")]
    public string alignment = "UpperLeft";

    [Property("开启名字替换")] public bool isReplaceName;

    /// <summary>The placeholder for the player's name.</summary>
    [Property("替换格式")] public string replaceType = "{playername}";

    [Reference<PlotFactory>("角色立绘", "角色")] public FactoryOrder role = new();
    [Reference<PlotFactory>("角色skel", "角色动画")] public FactoryOrder roleSkel = new();
    [Property("水平偏移")] public double offsetX;
    [Property("垂直偏移")] public double offsetY;
    [Property("水平缩放")] public double scaleX = 1;
    [Property("垂直缩放")] public double scaleY = 1;

    /// <summary>Seconds before the player can continue.</summary>
    [Property("强制停留秒数")] public double keepTime;
}

/// <summary>A line and its speaker.</summary>
public class PlotTextFVO
{
    [Translated("说话人名字")] public string speakerName = "";
    [TranslatedText("文本")] public string content = "";

    /// <summary>The id of a face's record; 0 removes the face, -1 keeps the present one.</summary>
    [Property("表情ID")] public int faceID = -1;
}

/// <summary>A group of steps.</summary>
public class PlotTreeCA : PlotAwaitedCA
{
    [Summary(typeof(PlotFactory), nameof(PlotFactory.ShowTreeDetail))]
    [Property("剧情链", Columns = "plotID")] public List<PlotTreeFVO> plotIdList = [];
}

public class PlotTreeFVO
{
    [Reference<PlotFactory>("剧情")] public FactoryOrder plotID = new();
}

/// <summary>Shakes the stage or the camera.</summary>
public class PlotShakeCA : PlotAwaitedCA
{
    [Property("缓动时间")] public double duration = 1;
    [Choice<Ease>("缓动类型")] public string ease = nameof(Ease.InCubic);
    [Property("界面震动")] public bool isView = true;
    [Property("水平方向")] public double x;
    [Property("垂直方向")] public double y;
    [Property("振幅")] public int vibrato = 10;
}

/// <summary>Zooms in on a position.</summary>
public class PlotFocusCA : PlotAwaitedCA
{
    [Property("缓动时间")] public double duration = 1;
    [Choice<Ease>("缓动类型")] public string ease = nameof(Ease.InCubic);
    [Property("目标序号(1~5)")] public int index = 3;
    [Property("水平偏移")] public double offsetX;
    [Property("垂直偏移")] public double offsetY;
    [Property("缩放倍率")] public double zoomRate = 1;
}

public class PlotSoundCA : PlotBaseCA
{
    [Property("缓动时间")] public double duration = 1;
    [Reference<SoundFactory>("ID")] public FactoryOrder soundId = new();
    [Choice<Enum_Plot.Enum_Sound>("切换方式")] public string switchType = nameof(Enum_Plot.Enum_Sound.Direct);
    [Property("淡出音量")] public double minVolume;
    [Property("淡入音量")] public double fadeInVolume = 1;
    [Property("淡入持续时间")] public double fadeInDuration = 1;
}

/// <summary>Covers everything with a colour or an image, whose alpha changes over time.</summary>
public class PlotMaskCA : PlotAwaitedCA
{
    [Property("缓动时间")] public double duration = 1;
    [Choice<Ease>("缓动类型")] public string ease = nameof(Ease.InCubic);
    [Property("遮罩颜色R")] public int r;
    [Property("遮罩颜色G")] public int g;
    [Property("遮罩颜色B")] public int b;

    [Heading("素材图片代替纯色遮罩")]
    [Path("素材路径")] public string resPath = "";

    [Property("开始透明度")] public double aStart = 1;
    [Property("结束透明度")] public double aEnd = 1;
}

public class PlotChangeFaceCA : PlotBaseCA
{
    [Heading("立绘序号=>需要调整表情立绘位置")]
    [Property("立绘序号")] public int portraitIndex;

    [Property("表情序号")] public int faceIndex;
}

public class PlotChangeSkeletonCA : PlotBaseCA
{
    [Heading("位置索引=>需要调整skel位置")]
    [Property("位置索引")] public int posIndex = 1;

    [Reference<UnitViewFactory>("角色视图")] public FactoryOrder unitViewID = new();
    [Property("动画")] public string aniName = "";
    [Property("循环播放")] public bool isLoop = true;
    [Property("立即修改动画")] public bool isChangeImmediately;
}

/// <summary>A subtitle, without a speaker.</summary>
public class PlotSubtitlesCA : PlotAwaitedCA
{
    [Choice<Enum_Plot.Enum_ImgEffect>("替换方法")] public string exchangeEffect = nameof(Enum_Plot.Enum_ImgEffect.Fadein);
    [Property("淡入淡出时间")] public double fadeDuration = 1;
    [TranslatedText("文本")] public string content = "";
    [Property("X轴")] public double X;
    [Property("Y轴")] public double Y;
}

public class PlotSelectGenderCA : PlotAwaitedCA
{
    [Path("未选择男")] public string unselectedBoyPath = "";
    [Path("未选择女")] public string unselectedGirlPath = "";
    [Path("选中男")] public string selectedBoyPath = "";
    [Path("选中女")] public string selectedGirlPath = "";
    [Translated("男文本")] public string boyText = "";
    [Translated("女文本")] public string girlText = "";
}

public class PlotMaskControllerCA : PlotBaseCA
{
    [Property("打开幕布")] public bool isOpenMask = true;
}

public class PlotVideoCA : PlotAwaitedCA
{
    [Path("视屏地址")] public string path = "";
    [Property("循环")] public bool isLoop = true;
    [Property("视屏可跳过")] public bool isSkip = true;
    [Property("仅跳过视频|跳过时仅跳过视频")] public bool isOnlySkipVideo = true;
    [Property("暂停BGM")] public bool isPauseBGM = true;
    [Property("播放结束之后继续播放BGM|如果后面接剧情可以取消勾选，这样就不会在视频和剧情BGM之间夹杂一秒战斗BGM")] public bool isContinueBGMAfterPlayOver;
}

public class PlotTimeLineCA : PlotAwaitedCA
{
    [Reference("TimeLine", "TimeLineFactory")] public FactoryOrder TimeLine = new();
    [Property("可跳过")] public bool isSkip = true;
    [Property("仅跳过TimeLine")] public bool isOnlySkipTimeLine = true;
}

public class PlotSetUICA : PlotAwaitedCA
{
    [Path("UI 路径")] public string path = "";
    [Property("激活UI")] public bool isActive;
}

public class PlotSetMaskAndBgCA : PlotBaseCA
{
    [Property("激活遮罩")] public bool isActiveMask;
    [Property("激活背景")] public bool isActiveBg;
}

/// <summary>Shows an item, with markers where it has clues.</summary>
public class PlotItemCA : PlotAwaitedCA
{
    [Property("缓动时间")] public double duration = 1;
    [Choice<Ease>("缓动类型")] public string ease = nameof(Ease.InCubic);
    [Path("道具地址")] public string itemPath = "";
    [Property("水平偏移")] public double offsetX;
    [Property("垂直偏移")] public double offsetY;
    [Property("水平缩放")] public double scaleX = 1;
    [Property("垂直缩放")] public double scaleY = 1;
    [Property("线索列表", Columns = "identifier")] public List<PlotItemFVO> list = [];
}

public class PlotItemFVO
{
    [Property("编号")] public int identifier = 1;
    [Property("X轴偏移")] public double offsetX;
    [Property("Y轴偏移")] public double offsetY;
    [Translated("线索")] public string clue = "";
}

public class PlotItemHideCA : PlotAwaitedCA
{
    [Property("缓动时间")] public double duration = 1;
    [Choice<Ease>("缓动类型")] public string ease = nameof(Ease.InCubic);
}

/// <summary>An additional callback for the button of an answer.</summary>
public class PlotBoxCallBackCA : PlotAwaitedCA
{
    [Property("点击事件方法")] public string callBackName = "";
    [Property("界面名称")] public string prefabName = "";
}

public class PlotWordTipsCA : PlotAwaitedCA
{
    [Reference("提示01", "DataFactory")] public FactoryOrder tip01 = new();
    [Reference("提示02", "DataFactory")] public FactoryOrder tip02 = new();
}

public class PlotAddSpeedReviewCA : PlotBaseCA
{
    [Property("加速度")] public int accelerateSpeed = 1;
    [Property("加速")] public bool isAddSpeed;
}

/// <summary>The player's own portrait.</summary>
public class PlotMainRoleSkeletonCA : PlotAwaitedCA
{
    [Reference<PlotFactory>("男立绘")] public FactoryOrder BoyID = new();
    [Reference<PlotFactory>("女立绘")] public FactoryOrder GirlID = new();
}
