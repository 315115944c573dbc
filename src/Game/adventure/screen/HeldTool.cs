/// <summary>Shows the tool in a fighter's hand: mirrored with him, and swinging if it is in use.</summary>
public class HeldTool : Component
{
    private const float Pace = 9;

    private SpriteRenderer _picture = null!;
    private Character? _holder;
    private Animator? _animator;
    private int _order;

    /// <summary>The hand's offset from the holder's feet: ahead and up.</summary>
    public Vector2 hand { get; set; } = new(0.3f, 0.75f);

    /// <summary>The tip's offset from the hand.</summary>
    public Vector2 end { get; set; }

    /// <summary>The animator states in which it is visible; an empty list means all.</summary>
    public List<string> states { get; set; } = [];

    /// <summary>The angle of its swing in degrees.</summary>
    public float swing { get; set; }

    public Vector3 Tip => Owner.ToWorldPoint(new(end.x, end.y, 0));

    protected override void OnStarted()
    {
        (_picture, _holder, _animator) = (Get<SpriteRenderer>()!, Owner.GetAbove<Character>(), Owner.GetAbove<Animator>());
        _order = _picture.SortingOrder;
    }

    protected override void OnAfterFrame()
    {
        if (!Alive(_holder))
            return;
        _picture.IsHidden = states.Count > 0 && _animator?.StateName is { } state && !states.Contains(state);
        Owner.EulerAngles = Adv.HpBarControl.ToCamera;
        var (self, right, up) = (_holder.Owner, Owner.Right, Owner.Up);
        var side = self.Forward.x * right.x + self.Forward.z * right.z;
        if (MathF.Abs(side) > 0.1f)
            Owner.LocalScale = new(side < 0 ? -1 : 1, 1, 1);
        Owner.Position = self.Position + right * (hand.x * Owner.LocalScale.x) + up * hand.y;
        _picture.SortingOrder = _order + Arena.OrderAt(self.Position);
        if (swing > 0)
            Owner.Rotation *= Quaternion.Euler(0, 0, swing * MathF.Sin((float)Clock.Now * Pace) * Owner.LocalScale.x);
    }
}
