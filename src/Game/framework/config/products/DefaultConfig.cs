/// <summary>The default settings of the game.</summary>
public class DefaultConfig(DefaultConfigCA ca) : ConfigBase<DefaultConfigCA>(ca);

/// <summary>The default settings of the game.</summary>
public class DefaultConfigCA : ConfigCA
{
    public FactoryOrder clickEffectId = new();
    public string mainBG = "";
    public string pickGenderIntro = "";
    public string pickGenderBG = "";
    public string pickGenderSkelBG = "";
    public string pickGenderSkel = "";
    public string guidanceCirclePath = "";
    public string guidanceSquarePath = "";
    public FactoryOrder goldItemId = new();
    public FactoryOrder premiumItemId = new();
    public FactoryOrder energyItemId = new();
    public List<VelocrestConfigFVO> velocrestSourceMaterialList = [];
    public int roleLevelMax;
    public List<ChapterConfigFVO> mainChapter = [];
    public List<RankFVO> scoreRankComparison = [];
    public List<ChapterConfigFVO> collegeChapter = [];
    public List<UISquadFVO> Squad = [];
    public List<DefaultConfigAudioMixerFVO> soundList = [];
    public List<DefaultConfigAudioMixerFVO> bgmList = [];
    public double minCameraRot;
    public double maxCameraRot;
    public double heightCamera;
    public double privtCamera;
    public double offsetZCamera;
    public double heightScale;
    public double offsetScale;
    public double offsetZSpeed;
    public double rotSpeed;
    public double FieldOfView;
    public double MinFieldOfView;
    public double MaxFieldOfView;
    public int dayOpenLightTime;
    public int nightOpenLightTime;
    public int cam_yaw;
    public int cam_pitch;
    public int cam_ViewDistance;
    public int cam_ViewMasterDistance;
    public int bestTrainCamera;
    public int changeSceneEffectTime;
    public double startAlpha;
    public double endAlpha;
    public double alphaTime;
}

/// <summary>One chapter of a story.</summary>
public class ChapterConfigFVO
{
    public FactoryOrder chapterId = new();
}

/// <summary>One mixer value that a volume setting changes.</summary>
public class DefaultConfigAudioMixerFVO
{
    public string audioMixerPath = "";
    public string param = "";
}

/// <summary>The lowest score of a rating.</summary>
public class RankFVO
{
    public double score;
    public string rank = "";
}

/// <summary>One team preset.</summary>
public class UISquadFVO
{
    public string defaultSquadName = "";
    public FactoryOrder unlockLevelId = new();
}

/// <summary>One material that raises potential.</summary>
public class VelocrestConfigFVO
{
    public FactoryOrder sourceMaterialId = new();
}
