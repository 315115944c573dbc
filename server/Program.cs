using Lanternline.Server;

try
{
    var settings = ServerSettings.Parse(args);
    using var app = GameServer.Build(settings);
    app.Start();
    app.Logger.LogInformation("The server answers at {Address} and keeps its files in {Folder}", app.Urls.First(), settings.Data);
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
