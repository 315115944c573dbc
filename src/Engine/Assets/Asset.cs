namespace Engine;

/// <summary>Loaded content that components show or play. Drawing an unloaded asset draws nothing.</summary>
public abstract class Asset : Living
{
    public string Name { get; set; } = "";

    /// <summary>Frees what the asset holds. References to it count as destroyed from then on.</summary>
    public void Unload()
    {
        if (IsGone)
            return;
        IsGone = true;
        OnUnload();
    }

    protected virtual void OnUnload() { }
}
