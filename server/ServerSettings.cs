using Engine;

namespace Lanternline.Server;

/// <summary>How the server was started.</summary>
public sealed record ServerSettings
{
    public const string Usage = """
        dotnet run -c Release --project server -- [OPTION …]
          --port NUMBER      8157 if missing
          --everywhere       answers other machines too
          --data FOLDER      where accounts and players are kept
          --updates FOLDER   what "authoring publish" has written, for players to fetch
          --patch FILE       a signed patch that every player gets on asking for news, as Base64
          --developer        lets testers change what players own
        """;

    public int Port { get; private init; } = 8157;
    public bool IsForAll { get; private init; }
    public bool IsForDevelopers { get; private init; }
    public string? Updates { get; private init; }
    public string? Patch { get; private init; }
    public string Data { get; private init; } = Folders.OfProgram(Platform.Product + "Server");

    /// <summary>Port 0 stands for any free port.</summary>
    public string Address => $"http://{(IsForAll ? "0.0.0.0" : "127.0.0.1")}:{Port}";

    /// <exception cref="FormatException">There is no such option, or its value is wrong; the message names it.</exception>
    public static ServerSettings Parse(IEnumerable<string> arguments)
    {
        var settings = new ServerSettings();
        var waiting = new Queue<string>(arguments);
        while (waiting.TryDequeue(out var option))
            settings = option switch
            {
                "--everywhere" => settings with { IsForAll = true },
                "--developer" => settings with { IsForDevelopers = true },
                "--port" when waiting.TryDequeue(out var value) && ushort.TryParse(value, out var port) => settings with { Port = port },
                "--data" when waiting.TryDequeue(out var folder) => settings with { Data = Path.GetFullPath(folder) },
                "--updates" when waiting.TryDequeue(out var folder) && Directory.Exists(folder) => settings with { Updates = Path.GetFullPath(folder) },
                "--patch" when waiting.TryDequeue(out var file) && File.Exists(file) => settings with { Patch = Path.GetFullPath(file) },
                _ => throw new FormatException($"'{option}' is not understood, or what belongs behind it is missing."),
            };
        return settings;
    }
}
