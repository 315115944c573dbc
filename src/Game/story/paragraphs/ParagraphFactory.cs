/// <summary>The records of the paragraphs of stories.</summary>
public class ParagraphFactory : FactoryBase
{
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

        var listed = new ModSchema(this, "段落", isExported: false);
        foreach (var (key, label) in new[] { ("plotList", "剧情列表男"), ("plotListGril", "剧情列表女") })
        {
            listed.List<ParagraphFVO>(key, label, "plotID", PlotFactory.ShowPlotDetail);
            listed.Reference("plotID", "剧情", "PlotFactory");
            listed.End();
        }
    }
}
