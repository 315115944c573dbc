using Lanternline.Server;

try
{
    var settings = ServerSettings.Parse(args);
    using var app = GameServer.Build(settings);
    app.Start();
    Console.WriteLine($"The server answers at {app.Urls.First()} and keeps its files in {settings.Data}");
    app.WaitForShutdown();
    return 0;
}
catch (Exception failure) when (failure is FormatException or IOException)
{
    Console.Error.WriteLine(failure.Message);
    if (failure is FormatException)
        Console.Error.WriteLine(ServerSettings.Usage);
    return 2;
}
