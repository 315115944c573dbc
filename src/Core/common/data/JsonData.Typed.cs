using QV.Core.Utils;

namespace QV.Core.Common.Data;

/// <summary>A record that can serialise itself, since it knows its own class.</summary>
public abstract class JsonData<TJson> : JsonData where TJson : JsonData
{
    public override string? ToString() => UtilsJson<TJson>.ConvertToJsonString(this as TJson, true);
}
