/// <summary>The records of the paragraphs of stories.</summary>
public class ParagraphFactory : FactoryBase
{
    private const string _commonMods = "段落,段落脚本";

    public override void Init()
    {
        base.Init();
        nameCN = "段落";
        (_memoryPoolCapacityEach, _memoryPoolCapacityTotal) = (10, 10);
    }

    public override void RegMods()
    {
        RegMod("段落", typeof(Paragraph), typeof(ParagraphCA));
        RegMod("段落脚本", typeof(ParagraphScript), typeof(ParagraphScriptCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var both = new ModSchema(this, _commonMods, isExported: false);
        both.Translated("outline", "大纲");
        both.Flag("isBanSkip", "禁止跳过剧情", "False");
        both.Flag("isGoBack", "返回上个界面", "True");
        both.Flag("isUploadingServe", "上传服务器", "False");
        both.Reference("nextParagraph", "下个段落", "ParagraphFactory");
        both.Flag("hideEnvCamera", "隐藏场景相机", "True");

        var listed = new ModSchema(this, "段落", isExported: false);
        foreach (var (key, label) in new[] { ("plotList", "剧情列表男"), ("plotListGril", "剧情列表女") })
        {
            listed.List<ParagraphFVO>(key, label, "plotID", PlotFactory.ShowPlotDetail);
            listed.Reference("plotID", "剧情", "PlotFactory");
            listed.End();
        }

        var written = new ModSchema(this, "段落脚本", isExported: false);
        written.Path("path", "脚本路径");
        written.Word("pattern", "匹配", "剧本");
        written.Path("girlPath", "脚本路径(女)");
        written.Word("girlPattern", "匹配(女)");
    }
}
