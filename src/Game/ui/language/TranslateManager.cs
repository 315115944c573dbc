/// <summary>Knows which resources are localised for the player's language.</summary>
public class TranslateManager : ManagerBase
{
    private string _currentLanguage = "";
    private TranslateResList? _translateResList;

    /// <summary>The subfolder for the language in the folder of localised resources.</summary>
    public string languagePackDir => _currentLanguage;

    public override void Clear()
    {
        SetLanguage(null, "");
        base.Clear();
    }

    public void SetLanguage(TranslateResList? translateResList, string languageType)
    {
        _currentLanguage = languageType;
        _translateResList?.Recycle();
        _translateResList = translateResList;
    }

    public bool IsResInLanguagePack(string path) => _translateResList?.IsResInList(path) == true;

    /// <summary>Loads the list that the settings assign to the current language; most languages have none.</summary>
    public void LoadTranslateList()
    {
        var language = GameSetting.Instance.defaultLanguage;
        var id = DataManager.Current.translateConfig?.FindTranslateResListIdByLanguage(language) ?? -1;
        SetLanguage(id > 0 ? Partner.Factory<TranslateFactory>().Produce(id) as TranslateResList : null, language);
    }
}
