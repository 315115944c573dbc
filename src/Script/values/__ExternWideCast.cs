namespace as3;

/// <summary>The array and conversion methods that scripts know.</summary>
public static class __ExternWideCast
{
    public static string join(object?[] self, object? separator) =>
        self.Length < 2 ? string.Concat(self.Select(TextForm.Of)) : string.Join(TextForm.Of(separator), self.Select(TextForm.Of));

    /// <summary>False, since a converter has no value of its own.</summary>
    public static bool ToBoolean(WideCast self) => false;
}
