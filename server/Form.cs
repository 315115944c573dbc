using ServerConnect.Protocol;

namespace Lanternline.Server;

/// <summary>The fields that a request came with; a missing one is an empty text.</summary>
public sealed class Form(Dictionary<string, string> fields, string asker)
{
    /// <summary>The address that the request came from.</summary>
    public string Asker => asker;

    public string this[string name] => fields.GetValueOrDefault(name, "");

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
        new(request.HasFormContentType ? (await request.ReadFormAsync()).ToDictionary(field => field.Key, field => field.Value.ToString()) : [], request.HttpContext.Connection.RemoteIpAddress?.ToString() ?? "");
}
