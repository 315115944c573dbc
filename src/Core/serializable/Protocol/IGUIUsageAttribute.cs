namespace QV.Core.GUIEx.Protocol.Usage;

/// <summary>What an editor needs to know to show records of a class.</summary>
public interface IGUIUsageAttribute
{
    string? Caption { get; }
    string? Icon { get; }
    string? Tips { get; }
    string? PropertyKey { get; }
}
