namespace Engine;

/// <summary>A text or any other bytes that came with the content.</summary>
public sealed class TextAsset(byte[] bytes) : Asset
{
    private string? _text;

    public byte[] Bytes { get; } = bytes;

    public string Text => _text ??= System.Text.Encoding.UTF8.GetString(Bytes);
}
