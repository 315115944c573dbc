namespace as3;

/// <summary>Encodings by name, with those of old text files such as "gb2312".</summary>
internal static class TextEncodings
{
    static TextEncodings() => Encoding.RegisterProvider(CodePagesEncodingProvider.Instance);

    public static Encoding Of(string name) => Encoding.GetEncoding(name);
}
