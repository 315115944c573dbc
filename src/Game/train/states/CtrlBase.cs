namespace Plume;

/// <summary>A part of the journey, run by its owner; most have a scene object of their own.</summary>
public abstract class CtrlBase<T>
{
    // The two virtual properties are read before a subclass's constructor has run.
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

    /// <summary>Resets the part for the next journey.</summary>
    public abstract void Dispose();

    public virtual void Destroy() => Dispose();
}
