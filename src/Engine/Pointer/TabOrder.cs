namespace Engine;

/// <summary>Tab moves the keyboard focus to the next control that can be clicked, the topmost panel's first, and Shift+Tab to the previous one.</summary>
internal static class TabOrder
{
    private static readonly List<Control> Controls = [];

    public static void Step()
    {
        foreach (var sheet in Canvas.All.Where(static canvas => canvas.OverridesSorting || canvas.Root == canvas).OrderByDescending(static canvas => canvas.SortingOrder))
            Collect(sheet.Owner);
        if (Controls.Count > 0)
            Step(Input.KeyHeld(Key.Shift) ? -1 : 1);
        Controls.Clear();
    }

    private static void Step(int step)
    {
        var place = PointerEvents.Answering is { } present ? Controls.IndexOf(present) : -1;
        PointerEvents.Select(Controls[place < 0 && step < 0 ? Controls.Count - 1 : (place + step + Controls.Count) % Controls.Count]);
        PointerEvents.IsFocusSought = true;
    }

    private static void Collect(SceneObject thing)
    {
        if (!thing.Active)
            return;
        foreach (var component in thing.Components)
            if (component is Control { CanBeUsed: true, IsCovered: false } control && !CanvasGroup.HasFadedOut(thing))
                Controls.Add(control);
        foreach (var child in thing.Children)
            if (child.Get<Canvas>() is not { OverridesSorting: true })
                Collect(child);
    }
}
