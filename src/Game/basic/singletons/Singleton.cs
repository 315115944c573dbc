/// <summary>A plain object of which there is one, until it is released. The game doesn't use this.</summary>
public class Singleton<T> where T : class, new()
{
    private static T? sInstance;
    private static bool IsCreate;

    public static T instance
    {
        get
        {
            CreateInstance();
            return sInstance!;
        }
    }

    public static void CreateInstance()
    {
        if (IsCreate)
            return;
        IsCreate = true;
        sInstance = new T();
    }

    public static void ReleaseInstance()
    {
        sInstance = null;
        IsCreate = false;
    }
}
