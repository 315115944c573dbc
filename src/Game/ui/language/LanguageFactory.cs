/// <summary>Texts with a column for each language. The game doesn't use this.</summary>
public class LanguageFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "语言";
    }

    public override void RegMods() => RegMod("语言", typeof(Product), typeof(LanguageCA));

    public string GetValue(int id, string currentLanguage) => "";
}
