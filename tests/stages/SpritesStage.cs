namespace Stages;

/// <summary>Sprites: mirrored, tinted, grey, flashing, outlined, stretched as nine-slices, and cards by sorting order.</summary>
public sealed class SpritesStage : Stage
{
    protected override void OnCreated()
    {
        AddFlatCamera().Background = Color.FromBits(0x323f78ff);
        AddPicture("train/engine", 1340, 250, scale: 0.7f);
        AddPicture("train/engine", 560, 250, scale: 0.7f).FlipX = true;
        string[] cards = ["red", "blue", "yellow", "green", "purple"];
        for (var index = 0; index < cards.Length; index++)
            AddPicture($"cards/card_{cards[index]}", 300 + index * 150, 640, order: index == 2 ? 10 : index).Owner.LocalEulerAngles = new(0, 0, (2 - index) * 4);
        var outlined = AddPicture("icons/lamp", 1180, 560, scale: 1.5f);
        outlined.Material = new("Outline");
        outlined.Values.Set("_OutlineColor", Color.FromBits(0xffcf73ff));
        outlined.Values.Set("_OutlineWidth", 4);
        AddPicture("icons/lamp", 1340, 560, scale: 1.5f).Values.Set("_Is_Gray", 1);
        AddPicture("icons/lamp", 1500, 560, scale: 1.5f).Values.Set("_FillColor", new Color(1, 1, 1, 0.7f));
        AddPicture("icons/lamp", 1660, 560, scale: 1.5f).Values.Set("_Alpha", 0.4f);
        AddPanel("ui/panel", 1240, 800, 300, 200);
        AddPanel("ui/panel_paper", 1600, 800, 360, 240);
        AddPanel("ui/button", 1240, 980, 300, 72);
    }

    private static void AddPanel(string picture, float x, float y, float width, float height)
    {
        var panel = AddPicture(picture, x, y);
        panel.IsSliced = true;
        panel.Size = new(width / Renderer.PixelsPerUnit, height / Renderer.PixelsPerUnit);
    }
}
