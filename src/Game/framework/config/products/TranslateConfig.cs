/// <summary>The languages that the game speaks.</summary>
public class TranslateConfig : ConfigBase
{
    public new TranslateConfigCA ca = null!;

    public TranslateConfig(TranslateConfigCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (TranslateConfigCA)base.ca;
    }
}
