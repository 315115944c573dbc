/*
 * Shows a row of kettles, each with its own renderer values, above a hand of cards that raises one
 * card after another. OnCreated builds both and calls OnFrame once itself, so the cards have their
 * places from the start. AddCard gathers pictures and texts under one SortingGroup; OnFrame then
 * moves, scales and sorts whole cards, and reaches inside only for the part named Glow.
 */
namespace Stages;

/// <summary>A hand of cards, each put together from sprites and texts that sort as one, and a row of kettles with values of their own.</summary>
public sealed class SpritesStage : Stage
{
    private static readonly (string Color, string Art, string Name, string Text, string Cost)[] Cards =
    [
        ("red", "full_shovel", "Full Shovel", "Bruno hits the front\nfoe for 180. Staggers.", "3"),
        ("blue", "hold_the_light", "Hold the Light", "Shield the crew\nfor 120. Lasts 8 s.", "2"),
        ("yellow", "borrowed_wick", "Borrowed Wick", "Gain 2 energy.\nDraw 1 card.", "0"),
        ("green", "tea_break", "Tea Break", "Heal the crew for 90.\nClear one trouble.", "2"),
        ("purple", "mark_the_dark", "Mark the Dark", "The marked foe takes\n30 more for 6 s.", "1"),
        ("black", "damp_wick", "Damp Wick", "Cannot be played.\nDries out in 12 s.", ""),
    ];

    private readonly List<SceneObject> _hand = [];
    private float _chosen = 2;

    protected override void OnCreated()
    {
        AddFlatCamera();
        Places.Add("harbour_lit");
        Places.AddVignette(60);
        AddKettle("as it is", 0);
        AddKettle("outlined", 1, ("_OutlineColor", new(1, 0.81f, 0.45f, 1)), ("_OutlineWidth", new(4, 0, 0, 0))).Material = new("Outline");
        AddKettle("grey", 2, ("_Is_Gray", new(1, 0, 0, 0)));
        AddKettle("flashing", 3, ("_FillColor", new(1, 1, 1, 0.75f)));
        AddKettle("frozen", 4, ("_Is_Gray", new(1, 0, 0, 0)), ("_Black", new(0.05f, 0.25f, 0.5f, 0)));
        AddKettle("fading", 5, ("_Alpha", new(0.45f, 0, 0, 0)));
        AddKettle("mirrored", 6).FlipX = true;
        for (var index = 0; index < Cards.Length; index++)
            _hand.Add(AddCard(index));
        OnFrame();
    }

    protected override void OnFrame()
    {
        // Each card is wanted for 1.5 seconds and the six repeat after 9; adding 2 makes the count
        // begin at the card where _chosen starts.
        var wanted = (int)(Clock.Now / 1.5 + 2) % Cards.Length;
        // Closes a share of the gap, 0.2 at 60 frames a second; the cap at 1 keeps a long frame
        // from overshooting.
        _chosen += (wanted - _chosen) * MathF.Min(1, Clock.Delta * 12);
        for (var index = 0; index < _hand.Count; index++)
        {
            var place = index - (Cards.Length - 1) / 2f;
            // 1 for the chosen card and 0 from one whole place away, so on the way between two
            // cards both are partly raised.
            var rise = MathF.Max(0, 1 - MathF.Abs(index - _chosen));
            _hand[index].LocalPosition = new(place * 2.62f, -2.2f - place * place * 0.07f + rise * 0.45f, 0);
            _hand[index].LocalEulerAngles = new(0, 0, -place * 3 * (1 - rise));
            _hand[index].LocalScale = Vector3.One * (1.1f + rise * 0.18f);
            // Resting cards sort at 100 to 105; from a rise of 0.5 a card gains 10, and at a full
            // 1 it gains 20, which lifts it over its neighbours.
            _hand[index].Get<SortingGroup>()!.SortingOrder = 100 + index + (int)(rise * 2) * 10;
            _hand[index].Find("Glow")!.Get<SpriteRenderer>()!.Color = new(1, 1, 1, rise);
        }
    }

    /// <summary>
    /// Returns the kettle's renderer and not the plate's, so that callers can add a material or a
    /// flip.
    /// </summary>
    private static SpriteRenderer AddKettle(string name, int index, params (string Name, Vector4 Value)[] values)
    {
        var x = 240 + index * 208;
        var kettle = AddPicture("icons/kettle", x, 190, 80, 1.6f);
        foreach (var (value, vector) in values)
            kettle.Values.Set(value, vector);
        var plate = AddPicture("ui/panel_plain", x, 318, 80);
        (plate.IsSliced, plate.Size) = (true, new(1.9f, 0.56f));
        AddText(null, name, x, 315, 0.22f, 0xfff4d6ff).SortingOrder = 81;
        return kettle;
    }

    /// <summary>Places are those of the card's drawing, 224 × 320, from its upper left corner.</summary>
    private static SceneObject AddCard(int index)
    {
        var (color, art, name, text, cost) = Cards[index];
        var card = new SceneObject(name);
        card.Add<SortingGroup>();
        // Parts go on from back to front and are given no sorting order of their own. The glow is
        // renamed because OnFrame looks for it by that name.
        AddPart(card, "cards/glow", 112, 160).Owner.Name = "Glow";
        AddPart(card, "cards/card_" + color, 112, 160);
        AddPart(card, "cards/art_" + art, 112, 97.5f);
        AddText(card, name, 112, 197, 0.19f, 0xfff4d6ff).OutlineWidth = 0.03f;
        AddText(card, text, 112, 248, 0.172f, 0xfff4d6ff).IsBold = false;
        AddPart(card, "cards/sign_" + color, 200, 48);
        if (cost == "")
            return card;
        AddPart(card, "cards/cost_lamp", 26, 46);
        AddText(card, cost, 26, 45, 0.3f, 0xfff4d6ff);
        return card;
    }

    private static SpriteRenderer AddPart(SceneObject card, string picture, float x, float y)
    {
        var part = AddPicture(picture, 0, 0);
        part.Owner.SetParent(card, keepWorld: false);
        // The card's middle at 112, 160 is the origin, 100 pixels make a unit and y turns upward:
        // the lamp at 26, 46 lands at -0.86, 1.14.
        part.Owner.LocalPosition = new((x - 112) / 100, (160 - y) / 100, 0);
        return part;
    }

    private static TextRenderer AddText(SceneObject? card, string text, float x, float y, float size, uint color)
    {
        var place = card is null ? At(x, y) : new((x - 112) / 100, (160 - y) / 100, 0);
        var label = new SceneObject(text, card) { LocalPosition = place }.Add<TextRenderer>();
        (label.Text, label.Size, label.IsBold, label.Color) = (text, size, true, Color.FromBits(color));
        return label;
    }
}
