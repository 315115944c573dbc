namespace Engine;

public sealed partial class SceneObject
{
    private bool _isLeaving;

    /// <summary>Destroys the object and its children at the end of the frame; it is removed from its parent's list now.</summary>
    public void Destroy()
    {
        if (IsGone || _isLeaving)
            return;
        _isLeaving = true;
        Destruction.Add(this);
        Parent?._children.Remove(this);
        TreeVersion++;
    }

    /// <summary>Destroys the object and its children immediately.</summary>
    public void DestroyNow()
    {
        if (IsGone)
            return;
        _isLeaving = true;
        Detach();
        Parent = null;
        Deactivate();
        End();
    }

    // Everything is switched off before the first destroy callback, so that the callbacks still find the whole tree.
    private void Deactivate()
    {
        ActiveSelf = false;
        RefreshActive();
    }

    private void End()
    {
        foreach (var child in _children.ToArray())
            child.End();
        foreach (var component in _components.ToArray())
            Destruction.End(component);
        IsGone = true;
        _components.Clear();
        _children.Clear();
        ownScene = null;
    }
}
