namespace Game.Tests.ui;

public class LanguageTests : GameTest
{
    private const string Cards = """
        <root><items>
          <item id="10600001"><name>Spark</name><list><_item><txt>one</txt></_item><_item><txt>two</txt></_item></list><empty></empty></item>
          <item id="x"><name>Nobody</name></item>
        </items></root>
        """;

    private readonly LanguageManager _languages = new();

    private void Write(string language, string name, string text)
    {
        var folder = Path.Combine(Home, "Patch", "Translate", language, "Config");
        Directory.CreateDirectory(folder);
        File.WriteAllText(Path.Combine(folder, name), text);
        GameSetting.Instance.isDownloadingFinish = true;
        Preferences.Set("LanguageType", language);
    }

    [Fact]
    public void Finds_the_translations_of_properties_and_of_fields_in_lists()
    {
        Write("en", "CardFactory.xml", Cards);
        Write("en", "List.txt", "CardFactory");
        _languages.LoadLanguage(true);
        Assert.Equal("Spark", _languages.GetValue("CardFactory", 10600001, "name", "", -1));
        Assert.Equal("two", _languages.GetValue("CardFactory", 10600001, "txt", "list", 1));
        Assert.Equal("", _languages.GetValue("CardFactory", 10600001, "txt", "list", 2));
        Assert.Equal("", _languages.GetValue("CardFactory", 10600001, "empty", "", -1));
        Assert.Equal("", _languages.GetValue("CardFactory", 10600002, "name", "", -1));
        Assert.Equal("", _languages.GetValue("UnitFactory", 10600001, "name", "", -1));
        _languages.LoadLanguage(true);
        Assert.Single(Logged, line => line.Contains("重复加载语言en"));
    }

    [Fact]
    public void One_bad_piece_of_the_list_does_not_stop_the_others()
    {
        Write("en", "CardFactory.xml", Cards);
        Write("en", "Damaged.xml", "<root><items>");
        Write("en", "Entities.xml", """<!DOCTYPE root [<!ENTITY a "b">]><root>&a;</root>""");
        File.WriteAllText(Path.Combine(Home, "Patch", "Translate", "Outside.xml"), Cards);
        Write("en", "List.txt", "Damaged#Entities#Missing#../../Outside##CardFactory");
        _languages.LoadLanguage(true);
        Assert.Equal(["CardFactory"], _languages.languageFactoryDic.Keys);
        Assert.Equal(5, Logged.Count(line => line.StartsWith("Error: LanguageManager")));
    }

    [Theory]
    [InlineData("..")]
    [InlineData("zh")]
    [InlineData("xx")]
    public void Without_translations_the_built_in_texts_stay(string language)
    {
        Write("en", "List.txt", "CardFactory");
        Preferences.Set("LanguageType", language);
        _languages.LoadLanguage(false);
        Assert.Empty(_languages.languageFactoryDic);
        Assert.Equal(language == "zh", _languages.IsChineseSimplified());
    }

    [Theory]
    [InlineData(true, "zh")]
    [InlineData(false, "en")]
    public void The_first_start_speaks_like_the_system_and_later_ones_like_the_player(bool speaksChinese, string expected)
    {
        Platform.SpeaksChinese = speaksChinese;
        LanguageManager.ChooseFirstLanguage();
        Assert.Equal(expected, Preferences.GetText("LanguageType"));
        Platform.SpeaksChinese = !speaksChinese;
        LanguageManager.ChooseFirstLanguage();
        Assert.Equal(expected, Preferences.GetText("LanguageType"));
    }

    [Fact]
    public void Signs_in_the_world_change_with_the_language()
    {
        var words = new SceneObject("sign").Add<Label>();
        words.Owner.Add<OriginText>().key = "tryAgain";
        // One language has come with an update, and another has no texts.
        Write("de", "List.txt", "");
        File.WriteAllText(Path.Combine(Home, "Patch", "Translate", "de", "OriginPackTxt"), "tryAgain#Noch einmal");
        foreach (var (language, text) in new[] { ("en", "Try again"), ("zh", "再试一次"), ("de", "Noch einmal"), ("xx", "Try again") })
        {
            _languages.ChangeLanguage(language);
            Assert.Equal(text, words.Text);
        }
    }

    [Fact]
    public void An_update_brings_the_words_on_its_signs()
    {
        Write("en", "List.txt", "");
        Assert.Null(OriginTexts.Find("Stop/Heronry"));
        File.WriteAllText(Path.Combine(Home, "Patch", "Translate", "en", "OriginPackTxt"), "Stop/Heronry#HERONRY\nquit#Leave");
        Assert.Equal(("HERONRY", "Leave", "Try again"), (OriginTexts.Find("Stop/Heronry"), OriginTexts.Find("quit"), OriginTexts.Find("tryAgain")));
    }

    [Theory]
    [InlineData("en", 3)]
    [InlineData("jp", -1)]
    [InlineData("", -1)]
    public void The_first_pack_of_a_language_counts(string language, int pack)
    {
        var config = new TranslateConfig(new() { list = [new() { languageType = "en", translateResListId = new() { id = 3 } }, new() { languageType = "en", translateResListId = new() { id = 4 } }] });
        Assert.Equal(pack, config.FindTranslateResListIdByLanguage(language));
    }

    [Fact]
    public void Resources_of_a_language_pack_are_taken_from_its_folder()
    {
        var pack = new TranslateResList(new() { id = 1, resList = [new() { path = "ui/logo" }], factory = new TranslateFactory() });
        var manager = new TranslateManager();
        Assert.False(manager.IsResInLanguagePack("ui/logo"));
        manager.SetLanguage(pack, "en");
        Assert.True(manager.IsResInLanguagePack("ui/logo"));
        Assert.False(manager.IsResInLanguagePack("UI/Logo"));
        manager.SetLanguage(null, "zh");
        Assert.Equal((false, true, "zh"), (manager.IsResInLanguagePack("ui/logo"), pack.isRecycled, manager.languagePackDir));
    }
}
