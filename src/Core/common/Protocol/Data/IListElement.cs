namespace QV.Core.Common.Protocol.Data;

/// <summary>A record that a list finds by its key.</summary>
public interface IListElement
{
    string Key { get; }
}
