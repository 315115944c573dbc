/// <summary>Texts that are replaced in the data.</summary>
public class TextReplaceConfig : ConfigBase
{
    public new TextReplaceConfigCA ca = null!;

    public TextReplaceConfig(TextReplaceConfigCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (TextReplaceConfigCA)base.ca;
    }
}
