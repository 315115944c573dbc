namespace R.Util;

/// <summary>Compares texts for which none and empty mean the same.</summary>
public static class UtilsString
{
    public static bool Diff(string? a, string? b) => (a ?? "") != (b ?? "");
}
