using System.Xml;

/// <summary>The notices that come with the game.</summary>
public class NoticeFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "公告";
    }

    public override void RegMods() => RegMod("公告", typeof(Notice), typeof(NoticeCA));

    /// <summary>The editor's summary of a row that may link to a screen.</summary>
    public static string ShowActiveDetail(XmlElement node) => node["jumpInterfaceId"]?.InnerText is { Length: > 0 } ? "已配置" : "空";

    /// <summary>The editor's summary of a row that refers to a notice.</summary>
    public static string NoticeShowDetail(XmlElement node) =>
        int.TryParse(node["noticeBoardId"]?.InnerText, out var id) ? Partner.Factory<NoticeFactory>().GetCA(id, false)?.idCN ?? "空" : "空";
}
