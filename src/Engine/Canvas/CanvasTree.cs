using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Walks all canvases in drawing order: to draw them, and for hit tests.</summary>
internal static class CanvasTree
{
    private static readonly List<CanvasSheet> Sheets = [];
    private static readonly List<CanvasItem> Items = [];
    private static readonly List<CanvasItem> Strays = [];
    private static readonly List<DrawList> Lists = [];
    private static readonly List<(Canvas Canvas, int Sheet)> Standing = [];
    private static readonly CanvasPen Pen = new();

    // The topmost sheet with an image that covers the whole window.
    private static CanvasSheet? _cover;

    /// <summary>The number of canvases in the world, which the cameras draw among the renderers there.</summary>
    public static int StandingCount => Standing.Count;

    /// <summary>Whether a canvas completely covers what a camera shows.</summary>
    public static bool Hides(Camera camera) =>
        _cover is { } cover && IsOnWindow(camera) && (cover.Camera is null || Camera.Compare(camera, cover.Camera) <= 0);

    /// <summary>Writes the triangles of all canvases into <see cref="CanvasLayer.All"/>.</summary>
    public static void Paint()
    {
        _cover = null;
        CanvasLayer.All.RemoveAll(static layer => layer.IsOfCanvas);
        Collect();
        var used = 0;
        for (var index = 0; index < Sheets.Count; index++)
        {
            var sheet = Sheets[index];
            if (sheet.Root.Place == CanvasPlace.World || sheet.Count == 0)
                continue;
            if (used == 0 || CanvasLayer.All[^1].Camera != sheet.Camera)
            {
                if (used == Lists.Count)
                    Lists.Add(new());
                Pen.List = Lists[used++];
                Pen.List.Clear();
                Pen.ToPixels = sheet.View.ToPixels;
                CanvasLayer.All.Add(new(Pen.List, sheet.View.ToPicture, sheet.Camera) { IsOfCanvas = true });
            }
            Paint(sheet);
        }
        // Unused lists must not keep references to textures.
        for (; used < Lists.Count && Lists[used].VertexCount > 0; used++)
            Lists[used].Clear();
    }

    /// <summary>A canvas in the world, by its index in their drawing order.</summary>
    public static Canvas StandingAt(int index) => Standing[index].Canvas;

    /// <summary>Adds the triangles of a canvas in the world to those of a camera.</summary>
    public static void PaintStanding(int index, DrawList list, Camera camera)
    {
        Pen.List = list;
        Pen.ToPixels = camera.ToPixels;
        Paint(Sheets[Standing[index].Sheet]);
    }

    /// <summary>The topmost graphic at a screen position that catches the pointer.</summary>
    public static SceneObject? Hit(Vector2 screen) => Hit(screen, null);

    /// <summary>All of them, topmost first.</summary>
    public static void HitAll(Vector2 screen, List<SceneObject> into) => Hit(screen, into);

    public static void Reset()
    {
        _cover = null;
        Sheets.Clear();
        Items.Clear();
        Lists.Clear();
        Standing.Clear();
    }

    private static SceneObject? Hit(Vector2 screen, List<SceneObject>? all)
    {
        if (Canvas.All.Count == 0)
            return null;
        Collect();
        for (var index = Sheets.Count - 1; index >= 0; index--)
        {
            var sheet = Sheets[index];
            for (var item = sheet.First + sheet.Count - 1; item >= sheet.First; item--)
            {
                if (Items[item] is not { Thing: Graphic { CatchesPointer: true } graphic, Around.Catches: true } || graphic.Owner.Rect is not { } rect
                    || sheet.View.ToLocal(rect.Owner, screen) is not { } point || !rect.Local.Contains(point) || !graphic.IsHit(point) || !IsInMasks(graphic.Owner, sheet.View, screen))
                    continue;
                if (all is null)
                    return graphic.Owner;
                all.Add(graphic.Owner);
            }
        }
        return null;
    }

    private static bool IsInMasks(SceneObject thing, in CanvasView view, Vector2 screen)
    {
        for (var place = thing.Parent; place is not null; place = place.Parent)
            if (place.Get<Mask>() is { IsActiveAndEnabled: true } && place.Rect is { } rect && !(view.ToLocal(place, screen) is { } point && rect.Local.Contains(point)))
                return false;
        return true;
    }

    private static void Paint(in CanvasSheet sheet)
    {
        foreach (ref readonly var item in CollectionsMarshal.AsSpan(Items).Slice(sheet.First, sheet.Count))
        {
            if (item.Thing is Graphic graphic)
            {
                if (graphic is Image image && IsWhole(sheet) && image.Hides(sheet.View, item.Around))
                    CoverAll(sheet);
                Pen.Place = graphic.Owner.ToWorld;
                Pen.Alpha = item.Around.Alpha;
                Pen.Mask = item.Around.Mask;
                graphic.Paint(Pen);
                continue;
            }
            var renderer = (Renderer)item.Thing;
            renderer.Share = item.Around.Alpha;
            if (renderer is MeshRenderer mesh)
                mesh.DrawWhole(Pen.List);
            else
                renderer.Draw(Pen.List);
        }
    }

    /// <summary>Whether a sheet is drawn into the whole window.</summary>
    private static bool IsWhole(in CanvasSheet sheet) =>
        sheet.Root.Place != CanvasPlace.World && IsOnWindow(sheet.Camera) && sheet.View.Area is { x: 0, y: 0 } area && area.width >= Screen.Width && area.height >= Screen.Height;

    private static bool IsOnWindow(Camera? camera) => !Alive(camera?.Target);

    private static void CoverAll(in CanvasSheet sheet)
    {
        _cover = sheet;
        foreach (var layer in CanvasLayer.All)
            if (layer.IsOfCanvas && IsOnWindow(layer.Camera))
                layer.List.Cover();
    }

    private static void Collect()
    {
        Sheets.Clear();
        Items.Clear();
        Standing.Clear();
        foreach (var canvas in Canvas.All)
        {
            var root = canvas.Root;
            if (canvas != root && !canvas.OverridesSorting)
                continue;
            canvas.Fit();
            var sheet = new CanvasSheet(canvas, root, root.SeenBy, root.View, canvas.SortingOrder, Items.Count, 0);
            Walk(canvas.Owner, sheet, CanvasAround.Of(canvas.Owner.Parent));
            Sheets.Add(sheet with { Count = Items.Count - sheet.First });
            foreach (var stray in Strays)
            {
                Sheets.Add(sheet with { Start = stray.Thing, SortingOrder = ((Renderer)stray.Thing).SortingOrder, First = Items.Count, Count = 1 });
                Items.Add(stray);
            }
            Strays.Clear();
        }
        Sheets.Sort(CanvasSheet.Compare);
        for (var index = 0; index < Sheets.Count; index++)
            if (Sheets[index] is { Root.Place: CanvasPlace.World, Start: Canvas standing })
                Standing.Add((standing, index));
        if (Standing.Count > 1)
            Standing.Sort(static (a, b) => DrawOrder.Compare(a.Canvas, b.Canvas));
    }

    private static void Walk(SceneObject thing, in CanvasSheet sheet, CanvasAround around)
    {
        if (!thing.Active)
            return;
        Component? shown = null;
        Mask? mask = null;
        var components = thing.Components;
        for (var index = 0; index < components.Count; index++)
        {
            var component = components[index];
            if (!component.Enabled)
                continue;
            switch (component)
            {
                case Graphic:
                    shown = component;
                    break;
                case Renderer { IsHidden: false } renderer:
                    shown = renderer;
                    break;
                case Mask found:
                    mask = found;
                    break;
                case CanvasGroup group:
                    around = around.In(group);
                    break;
                case Canvas { OverridesSorting: true } inner when inner != sheet.Start:
                    return;
            }
        }
        if (around is { Alpha: <= 0, Catches: false })
            return;
        if (shown is not null)
            (IsStray(shown, sheet) ? Strays : Items).Add(new(shown, around));
        if (mask?.SparesAll(sheet.View) == false)
            around = around with { Mask = mask.Within(around.Mask) };
        var children = thing.Children;
        for (var index = 0; index < children.Count; index++)
            Walk(children[index], sheet, around);
    }

    // A renderer is drawn at its position in the tree, unless it has a sorting order of its own. On canvases in the world, that is ignored.
    private static bool IsStray(Component shown, in CanvasSheet sheet) =>
        shown is Renderer { SortingOrder: not 0 and var order } && order != sheet.SortingOrder && sheet.Root.Place != CanvasPlace.World;
}
