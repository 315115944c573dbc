/// <summary>The lists of localised resources, one for each language.</summary>
public class TranslateFactory : FactoryBase
{
    private const string Pack = "语言资源表";

    public override void Init()
    {
        base.Init();
        nameCN = "多语言";
    }

    public override void RegMods() => RegMod(Pack, typeof(TranslateResList), typeof(TranslateResListCA));
}
