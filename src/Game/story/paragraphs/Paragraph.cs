/// <summary>A part of a story that plays on the dialogue screen. Its caller gets the player's answer.</summary>
public class Paragraph(ParagraphCA record) : Product(record)
{
    private static PlotManager Plots => Partner.Manager<PlotManager>();

    public static string UI_DIALOG_PATH = "UI/Dialog/Dialog";

    private Action<object?, object?>? _onEnd;
    private Action<object?, object?, bool>? _onCancel;

    public object? context { get; private set; }

    public override object? OnApply(
        object? context, object? args, Action<object?, object?>? onEnd, Action<object?, object?, bool>? onCancel, Action<object?, Exception>? onError)
    {
        (this.context, _onEnd, _onCancel) = (context, onEnd, onCancel);
        var start = args is null ? $"{{\"id\":{ca.id}}}" : $"{{\"id\":{ca.id}, \"label\":{JsonMapper.ToJson(args.ToString())}}}";
        var before = Plots.currentParagraph;
        // The text is parsed while the screen opens, and may refer to this paragraph as "this".
        Plots.currentParagraph = this;
        try
        {
            Partner.Manager<UIManager>().Open(UI_DIALOG_PATH, start, OnConfirmShell, OnCancelShell);
        }
        catch (Exception failure)
        {
            Plots.currentParagraph = before;
            if (onError is null)
                throw;
            onError(this, failure);
        }
        return Plots.lastSelectionIndex;
    }

    public void OnConfirmShell()
    {
        if (_onEnd is null)
            return;
        // Events on the map may depend on the player's answers.
        if (context is MapSessionManager session)
            foreach (var name in Plots.selectionDictionary.Keys)
                session.sessionFlagObj[name] = Plots.selectionDictionary[name];
        _onEnd(this, Plots.lastSelectionIndex);
    }

    public void OnCancelShell()
    {
        if (_onCancel is not null)
            _onCancel(this, Plots.lastSelectionIndex, false);
        else
            _onEnd?.Invoke(this, Plots.lastSelectionIndex);
    }

    public override void RecyclePrivate()
    {
        (_onEnd, _onCancel, context) = (null, null, null);
        base.RecyclePrivate();
    }
}

/// <summary>A paragraph whose steps are in a text file.</summary>
public class ParagraphScript(ParagraphScriptCA record) : Paragraph(record);

/// <summary>The record of a part of a story: its steps, and how it is shown.</summary>
[Unexported]
public class ParagraphCA : CABase
{
    [Translated("大纲")] public string outline = "";
    [Property("禁止跳过剧情")] public bool isBanSkip;
    [Obsolete, Property("返回上个界面")] public bool isGoBack = true;
    [Obsolete, Property("上传服务器")] public bool isUploadingServe;
    [Reference<ParagraphFactory>("下个段落")] public FactoryOrder nextParagraph = new();
    [Obsolete, Property("隐藏场景相机")] public bool hideEnvCamera = true;

    [Summary(typeof(PlotFactory), nameof(PlotFactory.ShowPlotDetail))]
    [References<PlotFactory>("剧情列表男", "剧情", For = ParagraphFactory.Listed, Columns = "plotID")] public List<ParagraphFVO> plotList = [];

    /// <summary>The steps for a female player character.</summary>
    [Summary(typeof(PlotFactory), nameof(PlotFactory.ShowPlotDetail))]
    [References<PlotFactory>("剧情列表女", "剧情", For = ParagraphFactory.Listed, Columns = "plotID")] public List<ParagraphFVO> plotListGril = [];
}

/// <summary>The record of a paragraph whose steps are in a text file.</summary>
[Unexported]
public class ParagraphScriptCA : ParagraphCA
{
    [Path("脚本路径")] public string path = "";

    /// <summary>The label of the section to play.</summary>
    [Property("匹配")] public string pattern = "剧本";

    [Path("脚本路径(女)")] public string girlPath = "";
    [Property("匹配(女)")] public string girlPattern = "";
}

/// <summary>A step of a paragraph.</summary>
public class ParagraphFVO
{
    [ByFactory] public FactoryOrder plotID = new();
}
