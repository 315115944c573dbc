using System.Security.Cryptography;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using ServerConnect.Protocol;

namespace Lanternline.Server;

/// <summary>The players' accounts. Only hashes of pass phrases and passes are stored.</summary>
public sealed partial class Accounts(Database database, ILogger log)
{
    // As many that machines have used, and as many that nobody has: a machine that tries again, since an answer was slow, gets another pass each time.
    private const int MaxPasses = 8;

    private static readonly TimeSpan CodeLasts = TimeSpan.FromMinutes(5);

    private readonly Dictionary<(string Phone, string Asker), (string Code, DateTime Until)> _codes = [];

    /// <param name="Phrase">None for a player who has only ever signed in with a code.</param>
    /// <param name="Phone">The phone that receives the codes for a new phrase.</param>
    /// <param name="HasPhone">Whether a code has proved that the phone is the player's; anybody can name one.</param>
    private sealed record Account(PhraseShadow? Phrase, string Phone, bool HasPhone = false);

    public JsonObject Create(string name, string phrase, string again, string phone)
    {
        if (name == "" || phrase == "" || phrase != again)
            return Answer.No("incomplete");
        var shadow = PhraseShadow.Of(ServerUtil.HashOf(phrase));
        return Admit(name, known => known is null ? new(shadow, phone) : null, "taken");
    }

    /// <param name="phrase">The phrase as the game sends it: hashed.</param>
    public JsonObject Enter(string name, string phrase)
    {
        if (Find(name) is not { } account)
            return Answer.No("unknown");
        return account.Phrase?.Fits(phrase) == true ? Admit(name, known => known?.Phrase == account.Phrase ? known : null, "phrase") : Answer.No("phrase");
    }

    /// <summary>Signs in with the pass of an earlier visit.</summary>
    public JsonObject EnterByPass(string name, string pass) =>
        Holds(name, pass) ? Answer.OkWithTime(("token", pass)) : Answer.No("pass");

    /// <summary>Signs in with the code that was sent to a phone, or with a phrase. A new number gets an account with the phrase that was sent.</summary>
    /// <param name="phrase">Hashed when the game signs in, plain when it signs up.</param>
    /// <param name="asker">The address from which the request comes.</param>
    public JsonObject EnterByPhone(string phone, string code, string phrase, string asker)
    {
        phrase = phrase == "" || HashForm().IsMatch(phrase) ? phrase : ServerUtil.HashOf(phrase);
        var account = Find(phone);
        var hasPhrase = phrase != "" && account?.Phrase?.Fits(phrase) == true;
        // The name of one account may equal the phone number of another.
        var hasPhone = TakeCode(account?.Phone ?? phone, code, asker);
        if (!hasPhone && !hasPhrase)
            return Answer.No("code");
        if (account is not null && (account.HasPhone || hasPhrase))
            return Admit(phone, known => known is not null && known.Phrase == account.Phrase ? known with { HasPhone = known.HasPhone || hasPhone } : null, "code");
        // An account that another person has made with this number gets its owner's phrase, and lets nobody else in any more.
        var shadow = phrase == "" ? null : PhraseShadow.Of(phrase);
        return Admit(phone, known => known?.HasPhone == true ? null : new(shadow, account?.Phone ?? phone, HasPhone: true), "code");
    }

    /// <summary>No message is sent: the operator reads the code from the server's output.</summary>
    /// <param name="asker">The address from which the request comes. The code is good only there, so that no other request uses it up or replaces it.</param>
    public JsonObject SendCode(string phone, string asker)
    {
        if (phone == "")
            return Answer.No("incomplete");
        var code = RandomNumberGenerator.GetInt32(100_000_000).ToString("00000000");
        lock (_codes)
        {
            foreach (var (key, sent) in _codes)
                if (sent.Until < DateTime.UtcNow)
                    _codes.Remove(key);
            _codes[(phone, asker)] = (code, DateTime.UtcNow + CodeLasts);
        }
        log.LogInformation("The code for {Phone} is {Code}", GameServer.Visible(phone), code);
        return Answer.Ok();
    }

    public JsonObject ChangePhrase(string name, string code, string phrase, string asker)
    {
        if (Find(name) is not { } account || phrase == "" || !TakeCode(account.Phone, code, asker))
            return Answer.No("code");
        var shadow = PhraseShadow.Of(ServerUtil.HashOf(phrase));
        return Admit(name, _ => new(shadow, account.Phone, HasPhone: true), "code");
    }

    /// <summary>Whether a pass counts; from then on it is one that its machine uses.</summary>
    public bool Holds(string name, string pass)
    {
        database.Run($"UPDATE passes SET used = 1 WHERE name = {name} AND hash = {HashOf(pass)} AND NOT used");
        return database.Text($"SELECT name FROM passes WHERE name = {name} AND hash = {HashOf(pass)}") is not null;
    }

    public void Forget(string name, string pass) => database.Run($"DELETE FROM passes WHERE name = {name} AND hash = {HashOf(pass)}");

    private Account? Find(string name) => database.Read($"SELECT phone, has_phone, salt, hash FROM accounts WHERE name = {name}",
        static row => new Account(row.IsDBNull(2) ? null : new(row.GetString(2), row.GetString(3)), row.GetString(0), row.GetBoolean(1))).FirstOrDefault();

    /// <summary>Gives out a pass for an account.</summary>
    /// <param name="change">Gets the account as it is now, and returns what it becomes, or none if another request has changed it in the meantime.</param>
    private JsonObject Admit(string name, Func<Account?, Account?> change, string refusal) => database.Do(() =>
    {
        var known = Find(name);
        if (change(known) is not { } account)
            return Answer.No(refusal);
        // Machines that signed in with the old phrase must sign in again.
        if (account.Phrase != known?.Phrase)
            database.Run($"DELETE FROM passes WHERE name = {name}");
        var pass = Convert.ToHexString(RandomNumberGenerator.GetBytes(32));
        database.Run($"INSERT OR REPLACE INTO accounts VALUES ({name}, {account.Phrase?.Salt}, {account.Phrase?.Hash}, {account.Phone}, {account.HasPhone})");
        database.Run($"INSERT INTO passes (name, hash, used) VALUES ({name}, {HashOf(pass)}, 0)");
        database.Run($"""
            DELETE FROM passes WHERE number IN (
                SELECT number FROM (SELECT number, row_number() OVER (PARTITION BY used ORDER BY number DESC) AS place FROM passes WHERE name = {name})
                WHERE place > {MaxPasses})
            """);
        return Answer.OkWithTime(("token", pass));
    });

    // Each code allows one try.
    private bool TakeCode(string phone, string code, string asker)
    {
        lock (_codes)
            return code != "" && _codes.Remove((phone, asker), out var sent) && sent.Code == code && DateTime.UtcNow < sent.Until;
    }

    [GeneratedRegex("^[0-9a-f]{32}$")]
    private static partial Regex HashForm();

    // A pass is random and as long as its hash, so one round is enough.
    internal static string HashOf(string pass) => Convert.ToHexString(SHA256.HashData(System.Text.Encoding.UTF8.GetBytes(pass)));
}
