namespace as3;

/// <summary>Encodings by name, including legacy ones such as "gb2312".</summary>
internal static class TextEncodings
{
    static TextEncodings() => Encoding.RegisterProvider(CodePagesEncodingProvider.Instance);

    public static Encoding Of(string name) => Encoding.GetEncoding(name);
}
