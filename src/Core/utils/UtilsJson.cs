/*
 * Wraps the JSON serializer so that callers get null instead of an exception, with the error
 * logged. Both directions take their options from StoredFields; only writing checks that the
 * record is valid, so a caller that reads has to check Valid itself.
 */
using System.Text.Json;
using QV.Core.Common.Protocol.Data;

namespace QV.Core.Utils;

/// <summary>Converts records to and from JSON.</summary>
public static class UtilsJson<TJson> where TJson : class, IDataBase
{
    /// <summary>Returns null if the record is missing or invalid.</summary>
    public static string? ConvertToJsonString(TJson? json, bool pretty = false)
    {
        if (json is not { Valid: true })
            return null;
        try
        {
            // Passes the runtime type, since TJson may be a base type or interface whose own
            // members would leave out those of the actual record.
            return JsonSerializer.Serialize(json, json.GetType(), pretty ? StoredFields.Pretty : StoredFields.Compact);
        }
        catch (Exception error)
        {
            Engine.Log.Error($"UtilsJson::ConvertToJsonString():Target:{typeof(TJson).Name} Error:{error.Message} Exception:{error.GetType().Name}\n  StackTrace:{error.StackTrace}");
            return null;
        }
    }

    /// <summary>
    /// Null can mean an empty text, a logged failure or the JSON literal null, which is not logged.
    /// </summary>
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
            // Doesn't log the text, which may have been stored encrypted.
            Engine.Log.Error($"UtilsJson::ConvertFromJsonString():Target:{typeof(TJson).Name}\n  Length:{json.Length} Error:{error.Message} Exception:{error.GetType().Name}\n  StackTrace:{error.StackTrace}");
            return null;
        }
    }
}
