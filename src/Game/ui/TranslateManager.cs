/// <summary>Knows which resources look different in another language.</summary>
public class TranslateManager : ManagerBase
{
    public string currentLanguage = "zh";

    public bool IsResInLanguagePack(string path) => false;
}
