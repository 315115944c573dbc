/// <summary>The records of the paragraphs of stories.</summary>
public class ParagraphFactory : FactoryBase
{
    /// <summary>The kind of paragraph whose steps are in the record itself.</summary>
    internal const string Listed = "段落";

    internal override bool IsForBattle => true;

    public override void Init()
    {
        base.Init();
        nameCN = "段落";
        (_memoryPoolCapacityEach, _memoryPoolCapacityTotal) = (10, 10);
    }

    public override void RegMods()
    {
        RegMod(Listed, typeof(Paragraph), typeof(ParagraphCA));
        RegMod("段落脚本", typeof(ParagraphScript), typeof(ParagraphScriptCA));
    }
}
