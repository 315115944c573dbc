namespace R.Util;

/// <summary>Compares texts for which none and empty mean the same. The game doesn't use this.</summary>
public static class UtilsString
{
    public static bool Diff(string? a, string? b) => (a ?? "") != (b ?? "");
}
