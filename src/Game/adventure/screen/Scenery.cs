/// <summary>Stands in the wood as a drawing that faces the camera. It grows thin when the player is behind it.</summary>
public class Scenery : Component
{
    private const float Sight = 13, Thin = 0.35f, Change = 6;

    private SpriteRenderer picture = null!;
    private Vector3 place;

    /// <summary>How wide and how far behind it hides somebody; low things hide nobody.</summary>
    public Vector2 hides { get; set; }

    /// <summary>How much its copies differ in size.</summary>
    public float variety { get; set; }

    protected override void OnStarted()
    {
        picture = Get<SpriteRenderer>()!;
        Settle();
        // The same place always has the same copy.
        var chance = MathF.Abs(MathF.Sin(place.x * 12.99f + place.z * 78.23f) * 43758.5f) % 1;
        Owner.LocalScale *= 1 + variety * (2 * chance - 1);
        picture.FlipX = variety > 0 && chance * 10 % 1 < 0.5f;
    }

    protected override void OnFrame()
    {
        if (Owner.Position != place)
            Settle();
        if (Adv.GameManager.Inst?.player is not { } player || !Alive(player))
            return;
        var way = player.Position - place;
        picture.IsHidden = way.x * way.x + way.z * way.z > Sight * Sight;
        if (!picture.IsHidden && hides.x > 0)
            Fade(MathF.Abs(way.x + way.z) * 0.7071f < hides.x * 0.5f && way.x - way.z is > 0 and var behind && behind * 0.7071f < hides.y ? Thin : 1);
    }

    private void Settle()
    {
        place = Owner.Position;
        Owner.EulerAngles = Adv.HpBarControl.ToCamera;
        picture.SortingOrder = Arena.OrderAt(place);
    }

    private void Fade(float alpha)
    {
        var color = picture.Color;
        if (color.a == alpha)
            return;
        color.a += Math.Clamp(alpha - color.a, -Change * Clock.Delta, Change * Clock.Delta);
        picture.Color = color;
    }
}
