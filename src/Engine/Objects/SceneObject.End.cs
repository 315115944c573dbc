namespace Engine;

public sealed partial class SceneObject
{
    private bool isLeaving;

    /// <summary>Destroys the object and all below it at the end of the frame; it leaves its parent's list now.</summary>
    public void Destroy()
    {
        if (IsGone || isLeaving)
            return;
        isLeaving = true;
        Destruction.Add(this);
        Parent?.children.Remove(this);
        TreeVersion++;
    }

    /// <summary>Destroys the object and all below it before this returns.</summary>
    public void DestroyNow()
    {
        if (IsGone)
            return;
        isLeaving = true;
        Detach();
        Parent = null;
        Shut();
        End();
    }

    // Everything is switched off before the first destroy callback, so that the callbacks still find the whole tree.
    private void Shut()
    {
        activeSelf = false;
        RefreshActive();
    }

    private void End()
    {
        foreach (var child in children.ToArray())
            child.End();
        foreach (var component in components.ToArray())
            Destruction.End(component);
        IsGone = true;
        components.Clear();
        children.Clear();
        ownScene = null;
    }
}
