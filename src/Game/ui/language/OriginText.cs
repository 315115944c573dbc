/// <summary>Shows a text that needs no config data, on the label or the text renderer of its object.</summary>
public class OriginText : Component
{
    public string key = "";

    protected override void OnCreated() => Write();

    /// <summary>Writes the text in the player's present language.</summary>
    internal void Write()
    {
        if (OriginTexts.Find(key) is not { } text)
            return;
        if (Get<Label>() is { } label)
            label.Text = text;
        if (Get<TextRenderer>() is { } written)
            written.Text = text;
    }
}
