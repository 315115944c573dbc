namespace QV.Core.Common.Protocol.Data;

/// <summary>A record that can copy another's values and serialise itself to JSON.</summary>
public interface IJsonData : IDataBase
{
    void Init();
    void Reset();
    bool ApplyData(IJsonData? data, bool import);
    string? ToString();
}
