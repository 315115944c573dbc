using System.Text;

/// <summary>A chapter, which the world map opens.</summary>
public class Chapter(ChapterCA ca) : Product(ca)
{
    public const string UI_PATH = "UI/InsZone/InsZone";

    public Action<object?, object?>? onEnd;
    public Action<object?, object?, bool>? onCancel;
    public object? context;

    public new ChapterCA ca => (ChapterCA)base.ca;

    /// <summary>Opens the chapter's map.</summary>
    public override object? OnApply(object? context, object? args, Action<object?, object?>? onEnd, Action<object?, object?, bool>? onCancel, Action<object?, Exception>? onError)
    {
        this.onEnd = onEnd;
        this.onCancel = onCancel;
        this.context = context;
        var text = new StringBuilder("{");
        StringTool.AppendJsonKV(text, "chapterId", ca.id, args is not null);
        if (args is not null)
            StringTool.AppendJsonKV(text.Append(' '), "startNew", args.ToString(), false);
        Level.OpenPanel(this, UI_PATH, text.Append('}').ToString(), onError);
        return null;
    }
}

/// <summary>The record of a chapter: its map, its battles and the paths between them.</summary>
public class ChapterCA : CABase
{
    [Heading("--------资源路径--------", For = "*")]
    [Property("章节地址", For = ChapterFactory.Basic)] public string resUrl = "";

    [Heading("--------------------")]
    [Obsolete, Property("保存进度")] public bool saveProgress;

    [Summary(typeof(ChapterFactory), nameof(ChapterFactory.PathDetail))]
    [Property("路径列表")] public List<ChapterPathFVO> pathList = [];

    [ListWithoutField("高难关卡Id列表", "levelChainList", typeof(LevelChainFVO), "levelChainId")]
    [Obsolete, Path("章节示意图")] public string mainPath = "";

    [Obsolete, Path("章节背景图")] public string backgroundPath = "";

    [Heading("下面不要修改！！！")]
    [Property("关卡信息", Columns = "index#levelId")]
    [ListWithoutField("支线显示管理", "subLevelList", typeof(SubLevelFVO), "mainLevelId#nodeName")]
    public List<ChapterStageFVO> stageInfoList = [];

    /// <summary>The map's bounds, which the school's chapters lack.</summary>
    [Heading("地图边界", For = "*")]
    [Obsolete, Property("顶", For = ChapterFactory.Basic, Otherwise = 2000)] public int top;

    [Obsolete, Property("底", For = ChapterFactory.Basic)] public int bottom;
    [Obsolete, Property("左", For = ChapterFactory.Basic, Otherwise = -2000)] public int left;
    [Obsolete, Property("右", For = ChapterFactory.Basic, Otherwise = 2000)] public int right;
}

/// <summary>A path between two battles on a chapter's map.</summary>
public class ChapterPathFVO
{
    [Property("路径起点序号")] public int start;
    [Property("路径终点序号")] public int finish;
    [Obsolete, Property("路径", IsDarken = true)] public string path = "";
}

/// <summary>One battle on a chapter's map.</summary>
public class ChapterStageFVO
{
    [Property("关卡序号")] public int index;
    [Reference<LevelFactory>("关卡id")] public FactoryOrder levelId = new();
    [Translated("关卡序号描述")] public string indexDes = "";
    [Translated("章节序号描述")] public string chapterIndexDes = "";
    [Obsolete, Property("特殊关卡")] public bool isSpecialLevel;
}
