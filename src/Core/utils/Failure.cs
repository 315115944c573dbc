namespace QV.Core.Utils;

/// <summary>Formats a caught exception for the log.</summary>
internal static class Failure
{
    public static string Text(string head, Exception error)
    {
        var name = error.GetType().Name;
        return $"{head}\n  Exception:{name} Exception:{name}\n  Error:{error.Message} Exception:{name}\n  StackTrace:{error.StackTrace}";
    }
}
