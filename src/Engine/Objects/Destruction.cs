namespace Engine;

/// <summary>Defers the destruction of objects and components to the end of the frame.</summary>
internal static class Destruction
{
    private static readonly List<Living> Waiting = [];

    public static void Add(Living thing) => Waiting.Add(thing);

    /// <summary>Destroys everything that waits, including what destroy callbacks add.</summary>
    public static void Flush()
    {
        for (var index = 0; index < Waiting.Count; index++)
        {
            if (Waiting[index] is SceneObject thing)
                thing.DestroyNow();
            else if (Waiting[index] is Component component)
                End(component);
        }
        Waiting.Clear();
    }

    public static void End(Component component)
    {
        if (component.IsGone)
            return;
        var wasCreated = (component.State & ComponentState.Created) != 0;
        component.Enabled = false;
        component.IsGone = true;
        Routines.StopAll(component);
        // A component whose object was never active has nothing to undo.
        if (wasCreated)
            Guard.Run(component.OnDestroyed);
        component.Owner.Forget(component);
    }
}
