/// <summary>A post-processing effect. It sits on the camera's object, and works while it is enabled.</summary>
public abstract class PostProcessBase : ImageEffect
{
    public bool Initialized { get; private set; }

    protected abstract string ShaderName { get; }

    /// <summary>The only type of values that the effect takes, or null for all; others are ignored.</summary>
    protected virtual Type? Accepted => null;

    public virtual void Init()
    {
        Material = new Material(ShaderName);
        Enabled = false;
        Initialized = true;
    }

    public void Enable(bool isEnabled) => Enabled = isEnabled;

    /// <summary>The shader's pass, or -1 for all.</summary>
    public void SetPass(int pass) => Pass = pass;

    public void SetPropertyFloat(string key, float value) => ValuesFor<float>()?.Set(key, value);

    public void SetPropertyVector(string key, Vector4 value) => ValuesFor<Vector4>()?.Set(key, value);

    public void SetPropertyColor(string key, Color value) => ValuesFor<Color>()?.Set(key, value);

    private ShaderValues? ValuesFor<T>() => Accepted is null || Accepted == typeof(T) ? Material?.Values : null;
}
