using QV.Core.Utils;

namespace QV.Core.Common.Data;

/// <summary>A record that knows its own class, and so its JSON text.</summary>
public abstract class JsonData<TJson> : JsonData where TJson : JsonData
{
    public override string? ToString() => UtilsJson<TJson>.ConvertToJsonString(this as TJson, true);
}
