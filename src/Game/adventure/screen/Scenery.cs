/// <summary>A drawing in the wood that faces the camera, and fades while the player is behind it.</summary>
public class Scenery : Component
{
    private const float Sight = 20, FadedAlpha = 0.35f, FadeSpeed = 6;

    private SpriteRenderer _picture = null!;
    private Vector3 _place;

    /// <summary>Width and depth of the area behind it in which it hides the player; 0 for low objects.</summary>
    public Vector2 hides { get; set; }

    /// <summary>How much copies vary in size.</summary>
    public float variety { get; set; }

    protected override void OnStarted()
    {
        _picture = Get<SpriteRenderer>()!;
        Settle();
        // Seeded by the position, so that a copy always looks the same.
        var chance = MathF.Abs(MathF.Sin(_place.x * 12.99f + _place.z * 78.23f) * 43758.5f) % 1;
        Owner.LocalScale *= 1 + variety * (2 * chance - 1);
        _picture.FlipX = variety > 0 && chance * 10 % 1 < 0.5f;
    }

    protected override void OnFrame()
    {
        if (Owner.Position != _place)
            Settle();
        if (Adv.GameManager.Inst?.player is not { } player || !Alive(player))
            return;
        var toPlayer = player.Position - _place;
        _picture.IsHidden = toPlayer.x * toPlayer.x + toPlayer.z * toPlayer.z > Sight * Sight;
        if (!_picture.IsHidden && hides.x > 0)
            Fade(MathF.Abs(toPlayer.x + toPlayer.z) * 0.7071f < hides.x * 0.5f
                && toPlayer.x - toPlayer.z is > 0 and var behind && behind * 0.7071f < hides.y ? FadedAlpha : 1);
    }

    private void Settle()
    {
        _place = Owner.Position;
        Owner.EulerAngles = Adv.HpBarControl.ToCamera;
        _picture.SortingOrder = Arena.OrderAt(_place);
    }

    private void Fade(float alpha)
    {
        var color = _picture.Color;
        if (color.a == alpha)
            return;
        color.a += Math.Clamp(alpha - color.a, -FadeSpeed * Clock.Delta, FadeSpeed * Clock.Delta);
        _picture.Color = color;
    }
}
