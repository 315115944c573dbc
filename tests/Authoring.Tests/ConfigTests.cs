using System.Collections;
using System.Reflection;
using System.Xml.Linq;
using Authoring.Build;
using Authoring.Check;
using Authoring.Config;
using Engine;
using R;

namespace Authoring.Tests;

public sealed class ConfigTests : IDisposable
{
    private const string Registered = """
        local bus = CS.CBus.Instance
        bus:RegFactoryOutside("LampFactory", "灯", 801)
        local lamps = bus:GetFactory("LampFactory")
        lamps:RegModOutside("灯")
        return true
        """;

    private const string Properties = """
        local lamps = CS.CBus.Instance:GetFactory("LampFactory")
        lamps:RegPropertyOutside("灯", "count", "Int", "数量", "2:0~4")
        lamps:RegPropertyOutside("灯", "glow_SN", "SafeNumber", "亮度", "3")
        lamps:RegPropertyOutside("灯", "far", "Double", "距离", "1.5")
        lamps:RegPropertyOutside("灯", "big", "Long", "大数", "7")
        lamps:RegPropertyOutside("灯", "isLit", "Bool", "亮着", "True")
        lamps:RegPropertyOutside("灯", "colour", "Enum", "颜色", "red#green")
        lamps:RegPropertyOutside("灯", "name", "StringT", "名字", "")
        lamps:RegPropertyOutside("灯", "next", "Factory", "下一盏", "LampFactory")
        lamps:RegPropertyOutside("灯", "parts", "Array", "零件")
        lamps:RegPropertyOutside("灯", "note", "StringT", "说明", "")
        lamps:RegPropertyOutside("灯", "of", "Factory", "属于", "LampFactory")
        lamps:RegPropertyOutside("灯", "end", "String", "")
        lamps:RegPropertyOutside("灯", "after", "Int", "最后", "9")
        return true
        """;

    private const string Records = """
        <config>
          <LampFactory id="80100001" idCN="大灯" count="5" glow_SN="2.5" far="0.25" big="5000000000" isLit="false" colour="green" name="大灯" name.en="Great Lamp" next="小灯" after="1">
            <parts>
              <row note="玻璃" note.en="Glass" of="80100002" />
              <row of="大灯" />
              <row note="灯芯" note.en="Wick" />
            </parts>
          </LampFactory>
          <LampFactory id="80100002" idCN="小灯" />
        </config>
        """;

    private readonly string _folder = Directory.CreateTempSubdirectory("config").FullName;

    public ConfigTests() => GameLoop.Reset();

    public void Dispose()
    {
        GameLoop.Reset();
        Directory.Delete(_folder, recursive: true);
    }

    private static ContentFolder Content(string records, string properties = Properties, string texts = "<texts />") => new(
    [
        new("config/lamps.xml", System.Text.Encoding.UTF8.GetBytes(records)),
        new("lua/FactoryRegister/FactoryRegister.lua", System.Text.Encoding.UTF8.GetBytes(Registered)),
        new("lua/FactoryRegister/PropertyRegister.lua", System.Text.Encoding.UTF8.GetBytes(properties)),
        new("texts/OriginPackTxt.xml", System.Text.Encoding.UTF8.GetBytes(texts)),
    ]);

    private IReadOnlyList<string> Build(ContentFolder content)
    {
        var faults = new Faults();
        new ConfigBuild(content, _folder, faults).Run();
        return faults.All;
    }

    [Theory]
    [InlineData("bus:RegFactoryOutside('BerryFactory', '莓', 803)", "BerryFactory has the number of ListFactory")]
    [InlineData("lamps:RegPropertyOutside('灯', 'parts', 'Array', '零件')", "LampFactory: nothing closes the block 'parts'")]
    public void What_scripts_register_wrongly_is_the_only_fault(string line, string fault) =>
        Assert.EndsWith(fault, Assert.Single(Build(Content(Records, $"local bus = CS.CBus.Instance local lamps = bus:GetFactory('LampFactory') {line} return true"))));

    [Theory]
    [InlineData("xml")]
    [InlineData("bin")]
    public void Both_forms_give_the_records_that_were_written(string form)
    {
        var content = Content(Records);
        Assert.Empty(Build(content));
        using var factories = new GameFactories(content, _folder, form);
        var lamp = factories.Find("LampFactory")!.GetCA("大灯", false)!;
        Assert.Equal((80100001, "大灯", "灯"), (lamp.id, lamp.idCN, lamp.modVO is null ? "" : lamp.GetValue("mod")));
        Assert.Equal([5, 25000L, 0.25, 5000000000L, false, "green", "大灯", 1],
            new[] { "count", "glow_SN", "far", "big", "isLit", "colour", "name", "after" }.Select(lamp.GetValue));
        Assert.Equal("小灯", ((FactoryOrder)lamp.GetValue("next")!).GetCA()!.idCN);
        var parts = (List<Dictionary<string, object?>>)lamp.GetValue("parts")!;
        Assert.Equal(["玻璃", "", "灯芯"], parts.Select(part => part["note"]));
        Assert.Equal(["小灯", "大灯", null], parts.Select(part => (part["of"] as FactoryOrder)?.GetCA()?.idCN));

        if (factories.Find("LampFactory")!.GetFactoryData().binaryDataDic?[lamp.id] is { } section)
            Assert.Equal(Values(lamp), Values(lamp.factory!.Deserialize(section.GenerateDictionary("key"), lamp.modVO!)));

        var small = CBus.Instance.GetCA(80100002)!;
        Assert.Equal([2, 30000L, 1.5, 7L, true, "red", "", 9],
            new[] { "count", "glow_SN", "far", "big", "isLit", "colour", "name", "after" }.Select(small.GetValue));
        Assert.Empty((IList)small.GetValue("parts")!);
        Assert.Null(((FactoryOrder)small.GetValue("next")!).GetCA());

        var lua = CBus.Instance.luaEnv!;
        lua.Set("lamp", lamp.GenerateLuaTable(lamp.id, false));
        Assert.Equal([2.5, 80100002L, "灯芯", 80100001L], lua.Run("return lamp.glow_SN, lamp.next, lamp.parts[3].note, lamp.id").Select(value => value is string or double ? value : Convert.ToInt64(value)));
    }

    [Fact]
    public void English_texts_lie_where_the_language_manager_counts_them()
    {
        Assert.Empty(Build(Content(Records)));
        Assert.Equal("LampFactory", File.ReadAllText(Path.Combine(_folder, "Translate/en/Config/List.txt")));
        var lamp = XDocument.Load(Path.Combine(_folder, "Translate/en/Config/LampFactory.xml")).Root!.Element("items")!.Elements("item").Single();
        Assert.Equal(("80100001", "Great Lamp"), (lamp.Attribute("id")!.Value, lamp.Element("name")!.Value));
        Assert.Equal(["Glass", "", "Wick"], lamp.Element("parts")!.Elements("_item").Select(row => row.Element("note")!.Value));
    }

    [Fact]
    public void Texts_without_a_record_have_a_file_for_each_language()
    {
        Assert.Empty(Build(Content(Records, texts: """<texts><Text name="yes" text="好" text.en="Yes" /><Text name="spare" /><Text name="no" text="不" text.en="No #1" /></texts>""")));
        Assert.Equal("yes#好\nspare#\nno#不", File.ReadAllText(Path.Combine(_folder, "Translate/zh/OriginPackTxt")));
        using (var factories = new GameFactories(Content(Records), _folder))
        {
            Preferences.Set("LanguageType", "en");
            factories.Data.LoadOriginPackText();
            Assert.Equal(["Yes", "", "No #1", ""], Enumerable.Range(0, 4).Select(factories.Data.GetOriginPackText));
        }
        Assert.Equal(["texts/OriginPackTxt.xml, line 1: 'yes' must have both 'text' and 'text.en'"], Build(Content(Records, texts: """<texts><Text name="yes" text="好" /></texts>""")));
    }

    [Fact]
    public void Further_languages_are_those_of_the_settings_and_English_where_they_lack_a_text()
    {
        var records = Records.Replace("name.en=", "name.de=\"Große Lampe\" name.en=");
        const string Languages = """<ConfigFactory id="99900026" idCN="语言" mod="翻译配置"><list><row languageType="zh" /><row languageType="en" /><row languageType="de" /></list></ConfigFactory></config>""";
        const string Texts = """<texts><Text name="yes" text="好" text.en="Yes" text.de="Ja" /><Text name="no" text="不" text.en="No" /></texts>""";
        Assert.Equal(["config/lamps.xml, line 2: LampFactory 80100001 '大灯': name: record 99900026 lists no language 'de'"], Build(Content(records)));
        Assert.Empty(Build(Content(records.Replace("</config>", Languages), texts: Texts)));
        string[] Of(string language) =>
            [.. XDocument.Load(Path.Combine(_folder, $"Translate/{language}/Config/LampFactory.xml")).Descendants("item").Descendants().Where(static text => !text.HasElements).Select(static text => text.Value)];
        Assert.Equal(["Große Lampe", "Glass", "", "Wick"], Of("de"));
        Assert.Equal(["Great Lamp", "Glass", "", "Wick"], Of("en"));
        Assert.Equal("yes#Ja\nno#No", File.ReadAllText(Path.Combine(_folder, "Translate/de/OriginPackTxt")));
    }

    [Fact]
    public void All_faults_are_named_with_file_line_record_and_property_and_the_last_good_files_stay()
    {
        Assert.Empty(Build(Content(Records)));
        var faults = Build(Content("""
            <config>
              <LampFactory id="80100001" idCN="a" count="many" glow_SN="0.00001" isLit="1" colour="blue" next="b" colr="red" name="灯"><partz /></LampFactory>
              <LampFactory id="80100001" idCN="c" />
              <LampFactory id="80200000" idCN="d" />
              <LampFactory id="80100003" idCN="e" mod="none" />
              <LampsFactory id="1" />
              <LampFactory id="80100004" idCN="f" next="80100099" />
            </config>
            """));
        Assert.Equal(
        [
            "config/lamps.xml, line 2: LampFactory 80100001 'a': colour: 'blue' is none of red, green",
            "config/lamps.xml, line 2: LampFactory 80100001 'a': count: 'many' is not a whole number",
            "config/lamps.xml, line 2: LampFactory 80100001 'a': glow_SN: '0.00001' is not a number of at most four decimals",
            "config/lamps.xml, line 2: LampFactory 80100001 'a': isLit: '1' is neither true nor false",
            "config/lamps.xml, line 2: LampFactory 80100001 'a': name: there is no name.en",
            "config/lamps.xml, line 2: LampFactory 80100001 'a': next: there is no LampFactory 'b'",
            "config/lamps.xml, line 2: LampFactory 80100001 'a': there is no list 'partz', only parts",
            "config/lamps.xml, line 2: LampFactory 80100001 'a': there is no property 'colr', only isInformalData, count, glow_SN, far, big, isLit, colour, name, next, after",
            "config/lamps.xml, line 3: LampFactory 80100001 'c': 'a' in config/lamps.xml has the same id",
            "config/lamps.xml, line 4: LampFactory 80200000: ids of LampFactory go from 80100000 to 80199999",
            "config/lamps.xml, line 5: LampFactory 80100003 'e': there is no kind 'none', only 灯",
            "config/lamps.xml, line 6: there is no factory 'LampsFactory'",
            "config/lamps.xml, line 7: LampFactory 80100004 'f': next: there is no LampFactory '80100099'",
        ], faults);
        Assert.Contains("大灯", File.ReadAllText(Path.Combine(_folder, "Config/LampFactory.xml")));
    }

    [Fact]
    public void Options_may_stand_in_one_text() =>
        Assert.Empty(Build(Content("""<LogicFactory id="60000001" idCN="问路" mod="调用方法"><parameters><row paramType="int" /></parameters></LogicFactory>""")));

    [Fact]
    public void A_file_can_be_a_single_record()
    {
        Assert.Empty(Build(Content("""<LampFactory id="80100001" idCN="大灯" />""")));
        Assert.Contains("大灯", File.ReadAllText(Path.Combine(_folder, "Config/LampFactory.xml")));
        Assert.Equal(["config/lamps.xml, line 1: 'LampFactry' is neither 'config' nor a factory"], Build(Content("""<LampFactry id="80100001" idCN="大灯" />""")));
    }

    [Fact]
    public void Whoever_means_a_record_that_cant_be_read_is_not_to_blame()
    {
        var lamps = Records.Replace("next=\"小灯\"", "next=\"新灯\"").Replace("of=\"大灯\"", "of=\"80100004\"");
        foreach (var (others, fault) in new[]
        {
            ("""<config><LampFactory id="80100004" idCN="新灯"></config>""", "config/more.xml, line 1: 'LampFactory' isn't closed before '</config>' in line 1"),
            ("<config>\n<LampFactory id=\"80100004\" idCN=\"新灯\" />\n</LampFactory></config>", "config/more.xml, line 1: 'config' isn't closed before '</LampFactory>' in line 3"),
            ("<config><LampFactory id=\"80100004\" idCN=\"新灯\" mod=\"灯 />\n</config>", "config/more.xml, line 2: a quote or a '>' is missing before this '<', or it should be '&lt;'"),
            ("<config><LampFactory id=\"80100004\" idCN=\"新灯\"\n</config>", "config/more.xml, line 2: a quote or a '>' is missing before this '<', or it should be '&lt;'"),
            ("""<config><LampFactory id="80100004" idCN="新灯" name="A&B" /></config>""", "config/more.xml, line 1: '&' should be '&amp;'"),
            ("""<config><LampFactory id="80100004" idCN="新灯" name="A & B" /></config>""", "config/more.xml, line 1: '&' should be '&amp;'"),
            ("""<config><LampFactory id="80100004" idCN="新灯" colour="red mod="灯" /></config>""", "config/more.xml, line 1: '灯' is unexpected: a quote before it isn't closed, or a space is missing"),
            ("""<config><LampFactory id="80100004" idCN="新灯" mod="none" /></config>""", "config/more.xml, line 1: LampFactory 80100004 '新灯': there is no kind 'none', only 灯"),
        })
            Assert.Equal([fault], Build(new([.. Content(lamps).In("config"), .. Content(lamps).In("lua"), new("config/more.xml", System.Text.Encoding.UTF8.GetBytes(others))])));
    }

    [Fact]
    public void The_check_finds_what_the_built_data_gets_wrong()
    {
        var content = Content(Records);
        Assert.Empty(Build(content));
        var file = Path.Combine(_folder, "Config/LampFactory.xml");
        File.WriteAllText(file, File.ReadAllText(file).Replace("<of>80100002<", "<of>80100009<").Replace("<count>5<", "<count>five<"));
        var faults = new Faults();
        RecordCheck.Run(content, _folder, faults);
        Assert.Contains("LampFactory.xml [大灯(80100001)] count", Assert.Single(faults.All));

        File.WriteAllText(file, File.ReadAllText(file).Replace("<count>five<", "<count>5<"));
        faults = new Faults();
        RecordCheck.Run(content, _folder, faults);
        Assert.Equal(["LampFactory.xml: [大灯(80100001)] parts[0].of: there is no record 80100009"], faults.All);

        // The binary file was written for another type.
        faults = new Faults();
        RecordCheck.Run(Content(Records, Properties.Replace("\"count\", \"Int\"", "\"count\", \"Double\"")), _folder, faults);
        Assert.Contains(faults.All, fault => fault.Contains("LampFactory.bin [大灯(80100001)] count"));
    }

    [Fact]
    public void Properties_that_do_nothing_are_named_and_are_no_fault()
    {
        var content = Content("""
            <config>
              <SoundFactory id="30000001" idCN="雨" mod="基础音效" volume="0.1" loop="true" />
              <LevelFactory id="20100001" idCN="岔口" mod="基础关卡" timeLimit="60">
                <dropTableList><row listId="-1" /></dropTableList>
                <maxScoreList />
              </LevelFactory>
              <ConfigFactory id="99900003" idCN="经验值" mod="经验值">
                <expList><row levelUpExp="20" EnergyMax="60" /></expList>
              </ConfigFactory>
            </config>
            """);
        var faults = new Faults();
        using var factories = new GameFactories(content);
        Assert.Equal(
        [
            "config/lamps.xml, line 4: LevelFactory 20100001 '岔口': dropTableList does nothing: use dropListNew",
            "config/lamps.xml, line 5: LevelFactory 20100001 '岔口': maxScoreList does nothing",
            "config/lamps.xml, line 2: SoundFactory 30000001 '雨': volume does nothing: use sound/levels.txt",
            "config/lamps.xml, line 8: ConfigFactory 99900003 '经验值': EnergyMax does nothing",
        ], ObsoleteCheck.Run(RecordReader.ReadAll(factories, content, faults)));
        Assert.Empty(faults.All);
    }

    [Fact]
    public void The_games_own_records_load_from_both_forms_with_equal_values()
    {
        var content = ContentFolder.Read(BundleCommand.FolderOf([], "content"));
        Assert.Empty(Build(content));
        var faults = new Faults();
        RecordCheck.Run(content, _folder, faults);
        Assert.Empty(faults.All);
        Assert.Equal(Load(content, "xml"), Load(content, "bin"));
    }

    /// <summary>All values of all records, as C# has them and as Lua gets them.</summary>
    private List<string> Load(ContentFolder content, string form)
    {
        using var factories = new GameFactories(content, _folder, form);
        var config = (ConfigFactory)factories.Find("ConfigFactory")!;
        // Start-up can't do without these.
        foreach (var id in new[] { 99900001, 99900002, 99900003, 99900008, 99900014, 99900024, 99900026, 99900035, 99900037, 99900054 })
            Assert.NotNull(config.Produce(id));
        Assert.Equal(0.2, config.GetCA<DefaultConfigCA>(99900001)!.alphaTime);
        Assert.Equal((100L, 120000L), (config.GetCA<BattleConfigCA>(99900008)!.gravitySN, config.GetCA<BattleConfigCA>(99900008)!.maxCost));
        var filled = factories.All.Where(factory => factory.GetFactoryData().dataDic.Count > 0).ToArray();
        Assert.Superset(new HashSet<string> { "ConfigFactory", "SoundFactory", "TextFactory", "TranslateFactory" }, filled.Select(factory => factory.alias).ToHashSet());
        var cache = CBus.Instance.luaEnv!.NewTable();
        CBus.Instance.luaEnv.Set("_dataCache", cache);
        foreach (var factory in filled)
            factories.Data.CacheFactory(factory.alias);
        return
        [
            .. filled.SelectMany(factory => factory.GetFactoryData().dataDic.Keys.Select(id => factory.GetCA(id, false)!)).SelectMany(Values),
            // No reference is -1 in one form and 0 in the other.
            .. filled.SelectMany(factory => cache.Get<ScriptTable>(factory.alias)!.ToSortedDictionary()).Select(record => record.Key + Text(record.Value).Replace("=-1,", "=0,")),
        ];
    }

    private static IEnumerable<string> Values(CABase record) =>
        record.modVO!.propertyList.Where(property => property.isPrimary && property.name != "").Select(property => $"{record.GetValue("id")} {property.name} {Text(record.GetValue(property.name))}");

    private static string Text(object? value) => value switch
    {
        null => "",
        FactoryOrder order => $"{Math.Max(0, order.id)}",
        string or ValueType => $"{value}",
        ScriptTable table => string.Concat(table.ToSortedDictionary().Select(pair => $"{pair.Key}={Text(pair.Value)},")),
        IDictionary<string, object?> map => string.Join(',', map.Select(pair => pair.Key + Text(pair.Value))),
        IEnumerable rows => $"[{string.Join(';', rows.Cast<object?>().Select(Text))}]",
        // A node's parent leads back to it.
        _ => string.Join(',', value.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance).Where(field => field.Name != nameof(TreeNodeBase.parent)).Select(field => field.Name + Text(field.GetValue(value)))),
    };
}
