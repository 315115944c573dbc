public partial class LanguageManager
{
    /// <summary>On the first start the language follows the operating system: Chinese if the system uses it, otherwise English.</summary>
    public static void ChooseFirstLanguage()
    {
        if (!Preferences.Has(Preference))
            Store(OriginTexts.Language);
    }

    /// <summary>Changes the language and reopens all panels.</summary>
    public void ChangeLanguage(string code)
    {
        if (code == languageType)
            return;
        Store(code);
        GameSetting.Instance.defaultLanguage = code;
        LoadLanguage(true);
        ForgetRecords();
        Partner.ManagerOrNone<DataManager>()?.LoadOriginPackText();
        Partner.ManagerOrNone<TranslateManager>()?.LoadTranslateList();
        Partner.ManagerOrNone<UIManager>()?.OpenAnew();
        // Signs in the world stay when panels are reopened.
        foreach (var sign in World.FindAll<OriginText>(includeInactive: true))
            sign.Write();
    }

    // The game's settings read the second key when the game starts.
    private static void Store(string code)
    {
        Preferences.Set(Preference, code);
        Preferences.Set("languageType", code);
    }
}
