using System.Security.Cryptography;
using System.Text.Json;
using System.Text.Json.Nodes;
using Engine;

namespace Lanternline.Server;

/// <summary>The players' accounts. Only hashes of pass phrases and passes are stored.</summary>
public sealed class Accounts(string folder)
{
    private const int MostPasses = 8;

    private static readonly TimeSpan CodeLasts = TimeSpan.FromMinutes(5);

    private readonly string file = Path.Combine(folder, "accounts.json");
    private readonly Dictionary<string, (string Code, DateTime Until)> codes = [];
    private readonly Lock door = new();

    /// <param name="Phrase">None for a player who has only ever signed in with a code.</param>
    /// <param name="Phone">The phone that receives the codes for a new phrase.</param>
    /// <param name="Passes">Hashes of the passes with which machines sign in again, the oldest first.</param>
    private sealed record Account(PhraseShadow? Phrase, string Phone, string[] Passes);

    public JsonObject Create(string name, string phrase, string again, string phone)
    {
        if (name == "" || phrase == "" || phrase != again)
            return Answer.No("incomplete");
        lock (door)
        {
            var accounts = Read();
            return accounts.ContainsKey(name) ? Answer.No("taken") : Admit(accounts, name, new(PhraseShadow.Of(Sent(phrase)), phone, []));
        }
    }

    /// <param name="phrase">The phrase as the game sends it: hashed.</param>
    public JsonObject Enter(string name, string phrase)
    {
        lock (door)
        {
            var accounts = Read();
            if (!accounts.TryGetValue(name, out var account))
                return Answer.No("unknown");
            return account.Phrase?.Fits(phrase) == true ? Admit(accounts, name, account) : Answer.No("phrase");
        }
    }

    /// <summary>Signs in with the pass of an earlier visit.</summary>
    public JsonObject EnterByPass(string name, string pass)
    {
        lock (door)
            return Holds(name, pass) ? Answer.Ok(("token", pass), ("time", GameServer.Now)) : Answer.No("pass");
    }

    /// <summary>Signs in with the code that was sent to a phone, or with a phrase. A new number gets an account with the phrase that was sent.</summary>
    public JsonObject EnterByPhone(string phone, string code, string phrase)
    {
        lock (door)
        {
            var accounts = Read();
            var account = accounts.GetValueOrDefault(phone);
            // The name of one account may equal the phone number of another.
            if (!TakeCode(account?.Phone ?? phone, code) && account?.Phrase?.Fits(phrase) != true)
                return Answer.No("code");
            return Admit(accounts, phone, account ?? new(phrase == "" ? null : PhraseShadow.Of(Sent(phrase)), phone, []));
        }
    }

    /// <summary>No message is sent: the operator reads the code from the server's output.</summary>
    public JsonObject SendCode(string phone)
    {
        if (phone == "")
            return Answer.No("incomplete");
        var code = RandomNumberGenerator.GetInt32(1_000_000).ToString("000000");
        lock (door)
            codes[phone] = (code, DateTime.UtcNow + CodeLasts);
        Console.WriteLine($"The code for {phone} is {code}");
        return Answer.Ok();
    }

    public JsonObject ChangePhrase(string name, string code, string phrase)
    {
        lock (door)
        {
            var accounts = Read();
            if (!accounts.TryGetValue(name, out var account) || phrase == "" || !TakeCode(account.Phone, code))
                return Answer.No("code");
            // Machines that signed in with the old phrase must sign in again.
            return Admit(accounts, name, account with { Phrase = PhraseShadow.Of(Sent(phrase)), Passes = [] });
        }
    }

    public bool Holds(string name, string pass) => Read().TryGetValue(name, out var account) && account.Passes.Contains(HashOfPass(pass));

    public void Forget(string name, string pass)
    {
        lock (door)
        {
            var accounts = Read();
            accounts[name] = accounts[name] with { Passes = [.. accounts[name].Passes.Where(known => known != HashOfPass(pass))] };
            Write(accounts);
        }
    }

    private JsonObject Admit(SortedDictionary<string, Account> accounts, string name, Account account)
    {
        var pass = Convert.ToHexString(RandomNumberGenerator.GetBytes(32));
        accounts[name] = account with { Passes = [.. account.Passes.TakeLast(MostPasses - 1), HashOfPass(pass)] };
        Write(accounts);
        return Answer.Ok(("token", pass), ("time", GameServer.Now));
    }

    // Each code allows one try.
    private bool TakeCode(string phone, string code) => code != "" && codes.Remove(phone, out var sent) && sent.Code == code && DateTime.UtcNow < sent.Until;

    // The game sends the phrase hashed when it signs in, and plain when it signs up.
    private static string Sent(string phrase) => HashTool.CreateMD5(phrase).ToLowerInvariant();

    // A pass is random and as long as its hash, so one round is enough.
    private static string HashOfPass(string pass) => Convert.ToHexString(SHA256.HashData(System.Text.Encoding.UTF8.GetBytes(pass)));

    private SortedDictionary<string, Account> Read() =>
        EntryFile.Read<Account>(file, static account => account is { Phone: not null, Passes: not null } && account.Phrase?.IsWhole() != false);

    private void Write(SortedDictionary<string, Account> accounts) => KeptFile.Write(file, JsonSerializer.Serialize(accounts));
}
