using System.IO;
using as3.flash.events;
using as3.flash.utils;

namespace as3.flash.filesystem;

/// <summary>The properties of a file or folder.</summary>
public class FileReference : EventDispatcher
{
    public static string? permissionStatus;

    public bool isDirectory;
    protected FileInfo? fileInfo;
    protected DirectoryInfo? directoryInfo;
    public Date? creationDate;
    public string? creator;
    public ByteArray? data;
    public string? type;
    public string extension = "";
    public string url = "";

    public bool exists => isDirectory ? Directory.Exists(url) : System.IO.File.Exists(url);
    public string name => fileInfo?.Name ?? directoryInfo?.Name ?? "";
    public double size => !isDirectory && exists ? new FileInfo(url).Length : 0;
    public string nativePath => url;
    public Date? modificationDate => exists ? new(System.IO.File.GetLastWriteTime(url)) : null;

    public virtual void cancel()
    {
    }

    public void load()
    {
    }

    public void requestPermission()
    {
    }
}
