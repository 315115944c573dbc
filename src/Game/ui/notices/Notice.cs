/// <summary>A notice that comes with the game.</summary>
public class Notice(NoticeCA ca) : Product(ca)
{
    /// <summary>
    /// Hides the base property to spare callers a cast. The constructor accepts only a NoticeCA, so
    /// the cast fits.
    /// </summary>
    public new NoticeCA ca => (NoticeCA)base.ca;
}

/// <summary>The record of a notice.</summary>
public class NoticeCA : CABase
{
    [Translated("主标题")] public string mainTitle = "请输入";
    [Translated("副标题")] public string subhead = "请输入";
    [Property("开始时间")] public string beginTime = "请输入";
    [Obsolete, Property("结束时间")] public string finishTime = "请输入";

    [Heading("公告正文")]
    [Picture("图片素材", "150|150")] public string resStr = "";

    [Obsolete, Path("图片超链接")] public string picurl = "";
    [Obsolete, Property("跳转界面ID")] public string jumpInterfaceId = "";
    [Obsolete, Text("正文标题")] public string underText = "";

    [Choice("正文对齐", "UpperLeft", "UpperCenter", "UpperRight", "MiddleLeft", "MiddleCenter", "MiddleRight", "LowerLeft", "LowerCenter", "LowerRight")]
    [Obsolete] public string alignmentType = "UpperLeft";

    [RegisteredByScripts] public List<NoticeList> noticeList = [];
    [RegisteredByScripts] public string quality = "";
    /// <summary>
    /// Init derives this from quality; a later change of quality doesn't update it.
    /// </summary>
    [Counted] public int qualityInt;

    public override void Init()
    {
        base.Init();
        // "Purple" gives 3. The match is case-sensitive, and any other text, including an empty
        // one, leaves the number as it was: 0 unless something has set it.
        qualityInt = quality switch { "White" => 1, "Blue" => 2, "Purple" => 3, "Golden" => 4, "Orange" => 5, _ => qualityInt };
    }
}
