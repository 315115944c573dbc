using System.Net;
using ServerConnect.Protocol;

namespace Lanternline.Server;

/// <summary>The fields that a request came with; a missing one is an empty text.</summary>
public sealed class Form(Dictionary<string, string> fields, string asker)
{
    // Far above what the game lets players type.
    private const int LongestField = 200;

    /// <summary>An IPv6 caller has at least all addresses that begin with the same bytes, this many.</summary>
    public const int NetworkLength = 8;

    /// <summary>Where the request came from, as <see cref="AskerOf"/> tells it.</summary>
    public string Asker => asker;

    public string this[string name] => fields.GetValueOrDefault(name, "");

    /// <summary>Whether no field is longer than a name or a phrase can be.</summary>
    public bool IsShort => fields.Values.All(static value => value.Length <= LongestField);

    /// <summary>Whether the request comes from the game: both sides know the salts of the two check values.</summary>
    public bool IsSigned
    {
        get
        {
            var values = ServerUtil.NewParams();
            foreach (var (name, value) in fields)
                values[name] = value;
            values.Remove("sig");
            return int.TryParse(this["timestamp"], out var time) && this["arg"] == ServerUtil.Arg(time) && this["sig"] == ServerUtil.Signature(values);
        }
    }

    public static async Task<Form> ReadAsync(HttpRequest request) =>
        new(request.HasFormContentType ? (await request.ReadFormAsync()).ToDictionary(field => field.Key, field => field.Value.ToString()) : [], AskerOf(request.HttpContext));

    /// <summary>The IPv4 address that a request came from, or its IPv6 network.</summary>
    public static string AskerOf(HttpContext context, int length = NetworkLength)
    {
        var address = context.Connection.RemoteIpAddress ?? IPAddress.None;
        var bytes = (address.IsIPv4MappedToIPv6 ? address.MapToIPv4() : address).GetAddressBytes();
        return Convert.ToHexString(bytes.AsSpan(0, Math.Min(bytes.Length, length)));
    }
}
