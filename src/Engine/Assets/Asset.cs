namespace Engine;

/// <summary>Something loaded that others show or play; drawing one that is gone draws nothing.</summary>
public abstract class Asset : Living
{
    public string Name { get; set; } = "";

    /// <summary>Frees what the asset holds; whoever still refers to it finds it gone.</summary>
    public void Unload()
    {
        if (IsGone)
            return;
        IsGone = true;
        OnUnload();
    }

    protected virtual void OnUnload() { }
}
