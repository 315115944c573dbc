using System.Diagnostics;
using System.IO;

namespace as3.flash.filesystem;

/// <summary>A file or folder; "app:/" is the installation folder, "app-storage:/" the folder for the program's own data.</summary>
public class File : FileReference
{
    private static readonly string InstallationPath = Folders.Installed + "/";

    public static string? lineEnding;

    public bool downloaded;
    public bool isHidden;
    public bool isPackage;
    public bool isSymbolicLink;

    public File()
    {
    }

    public File(string path)
    {
        url = Normalised(path);
        Describe(Directory.Exists(url) ? new DirectoryInfo(url) : new FileInfo(url));
    }

    public File(object info) : this((string)info)
    {
    }

    public File(FileSystemInfo info)
    {
        url = info.FullName.Replace(Path.DirectorySeparatorChar, '/');
        Describe(info);
    }

    public static string appStoragePath => Folders.Persistent + "/";
    public static File applicationDirectory => new(Folders.Installed);
    public static File applicationStorageDirectory => new(Folders.Persistent);
    public static File cacheDirectory => new(Path.GetTempPath());
    public static File documentsDirectory => cacheDirectory;
    public static File desktopDirectory => new(Environment.GetFolderPath(Environment.SpecialFolder.DesktopDirectory, Environment.SpecialFolderOption.DoNotVerify));

    public File? parent => Path.GetDirectoryName(url) is { Length: > 0 } folder ? new(folder) : null;

    /// <summary>Copies the files directly inside a folder.</summary>
    public static void CopyFolder(string sourceDir, string destDir)
    {
        Directory.CreateDirectory(destDir);
        foreach (var file in Directory.GetFiles(sourceDir))
            System.IO.File.Copy(file, Path.Combine(destDir, Path.GetFileName(file)), overwrite: true);
    }

    public static void inner_recursiveCreateFolders(File? folder)
    {
        if (folder is { exists: false })
            folder.createDirectory();
    }

    public File resolvePath(string path) => new(url + "/" + path);

    public void createDirectory() => Describe(Directory.CreateDirectory(url));

    public void deleteFile()
    {
        if (fileInfo is not null && System.IO.File.Exists(url))
            System.IO.File.Delete(url);
        deleteDirectory(true);
    }

    public void deleteDirectory(bool deleteDirectoryContents = false)
    {
        if (directoryInfo is not null && Directory.Exists(url))
            Directory.Delete(url, recursive: true);
    }

    /// <summary>The files inside, then the folders.</summary>
    public Array getDirectoryListing(bool returnDirectories = false)
    {
        var folder = directoryInfo ?? throw new DirectoryNotFoundException(url);
        var entries = (Array)folder.GetFiles().Select(file => (object?)new File(file)).ToArray();
        if (returnDirectories)
            entries.push([.. folder.GetDirectories().Select(inner => new File(inner))]);
        return entries;
    }

    /// <summary>Copies a file, or a folder with its contents, to a new path, which can't be inside that folder.</summary>
    public void copyTo(FileReference newLocation, bool overwrite = false)
    {
        if (isDirectory)
        {
            var relative = Path.GetRelativePath(url, newLocation.url);
            if (!Path.IsPathRooted(relative) && relative != "." && relative.Split('/', '\\')[0] != "..")
                throw new IOException($"The folder '{url}' can't be copied into itself, to '{newLocation.url}'.");
            CopyFolder(url, newLocation.url);
            foreach (var folder in Directory.GetDirectories(url))
                new File(folder).copyTo(new File(Path.Combine(newLocation.url, Path.GetFileName(folder))), overwrite);
            return;
        }
        inner_recursiveCreateFolders((newLocation as File ?? new File(newLocation.url)).parent);
        System.IO.File.Copy(url, newLocation.url, overwrite);
    }

    public void copyToAsync(File newLocation, bool overwrite = false) => _ = Task.Run(() =>
    {
        try
        {
            System.IO.File.Copy(url, newLocation.url, overwrite);
        }
        catch (Exception failure)
        {
            LMVCRLogDebugger.CLog(failure);
        }
    });

    public void copyToAsync(FileReference newLocation, bool overwrite = false) => throw new Exception(Error.Unsupported);

    public string getRelativePath(FileReference file, bool useDotDot = false) => getRelativePath(file.url);

    public string getRelativePath(string source) => source.StartsWith(url + "/", StringComparison.Ordinal) ? source[(url.Length + 1)..] : source;

    public string readAllText() => System.IO.File.ReadAllText(url);

    public void openWithDefaultApplication() => Process.Start(new ProcessStartInfo(url) { UseShellExecute = true })?.Dispose();

    public void browseForDirectory(string title)
    {
    }

    public void browseForOpen(string title, Array? typeFilter = null)
    {
    }

    public override string ToString() => url;

    private static string Normalised(string path)
    {
        if (path[0] == 'a')
            path = path.Replace("app:/", InstallationPath).Replace("app-storage:/", appStoragePath);
        path = path.Replace('\\', '/');
        return path.Length > 1 && path.EndsWith('/') ? path[..^1] : path;
    }

    private void Describe(FileSystemInfo info)
    {
        directoryInfo = info as DirectoryInfo;
        fileInfo = info as FileInfo;
        isDirectory = directoryInfo is not null;
        extension = fileInfo?.Extension.TrimStart('.') ?? "";
    }
}
