/// <summary>A notice that comes with the game.</summary>
public class Notice(NoticeCA ca) : Product(ca)
{
    public new NoticeCA ca => (NoticeCA)base.ca;
}

/// <summary>What a notice says and when.</summary>
public class NoticeCA : CABase
{
    public string mainTitle = "";
    public string subhead = "";
    public string beginTime = "";
    public string finishTime = "";
    public List<NoticeList> noticeList = [];
    public string quality = "";
    public int qualityInt;

    public override void Init()
    {
        base.Init();
        qualityInt = quality switch { "White" => 1, "Blue" => 2, "Purple" => 3, "Golden" => 4, "Orange" => 5, _ => qualityInt };
    }
}
