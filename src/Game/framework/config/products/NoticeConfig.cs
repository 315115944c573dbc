/// <summary>The notices of the notice board.</summary>
public class NoticeConfig(NoticeConfigCA ca) : ConfigBase<NoticeConfigCA>(ca);

/// <summary>The notices of the notice board.</summary>
public class NoticeConfigCA : ConfigCA
{
    public FactoryOrder noticeId = new();
    public List<NoticeFVO> limitActiveList = [];
    public List<NoticeFVO> activeNoticeList = [];
    public List<NoticeFVO> systemNoticeList = [];
    public List<NoticeFVO> announcementNoticeList = [];
    public string version = "";
}

/// <summary>One notice of a list.</summary>
public class NoticeFVO
{
    public FactoryOrder lmtID = new();
    public bool isUpdate;
    public bool isImportance;
}
