using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace ServerConnect.Protocol;

/// <summary>What the game and its server must do alike. Signs requests, so that the server can authenticate them. Both salts are the server's and are set when the game is built.</summary>
public static class ServerUtil
{
    private const int ArgLength = 10;

    public static string argSalt = Environment.GetEnvironmentVariable("LANTERNLINE_ARG_SALT") ?? "";
    public static string sigSalt = Environment.GetEnvironmentVariable("LANTERNLINE_SIG_SALT") ?? "";

    /// <summary>Seconds by which this machine's clock is ahead of the server's.</summary>
    public static int TimeOffset => CBus.Instance.luaEnv?.Get<int>("PlayerData.serverTimeOffset") ?? 0;

    /// <summary>Parameters sorted by name, the order in which both sides sign them.</summary>
    public static SortedDictionary<string, object> NewParams(ScriptTable? values = null)
    {
        var result = new SortedDictionary<string, object>(StringComparer.Ordinal);
        foreach (var (key, value) in values?.ToSortedDictionary() ?? [])
            result.Add(key, value ?? throw new ArgumentException($"Parameter '{key}' has no value."));
        return result;
    }

    /// <summary>Adds the time, a check value and the signature to the parameters, and returns them as a form.</summary>
    public static IEnumerable<KeyValuePair<string, string>> GetData(
        SortedDictionary<string, object> parameters, string playerId, string platform, double firstAttempt, string methodName)
    {
        var timestamp = TimeTool.UnixTimeStamp() - TimeOffset;
        parameters["timestamp"] = timestamp;
        parameters["rty"] = firstAttempt.ToString("G15", CultureInfo.InvariantCulture);
        parameters["arg"] = Arg(timestamp);
        if (methodName != "")
            parameters["method"] = methodName;
        parameters["pid"] = playerId;
        parameters["platform"] = platform;
        parameters["subarea"] = "1";
        parameters["version"] = "1.0.0";
        parameters.Remove("sig");
        parameters["sig"] = Signature(parameters);
        return BuildFormFromDic(parameters);
    }

    /// <summary>A passphrase as the game sends it when it signs in. When it signs up, it sends the phrase itself.</summary>
    public static string HashOf(string phrase) => HashTool.CreateMD5(phrase).ToLowerInvariant();

    public static string Arg(int timestamp) => HashTool.CreateMD5(timestamp + argSalt)[..ArgLength].ToLowerInvariant();

    public static string Signature(SortedDictionary<string, object> parameters)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.MD5);
        // Part by part, since a player's save may have megabytes.
        foreach (var part in parameters.SelectMany(static entry => new[] { "&", entry.Key, "=", Text(entry.Value) }).Skip(1).Append(sigSalt))
            hash.AppendData(Encoding.UTF8.GetBytes(part));
        return Convert.ToHexStringLower(hash.GetHashAndReset());
    }

    /// <summary>Only texts and whole numbers can be sent.</summary>
    public static List<KeyValuePair<string, string>> BuildFormFromDic(SortedDictionary<string, object> parameters) =>
        [.. parameters.Select(entry => new KeyValuePair<string, string>(entry.Key, entry.Value switch
        {
            string or int => Text(entry.Value),
            long number => Text(unchecked((int)number)),
            _ => throw new ArgumentException($"ServerUtil BuildFormFromDic paramDic DataName : {entry.Key} is not allow type {entry.Value?.GetType().Name}"),
        }))];

    private static string Text(object value) => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";
}
