using System.Diagnostics;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using Lanternline.Server;
using ServerConnect.Protocol;

namespace Bench;

/// <summary>A game server in a process of its own, which ends by being killed. Its players are called by numbers.</summary>
internal sealed class ServerRun : IDisposable
{
    private const string Phrase = "lamp";
    private const string Pass = "pass";

    private static readonly HttpClient Client = new();

    private readonly Process _process;
    private readonly string _address;

    public ServerRun(string folder)
    {
        string[] command = [Path.Combine(AppContext.BaseDirectory, "server.dll"), "--port", "0", "--developer", "--data", folder];
        _process = Process.Start(new ProcessStartInfo("dotnet", command) { RedirectStandardOutput = true })!;
        var greeting = _process.StandardOutput.ReadLine() ?? throw new InvalidOperationException("The server doesn't start.");
        _address = greeting.Split(' ').First(static word => word.StartsWith("http:"));
    }

    public double Megabytes
    {
        get
        {
            _process.Refresh();
            return _process.WorkingSet64 / 1048576.0;
        }
    }

    /// <summary>Makes a server's folder with accounts. They share a phrase, since hashing one for each would take hours.</summary>
    public static string FolderWith(int accounts)
    {
        var folder = Directory.CreateTempSubdirectory("server").FullName;
        var (players, phrase, pass) = (JsonSerializer.Serialize(Enumerable.Range(0, accounts)), PhraseShadow.Of(Hashed(Phrase)), SHA256.HashData(Encoding.UTF8.GetBytes(Pass)));
        using var database = Database.Open(folder);
        database.Run($"INSERT INTO accounts SELECT value, {phrase.Salt}, {phrase.Hash}, '', 0 FROM json_each({players})");
        database.Run($"INSERT INTO passes (name, hash, used) SELECT name, {Convert.ToHexString(pass)}, 1 FROM accounts");
        return folder;
    }

    public void SignIn(int player) => Post("/login_account/", [new("username", $"{player}"), new("password", Hashed(Phrase))]);

    /// <param name="request">The number that tells a new request from a repeated one.</param>
    public JsonNode Ask(int player, string method, int request, string data = "")
    {
        var values = ServerUtil.NewParams();
        (values["pid"], values["method"], values["rty"], values["token"], values["data"]) = ($"{player}", method, request, Pass, data);
        (values["timestamp"], values["arg"]) = (0, ServerUtil.Arg(0));
        values["sig"] = ServerUtil.Signature(values);
        return Post("/api/", ServerUtil.BuildFormFromDic(values));
    }

    public void Dispose()
    {
        _process.Kill();
        _process.WaitForExit();
        _process.Dispose();
    }

    private JsonNode Post(string path, List<KeyValuePair<string, string>> form)
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, _address + path) { Content = new FormUrlEncodedContent(form) };
        using var response = Client.Send(request);
        var answer = JsonNode.Parse(response.Content.ReadAsStream())!;
        return (bool)answer["ok"]! ? answer : throw new InvalidOperationException($"The server refuses {path}: {answer}");
    }

    private static string Hashed(string phrase) => HashTool.CreateMD5(phrase).ToLowerInvariant();
}
