namespace QV.Core.Utils;

/// <summary>Compares texts.</summary>
public static class UtilsString
{
    /// <summary>Whether two texts differ; null equals an empty text.</summary>
    public static bool Diff(string? first, string? second) => (first ?? "") != (second ?? "");
}
