using System.Text.RegularExpressions;
using Authoring.Build;
using Authoring.Config;
using Engine;
using Fights;
using Plume;
using R.MapEvent;

namespace Authoring.Check;

/// <summary>"authoring try": plays through all content without a window, since only the game knows what works.</summary>
internal sealed class TryCommand(ContentBuild build) : IDisposable
{
    private readonly string _home = Directory.CreateTempSubdirectory("lanternline").FullName;
    private readonly HashSet<string> _told = [];
    private readonly Explorer _player = new();
    private string _tried = "";
    private int _count, _visitors;

    /// <summary>Whether there is a game that can go on: one of the buttons closes it.</summary>
    private static bool IsStarted => CBus.Exists && !CBus.Instance.errored && !GameLoop.IsQuitting;

    /// <param name="args">Perhaps words first: then only what has one of them in its file or name is tried.</param>
    public static int Run(string[] args)
    {
        var build = BundleCommand.FromArguments(args);
        build.Run();
        ConfigBuild.Run(build);
        var count = 0;
        if (build.Faults.All.Count == 0)
        {
            // Real servers would store all that is pressed here.
            foreach (var server in new[] { "LANTERNLINE_GAME_SERVER", "LANTERNLINE_UPDATE_SERVER", "LANTERNLINE_UPDATE_SERVER_2" })
                Environment.SetEnvironmentVariable(server, null);
            using var game = new TryCommand(build);
            // Ctrl+C would leave the game that was installed for this, which is large.
            Console.CancelKeyPress += (_, _) =>
            {
                if (Path.Combine(game._home, "Patch") is var installed && Directory.Exists(installed))
                    Directory.Delete(installed, recursive: true);
            };
            game.TryAll([.. args.TakeWhile(static word => !word.StartsWith('-'))]);
            count = game._count;
        }
        var result = BundleCommand.Report(build.Faults);
        Console.WriteLine($"{count} tried, {build.Faults.All.Count} faults");
        return result;
    }

    public void Dispose()
    {
        EndGame();
        Directory.Delete(_home, recursive: true);
    }

    /// <summary>Tries one thing. A failure is a fault of its place, and the next thing is tried in a new game.</summary>
    public void Try(string place, Action way)
    {
        // Should the game crash or hang, this line tells where.
        Console.WriteLine(place);
        _tried = place;
        _count++;
        if (!build.Faults.Try(place, way))
            GameLoop.Quit();
        TellFatal();
    }

    /// <summary>Shows something that ends by itself, and then sets "isOver".</summary>
    public void Watch(string show)
    {
        if (!IsStarted || !Is("PlayerData.IsAboard() and CS.Engine.World.Active.Name == Journey.Station().place"))
            Stand();
        Lua("isOver = false " + show);
        _player.GoOn(static () => Is("isOver"));
    }

    private void TryAll(string[] words)
    {
        List<(string Place, Action Way)> tries = [];
        using (var factories = new GameFactories(build.Content))
            // The sheets of views come after the platforms where they open, or the faults of those would be told as theirs.
            foreach (var record in RecordReader.ReadAll(factories, build.Content, build.Faults).All.OrderBy(static record => record.Factory is MapEventFactory))
                if (WayTo(record) is { } way)
                    tries.Add((record.PlaceOf(record.Element), way));
        tries.Add(("scenes/Login.xml", Board));
        foreach (var file in build.Content.In("templates/Adv/data", ".json"))
            tries.Add((file.Name, () => Explore($"CS.Engine.Preferences.Set('MapName', '{Path.GetFileNameWithoutExtension(file.Name)}') CS.CBus.Instance:ChangeScene 'endless'")));
        foreach (var (place, way) in tries.Where(way => IsMeant(way.Place)))
            Try(place, way);
        // What nothing has led to must open by its name alone. After a failure much more may not have been reached.
        if (tries.Count == 0 || words.Length == 0 && build.Faults.All.Count > 0)
            return;
        foreach (var panel in build.Content.In("templates", ".xml").Where(file => IsMeant(file.Name) && OpensAlone(file) && !_player.Seen.Contains(file.PathBelow("templates"))))
            Try(panel.Name, () => Explore($"Panels():Open '{panel.PathBelow("templates")}'"));

        bool IsMeant(string place) => words.Length == 0 || words.Any(place.Contains);
    }

    /// <summary>Whether a template is a screen that needs to be told nothing when it opens.</summary>
    private bool OpensAlone(SourceFile template) =>
        template.TryReadXml()?.Elements().FirstOrDefault(static part => part.Name.LocalName is nameof(LuaBehaviour) or nameof(LuabehaviourChapter)) is { } panel
        && ScriptCheck.ScriptOf(template, panel) is var script && !Regex.IsMatch(build.Content.Find($"lua/{script}/{script}LuaBehaviour.lua")?.Text ?? "", @"\.deserialize\(\w");

    private Action? WayTo(WrittenRecord record) => record.Factory.alias switch
    {
        "HomeStationFactory" => () => Visit(record.Id),
        "ParagraphFactory" => () => Watch($"PlayStory({record.Id}, function() isOver = true end)"),
        "TimeLineFactory" => () => Watch($"Panels():Open('UI/Staged/Staged', '{record.Id}', function() isOver = true end)"),
        nameof(MapEventFactory) when record.Element.Attribute("prefabPath") is not null => () => Explore($"Manager 'MapSessionManager':ApplyProduct({record.Id}, nil, nil, nil, nil)"),
        "LevelFactory" => () => Fight(record.Id),
        _ => null,
    };

    /// <summary>All that can be reached from a station, and the way to the next one.</summary>
    private void Visit(int station)
    {
        var stand = $"PlayerData.ServerData.station = {station}";
        // To somebody who has won nothing yet, much is different.
        Stand(stand + " PlayerData.ServerData.won = {}");
        _player.Explore();
        do
            Stand(stand);
        while (_player.Explore());
        Stand(stand);
        Lua("Journey.Start()");
        // A line may lead back to its own station. A player who has halted drives on at some time.
        _player.Explore(() => Is($"PlayerData.ServerData.station ~= {station} or Journey.Next().id == {station} and not PlayerData.ServerData.trip" +
            " or math.random(20) == 1 and Journey.IsUnderWay() and Journey.Drive()"));
    }

    private void Fight(int level)
    {
        Enter($"PlayerData.ServerData.won['{level}'] = nil Battles.Start({level})");
        _player.GoOn(static () => Is("Battles.gain ~= nil and PlayerData.ServerData.sequel == nil"));
        _player.Explore();
    }

    private void Explore(string open)
    {
        Stand();
        Lua(open);
        _player.Explore();
    }

    private void Stand(string before = "")
    {
        Enter(before + " Travel('Main')");
        _player.Wait(static () => Is("CS.Engine.World.Active.Name == Journey.Station().place and not Manager 'LoadingManager'.isLoading"));
    }

    /// <summary>Comes aboard as players do.</summary>
    private void Board()
    {
        // One of the buttons there closes the game.
        do
        {
            GoToTitle();
            // A player who left the game on a journey comes aboard on the way.
            _player.Explore(static () => Is("PlayerData.IsAboard() and CS.Engine.World.Active.Name ~= 'Login' and not Manager 'LoadingManager'.isLoading"));
        }
        while (GameLoop.IsQuitting);
    }

    private void GoToTitle()
    {
        if (!IsStarted)
            Start();
        Lua("if CS.Engine.World.Active.Name ~= 'Login' then Travel('Login', nil, nil, PlayerData.ClearLua) end");
        _player.Wait(static () => Is("CS.Engine.World.Active.Name == 'Login' and not Manager 'LoadingManager'.isLoading"));
    }

    /// <summary>Signs in somebody new who has won everything: all doors are open, and all lessons still come.</summary>
    private void Enter(string go)
    {
        GoToTitle();
        Lua($$"""
            math.randomseed(1)
            PlayerData.Enter 'Visitor {{++_visitors}}'
            PlayerData.ServerData.won = {}
            for _, level in ipairs(Records 'LevelFactory') do PlayerData.ServerData.won[tostring(level.id)] = 'won' end
            PlayerData.Give(Config().goldItemId, 10000)
            {{go}}
            """);
    }

    private void Start()
    {
        TellFatal();
        EndGame();
        Log.Received += Hear;
        Folders.Installed = Path.GetFullPath(build.OutputFolder);
        StartedGame.Open(_home);
    }

    // A game that is ended in the middle of a journey may log errors about parts that are gone already. Those are no faults of the content.
    private void EndGame()
    {
        Log.Received -= Hear;
        StartedGame.Reset();
    }

    // What is missing shows as nothing, with a warning. A fight that is fought again has one, too.
    // A message whose text is fixed has its place alone where others have a stack trace.
    private void Hear(string text, string stack, LogType type)
    {
        if (type is LogType.Error || type is LogType.Warning && !text.Contains("SceneName:Battle"))
            Tell(stack == "" || stack.Contains('\n') ? text : $"{text}: {stack}");
    }

    // What ends on the error page, whose text may begin with the records that were running
    private void TellFatal()
    {
        if (CBus.Exists && CBus.Instance.errored)
            Tell($"{CBus.Instance._errorHandle.GetValueOrDefault("logString", CBus.Instance.errorMsg).Split('\n')[0]} {CBus.Instance.errorExtension}");
    }

    // What fails everywhere is told once.
    private void Tell(string failure)
    {
        if (_told.Add(failure = failure.Split('\n')[0].Trim()))
            build.Faults.Add(_tried, failure);
    }

    private static bool Is(string text) => CBus.Instance.luaEnv!.Run("return " + text) is [true, ..];

    private static void Lua(string text) => CBus.Instance.luaEnv!.Run(text);
}
