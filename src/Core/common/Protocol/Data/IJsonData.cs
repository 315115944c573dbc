namespace QV.Core.Common.Protocol.Data;

/// <summary>A record that takes over another's values and writes itself as JSON.</summary>
public interface IJsonData : IDataBase
{
    void Init();
    void Reset();
    bool ApplyData(IJsonData? data, bool import);
    string? ToString();
}
