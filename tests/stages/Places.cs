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

    /// <summary>Adds a place such as "pinewatch_lit", its layers ten orders apart.</summary>
    public static void Add(string place, int order = 0, Material? material = null)
    {
        var middles = Middles[place.Split('_')[0]];
        for (var layer = 0; layer < Layers.Length; layer++)
            Stage.AddPicture($"scene/{place}_{Layers[layer]}", 960, middles[layer], order + layer * 10).Material = material;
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
    public static void AddVignette(int order) => Stage.AddPicture("scene/vignette", 960, 540, order).Size = new(19.2f, 10.8f);
}
