namespace as3.flash.filesystem;

/// <summary>How a file is opened.</summary>
public static class FileMode
{
    public const string READ = "read";
    public const string WRITE = "write";
    public const string APPEND = "append";
    public const string UPDATE = "update";
}
