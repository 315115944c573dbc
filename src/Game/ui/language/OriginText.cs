/// <summary>Puts one of the texts that need no data on its label.</summary>
public class OriginText : Component
{
    public string key = "";

    protected override void OnCreated()
    {
        if (OriginTexts.Find(key) is { } text && Get<Label>() is { } label)
            label.Text = text;
    }
}
