/// <summary>Shows a text that needs no config data, on the label or the text renderer of its object.</summary>
public class OriginText : Component
{
    public string key = "";

    protected override void OnCreated()
    {
        if (OriginTexts.Find(key) is not { } text)
            return;
        if (Get<Label>() is { } label)
            label.Text = text;
        if (Get<TextRenderer>() is { } written)
            written.Text = text;
    }
}
