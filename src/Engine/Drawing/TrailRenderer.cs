using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Leaves a band behind its object that fades with time.</summary>
public sealed class TrailRenderer : Renderer
{
    private readonly List<(Vector3 Place, double Time)> marks = [];
    private readonly List<Ribbon.Point> ribbon = [];

    public Texture? Texture { get; set; }

    /// <summary>Seconds of game time until a point of the band is gone.</summary>
    public float Duration { get; set; } = 0.5f;

    /// <summary>The width at the object; the band narrows to <see cref="EndWidth"/>.</summary>
    public float StartWidth { get; set; } = 0.2f;

    public float EndWidth { get; set; }

    public Color StartColor { get; set; } = Color.White;

    public Color EndColor { get; set; } = new(1, 1, 1, 0);

    /// <summary>How far the object goes before the band gets another point.</summary>
    public float PointDistance { get; set; } = 0.05f;

    public bool IsEmitting { get; set; } = true;

    /// <summary>Removes the band; for objects that jump to another place.</summary>
    public void Clear() => marks.Clear();

    protected internal override void OnAfterFrame()
    {
        marks.RemoveAll(static mark => mark.Time <= Clock.Now);
        if (IsEmitting && (marks.Count == 0 || Vector3.Distance(marks[^1].Place, Owner.Position) >= PointDistance))
            marks.Add((Owner.Position, Clock.Now + Duration));
    }

    public override void Draw(DrawList list)
    {
        if (marks.Count == 0 || Texture is not null && !Alive(Texture))
            return;
        ribbon.Clear();
        if (IsEmitting)
            ribbon.Add(new(Owner.Position, StartWidth, Tint(StartColor).Color, 0));
        for (var index = marks.Count - 1; index >= 0; index--)
        {
            var age = Math.Clamp(1 - (float)(marks[index].Time - Clock.Now) / Duration, 0, 1);
            if (ribbon.Count > 0 && Vector3.Distance(ribbon[^1].Position, marks[index].Place) < 1e-4f)
                continue;
            ribbon.Add(new(marks[index].Place, StartWidth + (EndWidth - StartWidth) * age, Tint(Color.Lerp(StartColor, EndColor, age)).Color, age));
        }
        list.Use(Texture ?? Ribbon.Soft, Material, OwnValues);
        Ribbon.Draw(list, CollectionsMarshal.AsSpan(ribbon), new(0, 0, 1, 1), Tint(Color.White).Dark);
    }
}
