using System.Text;
using Authoring.Publish;
using Resource.AllBin;

namespace Game.Tests.framework;

/// <summary>Damaged files of every kind are refused with their reader's own error, and take no more memory than whole ones.</summary>
public class DamagedFileTests : StartedGameTest
{
    private const int Tries = 3000;
    private const long MaxMemory = 1 << 22;

    private const string Script = """
        main:
        $x = 3
        for $i 0 $x
          if $i 1
            add $x $i
          elseif $x.y 2
            break
          else
            continue
          endIf
        endFor
        switch $x
          case 1
            ret 1
          default
            sleep 2
        switchEnd
        ret $x
        """;

    [Fact]
    public void Binary_config_files()
    {
        var whole = File.ReadAllBytes(Path.Combine(Folders.Installed, "BinaryConfig", "QuestFactory.bin"));
        Damage<InvalidDataException>(whole, static bytes => ConfigBinary.Index("QuestFactory", bytes, new()));
    }

    [Fact]
    public void Records_that_are_read_later()
    {
        var quests = CBus.Instance.GetFactory("QuestFactory")!;
        var whole = File.ReadAllBytes(Path.Combine(Folders.Installed, "BinaryConfig", "QuestFactory.bin"));
        GameSetting.Instance.factoryDataType = "bin";
        Damage<InvalidDataException>(whole, bytes =>
        {
            var data = new FactoryData();
            ConfigBinary.Index("QuestFactory", bytes, data);
            quests.SetData(data);
            foreach (var id in data.dataDic.Keys)
            {
                try
                {
                    quests.GetCA(id, true);
                }
                catch (KeyNotFoundException unknown)
                {
                    Assert.StartsWith("QuestFactory.bin ", unknown.Message);
                }
            }
        });
    }

    [Fact]
    public void Figures_and_templates()
    {
        var figure = Partner.Manager<ResManager>().GetSkeletonData("skeletons/mote")!;
        Damage<Exception>(figure.Pack(), static bytes => SkeletonData.Unpack(bytes, "mote", static _ => null));
        var template = TemplateElement.Read("<Object name='Lamp'><Image sprite='lamp' /><Object name='Glow'><Image sprite='glow' /></Object></Object>");
        Damage<Exception>(template.Pack(), static bytes => TemplateElement.Read(bytes));
    }

    [Fact]
    public void Battles_whose_records_are_missing()
    {
        var replays = Partner.Manager<ReplayManager>();
        var wren = Replay.UnitInfo.Plain(10000001, 3, 0, 0);
        void Play(Replay.UnitInfo unit, BattleInputs inputs, int level = 20100001) =>
            replays.SetReplay(new Replay { levelId = level, unitInfoListTeam1 = [unit], inputs = inputs }.Write(), null);
        Play(wren, new() { Weathers = "-1,50000001" });
        foreach (var unit in new[] { wren with { id = 10009999 }, wren with { equip2Id = 7 }, wren with { equip1Id = wren.id } })
            Assert.Throws<FormatException>(() => Play(unit, new()));
        foreach (var inputs in new BattleInputs[] { new() { BackgroundId = 7 }, new() { Weathers = "50000001,7" }, new() { SecondWeathers = "7" } })
            Assert.Throws<FormatException>(() => Play(wren, inputs));
        Assert.Throws<FormatException>(() => Play(wren, new(), level: 7));
        Assert.Equal(wren, Assert.Single(replays.replay.unitInfoListTeam1));
    }

    [Fact]
    public void Descriptions_of_updates()
    {
        Directory.CreateDirectory(Path.Combine(Home, "in"));
        File.WriteAllText(Path.Combine(Home, "in", "a.txt"), "a");
        PackWriter.Write(Path.Combine(Home, "in"), ["a.txt"], Path.Combine(Home, "pack"));
        var whole = VO_hotfixDesc.Uncomparess(DescriptionWriter.Write(Home, ["pack"], "0.1.1"));
        Damage<InvalidDataException>(whole, static bytes => VO_hotfixDesc.Deserilize("patch", bytes));
    }

    [Fact]
    public void Scripts()
    {
        var assembler = new as3.loomMVC.gs.GSAssemblerLite();
        Assert.NotNull(assembler.assemble(Script));
        Damage<as3.Error>(Encoding.ASCII.GetBytes(Script), bytes => assembler.assemble(Encoding.ASCII.GetString(bytes) + "\n"));
    }

    [Theory]
    [InlineData("<?xml version=\"1.0\" encoding=\"lamp-8\"?><root><items></items></root>")]
    [InlineData("<?xml version=\"1.0\"?><root><items><item id=\"80100001\" idCN=\"a\"><na")]
    [InlineData("<root><items><item id=\"80100001\" idCN=\"a\"></item>item id=\"80100002\" idCN=\"b\"></items></root>")]
    public void Config_files_as_text(string text)
    {
        File.WriteAllText(Path.Combine(Home, "QuestFactory.xml"), text);
        GameSetting.Instance.configPatchAddress = Home + "/";
        var failure = Assert.Throws<InvalidDataException>(() => Partner.Manager<DataManager>().loadSingleFactoryXML("QuestFactory", false, null));
        Assert.Contains("QuestFactory", failure.Message);
    }

    // Bytes are changed, removed or cut off at random, but with a fixed seed.
    private static void Damage<T>(byte[] whole, Action<byte[]> read) where T : Exception
    {
        read([.. whole]);
        var random = new System.Random(1);
        for (var tries = 0; tries < Tries; tries++)
        {
            var bytes = whole.ToList();
            var place = random.Next(bytes.Count);
            switch (tries % 3)
            {
                case 0:
                    bytes[place] = (byte)random.Next(256);
                    break;
                case 1:
                    bytes.RemoveRange(place, Math.Min(random.Next(1, 9), bytes.Count - place));
                    break;
                default:
                    bytes.RemoveRange(place, bytes.Count - place);
                    break;
            }
            var before = GC.GetAllocatedBytesForCurrentThread();
            var failure = Record.Exception(() => read([.. bytes]));
            Assert.True(failure is null or T and not OutOfMemoryException, $"try {tries}: {failure}");
            Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, MaxMemory + 100 * whole.Length);
        }
    }
}
