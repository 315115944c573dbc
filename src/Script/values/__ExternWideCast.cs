namespace as3;

/// <summary>What scripts call on arrays and conversions as if it were theirs.</summary>
public static class __ExternWideCast
{
    public static string join(object?[] self, object? sp) =>
        self.Length < 2 ? string.Concat(self.Select(TextForm.Of)) : string.Join(TextForm.Of(sp), self.Select(TextForm.Of));

    public static bool ToBoolean(WideCast self) => false;
}
