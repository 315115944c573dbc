namespace Engine;

/// <summary>Tab moves the keyboard focus to the next control of the topmost panel, and Shift+Tab to the previous one.</summary>
internal static class TabOrder
{
    private static readonly List<Control> Controls = [];

    public static void Step()
    {
        // Only the topmost canvas with controls is considered.
        foreach (var sheet in Canvas.All.Where(static canvas => canvas.OverridesSorting || canvas.Root == canvas).OrderByDescending(static canvas => canvas.SortingOrder))
        {
            Collect(sheet.Owner);
            if (Controls.Count > 0)
                break;
        }
        if (Controls.Count > 0)
            Step(Input.KeyHeld(Key.Shift) ? -1 : 1);
        Controls.Clear();
    }

    private static void Step(int step)
    {
        var place = PointerEvents.Selected is { } selected ? Controls.IndexOf(selected) : -1;
        var next = Controls[place < 0 && step < 0 ? Controls.Count - 1 : (place + step + Controls.Count) % Controls.Count];
        PointerEvents.Select(next);
    }

    private static void Collect(SceneObject thing)
    {
        if (!thing.Active)
            return;
        foreach (var component in thing.Components)
            if (component is Control { CanBeUsed: true, IsCovered: false } control)
                Controls.Add(control);
        foreach (var child in thing.Children)
            if (child.Get<Canvas>() is not { OverridesSorting: true })
                Collect(child);
    }
}
