namespace Engine;

/// <summary>A text or any other data file of the content.</summary>
public sealed class TextAsset(byte[] bytes) : Asset
{
    private string? _text;

    public byte[] Bytes { get; } = bytes;

    public string Text => _text ??= System.Text.Encoding.UTF8.GetString(Bytes);
}
