/// <summary>The notices of the notice board.</summary>
public class NoticeConfig(NoticeConfigCA ca) : ConfigBase<NoticeConfigCA>(ca);

/// <summary>The notices of the notice board.</summary>
public class NoticeConfigCA : ConfigCA
{
    [Heading("公告板")]
    [Obsolete, Reference<NoticeFactory>("已通关卡")] public FactoryOrder noticeId = new();

    [Summary(typeof(ConfigFactory), nameof(ConfigFactory.NoticeDetail))]
    [Obsolete, Property("限时活动")] public List<NoticeFVO> limitActiveList = [];

    [Summary(typeof(ConfigFactory), nameof(ConfigFactory.NoticeDetail))]
    [Obsolete, Property("活动公告")] public List<NoticeFVO> activeNoticeList = [];

    [Summary(typeof(ConfigFactory), nameof(ConfigFactory.NoticeDetail))]
    [Obsolete, Property("系统公告")] public List<NoticeFVO> systemNoticeList = [];

    [Summary(typeof(ConfigFactory), nameof(ConfigFactory.NoticeDetail))]
    [Obsolete, Property("开屏公告")] public List<NoticeFVO> announcementNoticeList = [];

    [RegisteredByScripts] public string version = "";
}

/// <summary>One notice of a list.</summary>
public class NoticeFVO
{
    [Obsolete, Reference<NoticeFactory>("公告")] public FactoryOrder lmtID = new();
    [Obsolete, Property("更新")] public bool isUpdate;
    [Obsolete, Property("重要")] public bool isImportance;
}
