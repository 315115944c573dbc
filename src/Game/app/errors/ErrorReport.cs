using System.Text;
using System.Text.Json;
using LoomC.DataStruct.Binary;
using LoomC.Encoders;

/// <summary>The report that the game sends after a fatal error.</summary>
internal static class ErrorReport
{
    /// <summary>Where reports go; the host is that of the game server.</summary>
    public static string Endpoint => GameSetting.Instance.serverAdress.TrimEnd('/') + ":8157/bug_report_detail";

    /// <summary>Creates the request, with the form's fields in their fixed order.</summary>
    /// <param name="luaLog">What Lua has collected, as JSON; may be empty.</param>
    /// <param name="traceLength">How many characters of the encoded stack trace identify the failure.</param>
    /// <param name="bug">Sent in place of the compressed log.</param>
    public static WebRequest Post(string address, string luaLog, int traceLength, string bug = "") => WebRequest.Post(address,
    [
        new("feature", Feature(luaLog, traceLength)),
        new("uid", Find(luaLog, "UserInfo", info => info.TryGetProperty("uid", out var uid) ? uid.ToString() : null) ?? "-1"),
        new("server_id", GameSetting.Instance.serverId),
        new("bug", bug == "" ? Transcode(luaLog) : bug),
    ]);

    /// <summary>Compresses a text and encodes it as Base64.</summary>
    public static string Transcode(string text) => Convert.ToBase64String(BinaryUtils.Compress(text));

    private static string Feature(string luaLog, int traceLength)
    {
        var bus = CBus.Instance;
        var trace = Convert.ToBase64String(Encoding.UTF8.GetBytes(bus._errorHandle.GetValueOrDefault("stackTrace", "")));
        var panel = Find(luaLog, "UIList", list => list.EnumerateArray().LastOrDefault() is { ValueKind: JsonValueKind.Object } last && last.TryGetProperty("n", out var name) ? name.ToString() : null);
        return $"{bus._errorHandle.GetValueOrDefault("logString")}/_{panel}_{bus.currentFrame}_{GameSetting.Instance.version}_{trace.AsSpan(Math.Min(1, trace.Length), Math.Clamp(trace.Length - 1, 0, traceLength))}";
    }

    // A malformed log must not prevent the report.
    private static string? Find(string luaLog, string part, Func<JsonElement, string?> read)
    {
        try
        {
            using var log = JsonDocument.Parse(luaLog);
            return log.RootElement.TryGetProperty(part, out var element) ? read(element) : null;
        }
        catch (Exception failure) when (failure is JsonException or InvalidOperationException)
        {
            return null;
        }
    }
}
