using System.Text.Json;

namespace Game.Tests.tools;

public sealed class ProfilerTests : GameTest
{
    private sealed class Wagon
    {
        public Wagon? next;
        public string load = "coal";
        public string doorKey = "tin whistle";
        public float weight = float.NaN;
        public Dictionary<string, object> papers = new() { ["token"] = "tin whistle", ["from"] = "Ferrow" };
    }

    private sealed class Train
    {
        public static Train? Instance { get; set; }

        public Wagon? first, last;
        public List<object?> extra = [];
    }

    private string Read(string name) => File.ReadAllText(Path.Combine(Home, name));

    [Fact]
    public void Reports_name_every_way_to_an_object()
    {
        var wagon = new Wagon();
        wagon.next = new() { next = wagon };
        LocalProfilerTools.LogAllFieldTable(new Train { first = wagon, last = wagon, extra = [null, wagon] }, nameof(Wagon));
        var ways = Read("gcTree.txt").Split("\r\n").Where(line => line.Contains('/')).Select(line => line[line.IndexOf('/')..].TrimEnd());
        Assert.Equal(["/first", "/first/next/next", "/last", $"/extra[0]{typeof(List<object>)}", "/first/next"], ways);
        Assert.Contains("[5]" + typeof(Wagon), Read("quoteInfo.txt"));
        Assert.Empty(LocalProfilerTools.checkedObject);
    }

    [Fact]
    public void Long_chains_are_walked_to_their_end()
    {
        var train = new Train { first = new() };
        var last = train.first;
        for (var count = 1; count < 200_000; count++)
            last = last.next = new();
        LocalProfilerTools.LogAllFieldTable(train, "");
        Assert.Contains("[200000]" + typeof(Wagon), Read("quoteInfo.txt"));
        Assert.DoesNotContain("cacheSnapshotTime = 0\r", Read("quoteInfo.txt"));
    }

    [Fact]
    public void Secrets_are_blank_in_a_dump()
    {
        Train.Instance = new() { first = new() };
        LocalProfilerTools.Clean();
        ExternTarnConsole.Make().Execute($"dp {typeof(Train).FullName}.Instance");
        LocalProfilerTools.Clean();
        Train.Instance = null;
        var text = Read("dump.txt");
        Assert.DoesNotContain("tin whistle", text);
        var heap = JsonDocument.Parse(text).RootElement.GetProperty("Heap");
        Assert.Equal(("coal", "NaN", "Ferrow"), (heap.GetProperty("Wagon#0").GetProperty("load").GetString(), heap.GetProperty("Wagon#0").GetProperty("weight").GetString(), heap.GetProperty("Wagon#0").GetProperty("papers")[3].GetString()));
    }

    [Fact]
    public void A_second_dump_has_what_came_after_the_first()
    {
        var wagon = new Wagon();
        Train.Instance = new() { first = wagon };
        LocalProfilerTools.Clean();
        for (var dump = 0; dump < 2; dump++)
        {
            ExternTarnConsole.Make().Execute($"dp {typeof(Train).FullName}.Instance");
            wagon.next = new() { next = new() };
            wagon.next.next.next = wagon.next;
        }
        LocalProfilerTools.Clean();
        Train.Instance = null;
        Assert.Equal(3, JsonDocument.Parse(Read("dump.txt")).RootElement.GetProperty("Heap").EnumerateObject().Count(thing => thing.Name.StartsWith("Wagon#")));
        Assert.False(File.Exists(Path.Combine(Home, "dump.txt.part")));
    }
}

/// <summary>The profiler on the real game.</summary>
public sealed class WholeGameDumpTests : StartedGameTest
{
    [Fact]
    public void The_whole_game_can_be_dumped()
    {
        GameSetting.Instance.bundleKey = "sixteen letters!";
        ExternTarnConsole.Make().Execute("dp");
        LocalProfilerTools.Clean();
        var file = new FileInfo(Path.Combine(Home, "dump.txt"));
        Assert.True(file.Length > 100_000);
        Assert.DoesNotContain("sixteen letters!", File.ReadAllText(file.FullName));
        GameSetting.Instance.bundleKey = "";
    }
}
