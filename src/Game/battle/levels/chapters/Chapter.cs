using System.Text;

/// <summary>A chapter as the world map opens it.</summary>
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

/// <summary>One chapter: its map, its battles and the ways between them.</summary>
public class ChapterCA : CABase
{
    public string resUrl = "";
    public List<ChapterPathFVO> pathList = [];
    public List<ChapterStageFVO> stageInfoList = [];
    public string mainPath = "";
    public string backgroundPath = "";
    public bool saveProgress;
    public int top;
    public int bottom;
    public int left;
    public int right;
}

/// <summary>A way between two battles on a chapter's map.</summary>
public class ChapterPathFVO
{
    public int start;
    public int finish;
    public string path = "";
}

/// <summary>One battle on a chapter's map.</summary>
public class ChapterStageFVO
{
    public int index;
    public FactoryOrder levelId = new();
    public string indexDes = "";
    public string chapterIndexDes = "";
    public bool isSpecialLevel;
}
