/// <summary>A piece of a story: its steps, and how it is shown.</summary>
public class ParagraphCA : CABase
{
    public string outline = "";
    public bool isBanSkip;
    public bool isGoBack;
    public bool isUploadingServe;
    public FactoryOrder nextParagraph = new();
    public List<ParagraphFVO> plotList = [];

    /// <summary>The steps when the player is a woman.</summary>
    public List<ParagraphFVO> plotListGril = [];

    public bool hideEnvCamera;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        handler.AddId(nextParagraph);
        foreach (var step in plotList)
            handler.AddId(step.plotID);
    }
}

/// <summary>A piece of a story that stands in a text of its own.</summary>
public class ParagraphScriptCA : ParagraphCA
{
    public string path = "";

    /// <summary>The part of the text to play.</summary>
    public string pattern = "";

    public string girlPath = "";
    public string girlPattern = "";

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddRes(path);
    }
}

/// <summary>A step of a paragraph.</summary>
public class ParagraphFVO
{
    public FactoryOrder plotID = new();
}
