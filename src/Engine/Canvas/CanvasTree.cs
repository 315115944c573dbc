namespace Engine;

/// <summary>Walks all canvases in drawing order: to draw them, and to find what lies under the pointer.</summary>
internal static class CanvasTree
{
    private readonly record struct Surroundings(float Alpha, DrawMask? Mask, bool Catches);

    private readonly record struct Item(Graphic Graphic, Canvas Canvas, Surroundings Around);

    private static readonly List<Canvas> Sheets = [];
    private static readonly List<Item> Items = [];
    private static readonly List<DrawList> Lists = [];
    private static readonly CanvasPen Pen = new();

    /// <summary>Puts what the canvases show into <see cref="CanvasLayer.All"/>.</summary>
    public static void Paint()
    {
        CanvasLayer.All.RemoveAll(static layer => layer.IsOfCanvas);
        Collect();
        var used = 0;
        Canvas? root = null;
        foreach (var (graphic, canvas, around) in Items)
        {
            if (canvas != root)
            {
                root = canvas;
                if (used == Lists.Count)
                    Lists.Add(new());
                Pen.List = Lists[used++];
                Pen.List.Clear();
                Pen.PixelsPerUnit = canvas.ScaleFactor;
                CanvasLayer.All.Add(new(Pen.List, canvas.ToPicture, canvas.SeenBy) { IsOfCanvas = true });
            }
            Pen.Place = graphic.Owner.ToWorld;
            Pen.Alpha = around.Alpha;
            Pen.Mask = around.Mask;
            graphic.Paint(Pen);
        }
        // What is no longer shown must not keep its pictures.
        for (; used < Lists.Count && Lists[used].VertexCount > 0; used++)
            Lists[used].Clear();
    }

    /// <summary>The foremost graphic under a place on the screen that catches the pointer.</summary>
    public static Graphic? Hit(Vector2 screen)
    {
        if (Canvas.All.Count == 0)
            return null;
        Collect();
        for (var index = Items.Count - 1; index >= 0; index--)
        {
            var (graphic, canvas, around) = Items[index];
            if (around.Catches && graphic.CatchesPointer && graphic.Owner.Rect is { } rect && canvas.ToLocal(rect, screen) is { } point
                && rect.Local.Contains(point) && graphic.IsHit(point) && IsInMasks(graphic.Owner, canvas, screen))
                return graphic;
        }
        return null;
    }

    public static void Reset()
    {
        Canvas.All.Clear();
        Sheets.Clear();
        Items.Clear();
        Lists.Clear();
    }

    private static bool IsInMasks(SceneObject thing, Canvas canvas, Vector2 screen)
    {
        for (var place = thing.Parent; place is not null; place = place.Parent)
            if (place.Get<Mask>() is { IsActiveAndEnabled: true } mask && !mask.Contains(canvas, screen))
                return false;
        return true;
    }

    private static void Collect()
    {
        Sheets.Clear();
        Items.Clear();
        foreach (var canvas in Canvas.All)
        {
            canvas.Fit();
            if (canvas.OverridesSorting || canvas.Root == canvas)
                Sheets.Add(canvas);
        }
        Sheets.Sort(static (a, b) => InFront(a, b));
        foreach (var sheet in Sheets)
            Walk(sheet.Owner, sheet, sheet.Root, AroundOf(sheet.Owner.Parent));
    }

    private static int InFront(Canvas a, Canvas b)
    {
        var (first, second) = (a.Root.SeenBy, b.Root.SeenBy);
        var byCamera = (first?.Depth ?? float.PositiveInfinity).CompareTo(second?.Depth ?? float.PositiveInfinity);
        if (byCamera != 0)
            return byCamera;
        var byOrder = a.SortingOrder.CompareTo(b.SortingOrder);
        return byOrder != 0 ? byOrder : a.Order.CompareTo(b.Order);
    }

    private static void Walk(SceneObject thing, Canvas sheet, Canvas root, Surroundings around)
    {
        if (!thing.Active)
            return;
        Graphic? graphic = null;
        Mask? mask = null;
        var components = thing.Components;
        for (var index = 0; index < components.Count; index++)
        {
            var component = components[index];
            if (!component.Enabled)
                continue;
            switch (component)
            {
                case Graphic found:
                    graphic = found;
                    break;
                case Mask found:
                    mask = found;
                    break;
                case CanvasGroup group:
                    around = Join(around, group);
                    break;
                case Canvas { OverridesSorting: true } inner when inner != sheet:
                    return;
            }
        }
        if (around.Alpha <= 0 && !around.Catches)
            return;
        if (graphic is not null)
            Items.Add(new(graphic, root, around));
        if (mask is not null)
            around = around with { Mask = mask.Within(around.Mask) };
        var children = thing.Children;
        for (var index = 0; index < children.Count; index++)
            Walk(children[index], sheet, root, around);
    }

    private static Surroundings AroundOf(SceneObject? thing)
    {
        if (thing is null)
            return new(1, null, true);
        var around = AroundOf(thing.Parent);
        if (thing.Get<CanvasGroup>() is { Enabled: true } group)
            around = Join(around, group);
        return thing.Get<Mask>() is { Enabled: true } mask ? around with { Mask = mask.Within(around.Mask) } : around;
    }

    private static Surroundings Join(Surroundings around, CanvasGroup group) => group.IsApart
        ? around with { Alpha = group.Alpha, Catches = group.CatchesPointer }
        : around with { Alpha = around.Alpha * group.Alpha, Catches = around.Catches && group.CatchesPointer };
}
