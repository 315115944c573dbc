/// <summary>Shows a tool in a figure's hand, in place of the lantern.</summary>
public class HeldTool : Component
{
    private static readonly string[] Lantern = ["weapon", "glow"];

    private SpriteRenderer _picture = null!;
    private SkeletonRenderer? _figure;
    private Animator? _animator;
    private Bone? _hand;
    private int _order;

    /// <summary>The tip's offset from the hand.</summary>
    public Vector2 end { get; set; }

    /// <summary>The animator states in which it is visible; an empty list means all.</summary>
    public List<string> states { get; set; } = [];

    /// <summary>Whether it points where the figure looks, instead of turning with the hand. Such a tool is drawn pointing to the right.</summary>
    public bool isAimed { get; set; }

    public Vector3 Tip
    {
        get
        {
            Follow();
            return Owner.ToWorldPoint(new(end.x, end.y, 0));
        }
    }

    protected override void OnCreated()
    {
        (_picture, _animator) = (Get<SpriteRenderer>()!, Owner.GetAbove<Animator>());
        _order = _picture.SortingOrder;
    }

    protected override void OnEnabled()
    {
        _figure ??= Owner.GetAbove<Character>()?.Owner.GetBelow<SkeletonRenderer>();
        _hand ??= _figure?.Skeleton?.FindBone("hand_l");
        foreach (var part in Lantern)
            _figure?.Skeleton?.HoldPart(part, null);
    }

    protected override void OnDisabled()
    {
        foreach (var part in Lantern)
            _figure?.Skeleton?.ReleasePart(part);
    }

    protected override void OnAfterFrame() => Follow();

    private void Follow()
    {
        if (!Alive(_figure) || _hand is null)
            return;
        _picture.IsHidden = states.Count > 0 && _animator?.StateName is { } state && !states.Contains(state);
        var figure = _figure.Owner;
        Owner.Position = _figure.PlaceOf(_hand);
        // Figures that look to the left are mirrored.
        Owner.LocalScale = figure.LocalScale;
        Owner.Rotation = figure.Rotation * Quaternion.Euler(0, 0, (isAimed ? Aim(figure) : _hand.Turn) * figure.LocalScale.x);
        _picture.SortingOrder = _order + Arena.OrderAt(figure.Position);
    }

    private float Aim(SceneObject figure)
    {
        var ahead = figure.Rotation.Inverse * figure.Parent!.Forward;
        return MathF.Atan2(ahead.y, ahead.x * figure.LocalScale.x) * 180 / MathF.PI;
    }
}
