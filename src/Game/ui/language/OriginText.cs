/// <summary>Puts one of the texts that need no data on its label, or on the board beside it in the world.</summary>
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
