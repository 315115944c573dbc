/// <summary>Texts with a column for each language; the program itself has none.</summary>
public class LanguageFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "语言";
    }

    public override void RegMods() => RegMod("语言", typeof(Product), typeof(LanguageCA));

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "语言");
        schema.Text("cn", "简体中文", "cn").SetIsDarken(true);
        schema.Text("en", "英语", "en").SetIsDarken(true);
        schema.Text("jp", "日语", "jp").SetIsDarken(true);
    }

    public string GetValue(int id, string currentLanguage) => "";
}
