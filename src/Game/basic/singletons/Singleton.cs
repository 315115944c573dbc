/// <summary>A singleton that can be released. The game doesn't use this.</summary>
public class Singleton<T> where T : class, new()
{
    private static T? _instance;
    private static bool _isCreated;

    public static T instance
    {
        get
        {
            CreateInstance();
            return _instance!;
        }
    }

    public static void CreateInstance()
    {
        if (_isCreated)
            return;
        _isCreated = true;
        _instance = new T();
    }

    public static void ReleaseInstance()
    {
        _instance = null;
        _isCreated = false;
    }
}
