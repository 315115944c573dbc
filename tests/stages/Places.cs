namespace Stages;

/// <summary>The places of the content: land in three layers, each of which keeps its place in the design's 1920 × 1080.</summary>
public static class Places
{
    private static readonly string[] Layers = ["far", "middle", "near"];

    private static readonly Dictionary<string, float[]> Middles = new()
    {
        ["harbour"] = [390, 640, 792],
        ["pinewatch"] = [340, 510, 840],
        ["saltlamp"] = [415, 535, 950],
    };

    /// <summary>Adds a place such as "pinewatch_lit", its layers ten orders apart. It goes on, mirrored, past the sides of the design.</summary>
    public static void Add(string place, int order = 0, Material? material = null)
    {
        var middles = Middles[place.Split('_')[0]];
        for (var layer = 0; layer < Layers.Length; layer++)
            for (var tile = 0; tile < 9; tile++)
                AddTile($"scene/{place}_{Layers[layer]}", middles[layer], order + layer * 10, tile % 3 - 1, tile / 3 - 1).Material = material;
    }

    /// <summary>The place without light, and with it where a lamp shines.</summary>
    /// <param name="beam">Where the light lies in the world.</param>
    public static void AddInLight(string place, Rect beam)
    {
        var lit = new Material("Masked");
        lit.Values.Set("_MaskTex", Pictures.Find("effects/beam_mask")?.Texture);
        lit.Values.Set("_MaskArea", new Vector4(beam.x, beam.y, beam.width, beam.height));
        Add(place + "_hush");
        Add(place + "_lit", 1, lit);
        var shine = Stage.AddPicture("effects/beam", 0, 0, 30);
        shine.Owner.LocalPosition = beam.Centre;
        shine.Size = beam.Size;
    }

    /// <summary>Darkens the corners.</summary>
    public static void AddVignette(int order) => Stage.AddPicture("scene/vignette", 960, 540, order).Owner.Add<WholeView>();

    private static SpriteRenderer AddTile(string picture, float middle, int order, int across, int down)
    {
        var y = down == 0 ? middle : down * Screen.DesignHeight + (Screen.DesignHeight - middle);
        var tile = Stage.AddPicture(picture, Screen.DesignWidth * (across + 0.5f), y, order);
        (tile.FlipX, tile.FlipY) = (across != 0, down != 0);
        return tile;
    }
}
