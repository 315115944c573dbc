using System.Xml;

/// <summary>The records of gifts for each day.</summary>
public class SigninFactory : FactoryBase
{
    private const string PleaseEnter = "请输入";

    public override void Init()
    {
        base.Init();
        nameCN = "签到";
    }

    public override void RegMods()
    {
        RegMod("每日签到", typeof(DailySignin), typeof(DailySigninCA));
        RegMod("活动签到", typeof(ActiveSignin), typeof(ActiveSigninCA));
    }

    public static string ShowActiveDetail(XmlElement row) => row["itemid"] is { } item ? "itemid" + item.InnerText : PleaseEnter;

    public string NoticeShowDetail(XmlElement row) => row["noticeBoardId"] is { } board ? GetCA(int.Parse(board.InnerText), false)?.idCN ?? "" : "未配置";
}
