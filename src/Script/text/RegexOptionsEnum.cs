namespace as3;

/// <summary>The flags of the scripts' regular expressions.</summary>
[Flags]
public enum RegexOptionsEnum
{
    None = 0,
    IgnoreCase = 1,
    Multiline = 2,
    ExplicitCapture = 4,
    Singleline = 16,
    IgnorePatternWhitespace = 32,
    RightToLeft = 64,
    ECMAScript = 256,
    CultureInvariant = 512,
    Global = 1024,
}
