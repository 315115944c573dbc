/// <summary>A step of a story.</summary>
public class PlotBaseCA : CABase
{
    /// <summary>The next step begins only when this one has ended.</summary>
    public bool isWaitFinish;

    protected static void Add(PreloadHandler handler, IEnumerable<ParagraphFVO> steps)
    {
        foreach (var step in steps)
            handler.AddId(step.plotID);
    }
}

/// <summary>The place behind the speakers.</summary>
public class PlotChangeBgCA : PlotBaseCA
{
    public string bgResUrl = "";
    public string skelUrl = "";
    public string animName = "";
    public bool isLoop;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        handler.AddRes(bgResUrl);
        handler.AddRes(skelUrl);
    }
}

/// <summary>A portrait that comes in or changes. Places are numbered from the left, 0 to 6.</summary>
public class PlotPortraitCA : PlotBaseCA
{
    public string exchangeEffect = "";
    public double scaleX;
    public double scaleY;
    public double fadeDuration;
    public string fadeEase = "";
    public string colorStr = "";
    public int fromIndex;
    public double fromOffsetX;
    public double fromOffsetY;
    public int toIndex;
    public double toOffsetX;
    public double toOffsetY;
    public double duration;
    public string ease = "";
}

/// <summary>A painted portrait.</summary>
public class PlotChangeRoleImgCA : PlotPortraitCA
{
    public FactoryOrder unitID = new();
    public int portraitIndex;

    /// <summary>From 1; 0 shows no face of its own.</summary>
    public int faceIndex;

    public double faceX;
    public double faceY;
    public List<PlotChangeRoleImgFVO> faces = [];

    public override void GetBattleResPath(PreloadHandler handler)
    {
        handler.AddId(unitID);
        foreach (var face in faces)
            handler.AddRes(face.face);
    }
}

/// <summary>A face of a portrait.</summary>
public class PlotChangeRoleImgFVO
{
    public string face = "";
}

/// <summary>A portrait that moves.</summary>
public class PlotRoleSkeletonCA : PlotPortraitCA
{
    public FactoryOrder unitViewID = new();

    /// <summary>Played first: for some frames, or once when they are 0.</summary>
    public string prepareAniName = "";

    public int prepareAniDuration;
    public string aniName = "";
    public bool isLoop;
    public bool isChangeImmediately;
    public bool alwaysTop;
    public bool onlySetFadeOut;

    public override void GetBattleResPath(PreloadHandler handler) => handler.AddId(unitViewID);
}

/// <summary>A portrait steps back, steps forward or trembles.</summary>
public class PlotImgStatusCA : PlotBaseCA
{
    public bool isSkel;
    public int index;
    public string status = "";
    public double duration;
}

/// <summary>A portrait goes to another place.</summary>
public class PlotImgMoveCA : PlotBaseCA
{
    public bool isSkel;
    public int portraitIndex;
    public int targetPortraitIndex;
    public double offsetX;
    public double offsetY;
    public double duration;
    public string ease = "";
}

/// <summary>A question with up to three answers.</summary>
public class PlotCheckBoxCA : PlotBaseCA
{
    /// <summary>What the answer is remembered by.</summary>
    public string name = "";

    public string text_1 = "";
    public string girlText_1 = "";
    public List<ParagraphFVO> plotList_1 = [];
    public FactoryOrder paragraph_1 = new();
    public string parg_1 = "";
    public string text_2 = "";
    public string girlText_2 = "";
    public List<ParagraphFVO> plotList_2 = [];
    public FactoryOrder paragraph_2 = new();
    public string parg_2 = "";
    public string text_3 = "";
    public string girlText_3 = "";
    public List<ParagraphFVO> plotList_3 = [];
    public FactoryOrder paragraph_3 = new();
    public string parg_3 = "";

    public override void GetBattleResPath(PreloadHandler handler) => Add(handler, [.. plotList_1, .. plotList_2, .. plotList_3]);
}

/// <summary>Goes on somewhere else.</summary>
public class PlotJumpCA : PlotBaseCA
{
    public FactoryOrder insertParagraph = new();
    public string insertLabel = "";
    public int indexInList;
}

/// <summary>Lines that somebody says.</summary>
public class PlotTextCA : PlotBaseCA
{
    public string textType = "";
    public List<PlotTextFVO> contextList = [];
    public string alignment = "";
    public bool isReplaceName;

    /// <summary>What the player's name stands for.</summary>
    public string replaceType = "";

    public FactoryOrder role = new();
    public FactoryOrder roleSkel = new();
    public double offsetX;
    public double offsetY;
    public double scaleX;
    public double scaleY;

    /// <summary>Seconds before the player can go on.</summary>
    public double keepTime;
}

/// <summary>A line, and who says it.</summary>
public class PlotTextFVO
{
    public string speakerName = "";
    public string content = "";

    /// <summary>A record of a face; 0 takes the face away, -1 changes nothing.</summary>
    public int faceID = -1;
}

/// <summary>Steps that belong together.</summary>
public class PlotTreeCA : PlotBaseCA
{
    public List<PlotTreeFVO> plotIdList = [];

    public override void GetBattleResPath(PreloadHandler handler)
    {
        foreach (var step in plotIdList)
            handler.AddId(step.plotID);
    }
}

public class PlotTreeFVO
{
    public FactoryOrder plotID = new();
}

/// <summary>Everything trembles.</summary>
public class PlotShakeCA : PlotBaseCA
{
    public bool isView;
    public double x;
    public double y;
    public int vibrato;
    public double duration;
    public string ease = "";
}

/// <summary>Looks more closely at a place.</summary>
public class PlotFocusCA : PlotBaseCA
{
    public int index;
    public double offsetX;
    public double offsetY;
    public double zoomRate;
    public double duration;
    public string ease = "";
}

public class PlotSoundCA : PlotBaseCA
{
    public FactoryOrder soundId = new();
    public string switchType = "";
    public double minVolume;
    public double fadeInVolume;
    public double duration;
    public double fadeInDuration;

    public override void GetBattleResPath(PreloadHandler handler) => handler.AddId(soundId);
}

/// <summary>A colour or a picture over everything, from one strength to another.</summary>
public class PlotMaskCA : PlotBaseCA
{
    public int r;
    public int g;
    public int b;
    public string resPath = "";
    public double aStart;
    public double aEnd;
    public double duration;
    public string ease = "";

    public override void GetBattleResPath(PreloadHandler handler) => handler.AddRes(resPath);
}

public class PlotChangeFaceCA : PlotBaseCA
{
    public int portraitIndex;
    public int faceIndex;
}

public class PlotChangeSkeletonCA : PlotBaseCA
{
    public int posIndex;
    public FactoryOrder unitViewID = new();
    public string aniName = "";
    public bool isLoop;
    public bool isChangeImmediately;

    public override void GetBattleResPath(PreloadHandler handler) => handler.AddId(unitViewID);
}

/// <summary>Words without a speaker.</summary>
public class PlotSubtitlesCA : PlotBaseCA
{
    public string content = "";
    public double X;
    public double Y;
    public string exchangeEffect = "";
    public double fadeDuration;
}

public class PlotSelectGenderCA : PlotBaseCA
{
    public string unselectedBoyPath = "";
    public string unselectedGirlPath = "";
    public string selectedBoyPath = "";
    public string selectedGirlPath = "";
    public string boyText = "";
    public string girlText = "";

    public override void GetBattleResPath(PreloadHandler handler)
    {
        foreach (var path in new[] { unselectedBoyPath, unselectedGirlPath, selectedBoyPath, selectedGirlPath })
            handler.AddRes(path);
    }
}

public class PlotMaskControllerCA : PlotBaseCA
{
    public bool isOpenMask;
}

public class PlotVideoCA : PlotBaseCA
{
    public string path = "";
    public bool isLoop;
    public bool isSkip;
    public bool isOnlySkipVideo;
    public bool isPauseBGM;
    public bool isContinueBGMAfterPlayOver;

    public override void GetBattleResPath(PreloadHandler handler) => handler.AddRes(path);
}

public class PlotTimeLineCA : PlotBaseCA
{
    public FactoryOrder TimeLine = new();
    public bool isSkip;
    public bool isOnlySkipTimeLine;
}

public class PlotSetUICA : PlotBaseCA
{
    public string path = "";
    public bool isActive;
}

public class PlotSetMaskAndBgCA : PlotBaseCA
{
    public bool isActiveMask;
    public bool isActiveBg;
}

/// <summary>Holds a thing up, with marks where there is something to find.</summary>
public class PlotItemCA : PlotBaseCA
{
    public string itemPath = "";
    public double offsetX;
    public double offsetY;
    public double scaleX;
    public double scaleY;
    public double duration;
    public string ease = "";
    public List<PlotItemFVO> list = [];

    public override void GetBattleResPath(PreloadHandler handler) => handler.AddRes(itemPath);
}

public class PlotItemFVO
{
    public int identifier;
    public double offsetX;
    public double offsetY;
    public string clue = "";
}

public class PlotItemHideCA : PlotBaseCA
{
    public double duration;
    public string ease = "";
}

/// <summary>What an answer's button does besides.</summary>
public class PlotBoxCallBackCA : PlotBaseCA
{
    public string callBackName = "";
    public string prefabName = "";
}

public class PlotWordTipsCA : PlotBaseCA
{
    public FactoryOrder tip01 = new();
    public FactoryOrder tip02 = new();
}

public class PlotAddSpeedReviewCA : PlotBaseCA
{
    public int accelerateSpeed;
    public bool isAddSpeed;
}

/// <summary>The player's own portrait.</summary>
public class PlotMainRoleSkeletonCA : PlotBaseCA
{
    public FactoryOrder BoyID = new();
    public FactoryOrder GirlID = new();
}
