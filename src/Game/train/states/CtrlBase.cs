namespace Plume;

/// <summary>A part of the journey that somebody owns and runs; most have an object of their own.</summary>
public abstract class CtrlBase<T>
{
    // The two properties are asked before a subclass's own construction has run.
    protected CtrlBase(T owner)
    {
        Owner = owner;
        if (IsGenerateGo)
            Go = new SceneObject(GoName);
    }

    public T Owner { get; }

    public SceneObject? Go { get; protected set; }

    public virtual string GoName => "";

    public virtual bool IsGenerateGo => true;

    public abstract void Init();

    public abstract void OnUpdate();

    /// <summary>Makes the part ready for the next journey.</summary>
    public abstract void Dispose();

    public virtual void Destroy() => Dispose();
}
