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

    public override void RegProperties()
    {
        base.RegProperties();
        var both = new ModSchema(this, "");
        both.List<SigninFVO>("SigninAwardList", "签到奖励", summary: ShowActiveDetail);
        both.Reference("itemid", "物品id", "ListFactory").SetPythonName("id");
        both.Picture("sealPic", "印章图案", "150|150");
        both.End();

        var daily = new ModSchema(this, "每日签到");
        daily.Translated("signInTitle", "签到主题", PleaseEnter);
        daily.Whole("year", "年份");
        daily.Whole("month", "月份");

        var active = new ModSchema(this, "活动签到");
        active.Translated("dailysignInTitle", "签到标题", PleaseEnter);
        active.Whole("totalDays", "总天数");
        active.Word("startTime", "开始时间", PleaseEnter);
        active.Word("endTime", "结束时间", PleaseEnter);
        active.Picture("bgPic", "背景图", "150|150");
        active.Flag("isResident", "常驻签到", "true");
    }

    public static string ShowActiveDetail(XmlElement row) => row["itemid"] is { } item ? "itemid" + item.InnerText : PleaseEnter;

    public string NoticeShowDetail(XmlElement row) => row["noticeBoardId"] is { } board ? GetCA(int.Parse(board.InnerText), false)?.idCN ?? "" : "未配置";
}
