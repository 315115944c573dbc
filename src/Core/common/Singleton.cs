using QV.Core.Common.Protocol.Control;

namespace QV.Core.Common.Control;

/// <summary>Base of singletons, with hooks for registering event handlers.</summary>
public abstract class Singleton<T> : ClassExtension, ISingleton where T : Singleton<T>, new()
{
    private static T? _instance;

    protected Singleton()
    {
        _instance = (T)this;
        SingletonInit();
    }

    public static T Instance => _instance ??= new T();

    public bool Initialized { get; protected set; }

    protected bool EventRegistered { get; private set; }

    public virtual Task SingletonInit()
    {
        if (Initialized)
            return Task.CompletedTask;
        try
        {
            Init();
            Initialized = true;
        }
        catch (Exception error)
        {
            Fatal("{0}", $"SingletonInit():Exception Caught!\n  Exp:{error.GetType().Name}\n  Message:{error.Message}\n  Source:{error.Source}\n  StackTrace:{error.StackTrace}");
        }
        return Task.CompletedTask;
    }

    protected virtual void Init()
    {
        if (EventRegistered)
            return;
        RegisterEvents();
        EventRegistered = true;
    }

    public virtual void Dispose()
    {
        if (!Initialized)
            return;
        Release();
        Initialized = false;
    }

    protected virtual void Release()
    {
        if (!EventRegistered)
            return;
        RemoveEvents();
        EventRegistered = false;
    }

    protected virtual void RegisterEvents() { }

    protected virtual void RemoveEvents() { }
}
