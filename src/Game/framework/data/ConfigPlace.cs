namespace R;

/// <summary>The place of a record's element in a file's text. It is parsed only when the record is needed.</summary>
public sealed record ConfigPlace(string Text, int Start, int End)
{
    public ConfigRow Read() => ConfigRow.Read(Text.AsMemory(Start..End));
}
