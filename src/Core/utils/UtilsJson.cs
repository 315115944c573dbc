using System.Text.Json;
using QV.Core.Common.Protocol.Data;

namespace QV.Core.Utils;

/// <summary>Records to and from JSON text.</summary>
public static class UtilsJson<TJson> where TJson : class, IDataBase
{
    /// <summary>Nothing for a record that is absent or not valid.</summary>
    public static string? ConvertToJsonString(TJson? json, bool pretty = false)
    {
        if (json is not { Valid: true })
            return null;
        try
        {
            return JsonSerializer.Serialize(json, json.GetType(), pretty ? StoredFields.Pretty : StoredFields.Compact);
        }
        catch (Exception error)
        {
            Engine.Log.Error($"UtilsJson::ConvertToJsonString():Target:{typeof(TJson).Name} Error:{error.Message} Exception:{error.GetType().Name}\n  StackTrace:{error.StackTrace}");
            return null;
        }
    }

    public static TJson? ConvertFromJsonString(string? json)
    {
        if (string.IsNullOrEmpty(json))
            return null;
        try
        {
            return JsonSerializer.Deserialize<TJson>(json, StoredFields.Compact);
        }
        catch (Exception error)
        {
            // The text itself may hold what was stored encrypted, so it stays out of the log.
            Engine.Log.Error($"UtilsJson::ConvertFromJsonString():Target:{typeof(TJson).Name}\n  Length:{json.Length} Error:{error.Message} Exception:{error.GetType().Name}\n  StackTrace:{error.StackTrace}");
            return null;
        }
    }
}
