namespace QV.Core.Utils;

/// <summary>The text of a caught error, as the log shows it.</summary>
internal static class Failure
{
    public static string Text(string head, Exception error)
    {
        var name = error.GetType().Name;
        return $"{head}\n  Exception:{name} Exception:{name}\n  Error:{error.Message} Exception:{name}\n  StackTrace:{error.StackTrace}";
    }
}
