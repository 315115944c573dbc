using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Draws a trail behind its object that fades over time.</summary>
public sealed class TrailRenderer : Renderer
{
    /// <summary>The distance between two points of the trail.</summary>
    private const float PointDistance = 0.05f;

    private readonly List<(Vector3 Place, double Time)> _marks = [];
    private readonly List<Ribbon.Point> _ribbon = [];

    public Texture? Texture { get; set; }

    /// <summary>Seconds of game time until a point of the trail disappears.</summary>
    public float Duration { get; set; } = 0.5f;

    /// <summary>The width at the object; the trail narrows to <see cref="EndWidth"/>.</summary>
    public float StartWidth { get; set; } = 0.2f;

    public float EndWidth { get; set; }

    public Color StartColor { get; set; } = Color.White;

    public Color EndColor { get; set; } = new(1, 1, 1, 0);

    /// <summary>Removes the trail, for objects that are moved to another place.</summary>
    public void Clear() => _marks.Clear();

    protected internal override void OnAfterFrame()
    {
        _marks.RemoveAll(static mark => mark.Time <= Clock.Now);
        if (_marks.Count == 0 || Vector3.Distance(_marks[^1].Place, Owner.Position) >= PointDistance)
            _marks.Add((Owner.Position, Clock.Now + Duration));
    }

    public override void Draw(DrawList list)
    {
        if (_marks.Count == 0 || Texture is not null && !Alive(Texture))
            return;
        _ribbon.Clear();
        _ribbon.Add(new(Owner.Position, StartWidth, Tint(StartColor).Color, 0));
        for (var index = _marks.Count - 1; index >= 0; index--)
        {
            var age = Math.Clamp(1 - (float)(_marks[index].Time - Clock.Now) / Duration, 0, 1);
            if (Vector3.Distance(_ribbon[^1].Position, _marks[index].Place) < 1e-4f)
                continue;
            _ribbon.Add(new(_marks[index].Place, StartWidth + (EndWidth - StartWidth) * age, Tint(Color.Lerp(StartColor, EndColor, age)).Color, age));
        }
        list.Use(Texture ?? Ribbon.Soft, Material, OwnValues);
        Ribbon.Draw(list, CollectionsMarshal.AsSpan(_ribbon), new(0, 0, 1, 1), Tint(Color.White).Dark);
    }
}
