namespace QV.Core.Utils;

/// <summary>The test whether a text changed.</summary>
public static class UtilsString
{
    /// <summary>Absent and empty count as equal.</summary>
    public static bool Diff(string? first, string? second) => (first ?? "") != (second ?? "");
}
