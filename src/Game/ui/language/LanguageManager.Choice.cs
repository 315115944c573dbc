public partial class LanguageManager
{
    /// <summary>On the first start the system decides: Chinese if it speaks it, else English.</summary>
    public static void ChooseFirstLanguage()
    {
        if (!Preferences.Has(Preference))
            Store(Platform.SpeaksChinese ? BuiltIn : "en");
    }

    /// <summary>Speaks another language from now on; what is on the screen opens anew in it.</summary>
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
    }

    // The settings of the program begin with the second one.
    private static void Store(string code)
    {
        Preferences.Set(Preference, code);
        Preferences.Set("languageType", code);
    }
}
