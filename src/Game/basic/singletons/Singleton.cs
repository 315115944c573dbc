/// <summary>A plain object of which there is one, until it is released. The game doesn't use this.</summary>
public class Singleton<T> where T : class, new()
{
    private static T? _sInstance;
    private static bool IsCreate;

    public static T instance
    {
        get
        {
            CreateInstance();
            return _sInstance!;
        }
    }

    public static void CreateInstance()
    {
        if (IsCreate)
            return;
        IsCreate = true;
        _sInstance = new T();
    }

    public static void ReleaseInstance()
    {
        _sInstance = null;
        IsCreate = false;
    }
}
