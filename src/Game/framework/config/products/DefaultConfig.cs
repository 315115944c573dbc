/// <summary>The default settings of the game.</summary>
public class DefaultConfig(DefaultConfigCA ca) : ConfigBase<DefaultConfigCA>(ca);

/// <summary>The default settings of the game.</summary>
public class DefaultConfigCA : ConfigCA
{
    [Heading("系统设置")]
    [Reference<EffectFactory>("点击特效")] public FactoryOrder clickEffectId = new();

    [Obsolete, Path("主界面默认背景")] public string mainBG = "";

    [Heading("性别选择")]
    [Obsolete, Path("简介视屏")] public string pickGenderIntro = "";

    [Obsolete, Path("海水视屏")] public string pickGenderBG = "";
    [Obsolete, Path("背景skel")] public string pickGenderSkelBG = "";
    [Obsolete, Path("选择skel")] public string pickGenderSkel = "";

    [Heading("引导框框")]
    [Path("圆形引导框")] public string guidanceCirclePath = "";

    [Path("方形引导框")] public string guidanceSquarePath = "";
    [Reference<ItemFactory>("金币道具")] public FactoryOrder goldItemId = new();
    [Reference<ItemFactory>("高级货币道具")] public FactoryOrder premiumItemId = new();
    [Obsolete, Reference<ItemFactory>("体力道具")] public FactoryOrder energyItemId = new();

    [Summary(typeof(ConfigFactory), nameof(ConfigFactory.VelocrestSourceMaterialDetail))]
    [Property("潜能道具")] public List<VelocrestConfigFVO> velocrestSourceMaterialList = [];

    [Heading("游戏设置")]
    [Property("角色等级上限")] public int roleLevelMax = 60;

    [Heading("主线章节")]
    [Property("主线章节", Columns = "chapterId")] public List<ChapterConfigFVO> mainChapter = [];

    [Summary(typeof(ConfigFactory), nameof(ConfigFactory.ScoreRankDetail))]
    [Property("评分评价对照")] public List<RankFVO> scoreRankComparison = [];

    [Heading("支线章节")]
    [Obsolete, Property("支线章节", Columns = "chapterId")] public List<ChapterConfigFVO> collegeChapter = [];

    [Heading("编队")]
    [Obsolete, Property("编队配置", Columns = "defaultSquadName#unlockLevelId")] public List<UISquadFVO> Squad = [];

    [Property("设置音效列表", Columns = "param")] public List<DefaultConfigAudioMixerFVO> soundList = [];
    [Property("设置bgm列表", Columns = "param")] public List<DefaultConfigAudioMixerFVO> bgmList = [];

    [Heading("大世界默认")]
    [Property("相机旋转最小角度")] public double minCameraRot = -30;

    [Property("相机旋转最大角度")] public double maxCameraRot = 200;
    [Property("相机高度")] public double heightCamera = 1;
    [Property("轴距")] public double privtCamera = -2;
    [Property("相机偏移")] public double offsetZCamera = -2;
    [Property("极限高度缩放")] public double heightScale = 0.4;
    [Property("极限宽度缩放")] public double offsetScale = 0.05;
    [Property("相机缩放速度")] public double offsetZSpeed = 1;
    [Property("旋转角速度")] public double rotSpeed = 1;
    [Property("默认相机焦距")] public double FieldOfView = 1;
    [Property("最小相机焦距")] public double MinFieldOfView = 1;
    [Property("最大相机焦距")] public double MaxFieldOfView = 1;
    [Obsolete, Property("白天关灯时间")] public int dayOpenLightTime = 6;
    [Obsolete, Property("夜晚开灯时间")] public int nightOpenLightTime = 18;
    [Obsolete, Property("相机默认纵轴")] public int cam_yaw = -48;
    [Obsolete, Property("相机默认横轴")] public int cam_pitch = -12;
    [Obsolete, Property("相机默认视距")] public int cam_ViewDistance = 3000;
    [Property("相机默认怪的显示距离")] public int cam_ViewMasterDistance = 500;
    [Property("最优跟随车厢")] public int bestTrainCamera;

    [Property("切场景特效时间")]
    [Heading("Q3调试设置")]
    [WithoutField("默认性别|女:0;男:1", "defaultGender", Enum_System.PropertyType.Int)]
    public int changeSceneEffectTime = 30;

    [RegisteredByScripts] public double startAlpha;
    [RegisteredByScripts] public double endAlpha;
    [RegisteredByScripts] public double alphaTime;
}

/// <summary>One chapter of a story.</summary>
public class ChapterConfigFVO
{
    [Reference<ChapterFactory>("关卡id")] public FactoryOrder chapterId = new();
}

/// <summary>One mixer value that a volume setting changes.</summary>
public class DefaultConfigAudioMixerFVO
{
    [Path("Audio Mixer")] public string audioMixerPath = "AudioMixer/MixOut Test01";
    [Property("导出参数")] public string param = "";
}

/// <summary>The lowest score of a rating.</summary>
public class RankFVO
{
    [Property("评分")] public double score;
    [Obsolete, Choice<Enum_Chapter.Enum_Score>("评价")] public string rank = nameof(Enum_Chapter.Enum_Score.S);
}

/// <summary>One team preset.</summary>
public class UISquadFVO
{
    [Obsolete, Translated("默认编队名")] public string defaultSquadName = "";
    [Obsolete, Reference<LevelFactory>("解锁条件")] public FactoryOrder unlockLevelId = new();
}

/// <summary>One material that raises potential.</summary>
public class VelocrestConfigFVO
{
    [Reference<SourceMaterialFactory>("潜能道具id")] public FactoryOrder sourceMaterialId = new();
}
