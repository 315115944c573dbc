using Lanternline.Server;

try
{
    var settings = ServerSettings.Parse(args);
    var app = GameServer.Build(settings);
    Console.WriteLine($"The server answers at {settings.Address} and keeps its files in {settings.Data}");
    app.Run();
    return 0;
}
catch (Exception failure) when (failure is FormatException or IOException)
{
    Console.Error.WriteLine(failure.Message);
    Console.Error.WriteLine(ServerSettings.Usage);
    return 2;
}
