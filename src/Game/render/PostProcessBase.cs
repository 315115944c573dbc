/// <summary>A change of a camera's whole picture.</summary>
public abstract class PostProcessBase : Component
{
    public bool Initialized { get; protected set; }

    public abstract void Init();

    public abstract void SetPropertyFloat(string key, float value);

    public abstract void Enable(bool isEnabled);
}
