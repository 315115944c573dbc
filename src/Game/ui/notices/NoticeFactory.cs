using System.Xml;

/// <summary>The notices that come with the game.</summary>
public class NoticeFactory : FactoryBase
{
    private static readonly string[] Anchors =
        ["UpperLeft", "UpperCenter", "UpperRight", "MiddleLeft", "MiddleCenter", "MiddleRight", "LowerLeft", "LowerCenter", "LowerRight"];

    public override void Init()
    {
        base.Init();
        nameCN = "公告";
    }

    public override void RegMods() => RegMod("公告", typeof(Notice), typeof(NoticeCA));

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.Line("公告正文");
        schema.Picture("resStr", "图片素材", "150|150");
        schema.Path("picurl", "图片超链接");
        schema.Word("jumpInterfaceId", "跳转界面ID");
        schema.Text("underText", "正文标题");
        schema.Choice("alignmentType", "正文对齐", Anchors);
    }

    /// <summary>What the editor shows of a row that may lead to a screen.</summary>
    public static string ShowActiveDetail(XmlElement node) => node["jumpInterfaceId"]?.InnerText is { Length: > 0 } ? "已配置" : "空";

    /// <summary>What the editor shows of a row that names a notice.</summary>
    public static string NoticeShowDetail(XmlElement node) =>
        int.TryParse(node["noticeBoardId"]?.InnerText, out var id) ? Partner.Factory<NoticeFactory>().GetCA(id, false)?.idCN ?? "空" : "空";
}
