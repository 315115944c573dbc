namespace R;

/// <summary>Where a record's element lies in a file's text. It is read only when somebody wants the record.</summary>
public sealed record ConfigPlace(string Text, int Start, int End)
{
    public ConfigRow Read() => ConfigRow.Read(Text[Start..End]);
}
