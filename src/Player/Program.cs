using System.Reflection;
using Engine.Desktop;
using Lanternline;

Log.Written += (text, stack, type) =>
    (type == LogType.Log ? Console.Out : Console.Error).WriteLine(type == LogType.Exception ? stack : text);
foreach (var kept in typeof(GameProgram).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>())
    if (kept is { Value.Length: > 0 } && Environment.GetEnvironmentVariable(kept.Key) is null)
        Environment.SetEnvironmentVariable(kept.Key, kept.Value);
try
{
    return Run(CommandLine.Parse(args));
}
catch (Exception failure) when (failure is FormatException or IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine(failure.Message);
    Console.Error.WriteLine(CommandLine.Usage);
    return 2;
}
catch (Exception failure) when (failure is InvalidOperationException or DllNotFoundException or EntryPointNotFoundException)
{
    Log.Error(failure.Message);
    return 3;
}

static int Run(CommandLine line)
{
    if (ProgramOf(line) is not { } program)
        return 2;
    var rehearsal = line.Rehearsal is { } file ? ReadRehearsal(file, isOfGame: line.Stage is null) : null;
    Platform.OpensPrograms = rehearsal is null;
    var (width, height) = line.Width > 0 ? (line.Width, line.Height) : rehearsal is null ? (0, 0) : (Screen.DesignWidth, Screen.DesignHeight);
    using var window = new GameWindow(new(Platform.Product, width, height, rehearsal is null, ReadIcon()), hasSound: rehearsal is null);
    program.Start();
    var result = 0;
    if (rehearsal is null)
        window.Run();
    else
        result = rehearsal.Run(window, program);
    GameLoop.ShutDown();
    return result;
}

static IProgram? ProgramOf(CommandLine line)
{
    if (line.Stage is null)
        return new GameProgram(line.Scripts);
#if FOR_PLAYERS
    Console.Error.WriteLine("The stages are for developers.");
#else
    if (StageProgram.Find(line.Stage) is { } stage)
        return new StageProgram(stage);
    Console.Error.WriteLine($"There is no stage '{line.Stage}'. These are: {string.Join(", ", StageProgram.All.Select(type => type.Name.Replace("Stage", "").ToLowerInvariant()))}");
#endif
    return null;
}

static Rehearsal ReadRehearsal(string file, bool isOfGame)
{
    var (lines, expectsError, isFirstStart) = RehearsalLine.Read(File.ReadLines(file));
    // Only rehearsals of the first start show the user agreement.
    if (isOfGame && !isFirstStart && !FolderHold.IsElsewhere)
        Preferences.Set("UserAgreementConfirm", 1);
    return new(lines, expectsError, Path.GetDirectoryName(Path.GetFullPath(file))!);
}

static byte[] ReadIcon()
{
    using var stream = typeof(IProgram).Assembly.GetManifestResourceStream("icon.png")!;
    var bytes = new byte[stream.Length];
    stream.ReadExactly(bytes);
    return bytes;
}
