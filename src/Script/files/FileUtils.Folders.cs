using as3.flash.filesystem;

namespace as3.loomMVC.file;

/// <summary>Clears, merges, copies and lists folders.</summary>
public partial class FileUtils
{
    /// <summary>Deletes all files of a folder tree, but keeps the folders.</summary>
    public static void clearDirectory(File file)
    {
        if (!file.isDirectory)
            return;
        foreach (File entry in file.getDirectoryListing(true))
            if (entry.isDirectory)
                clearDirectory(entry);
            else
                entry.deleteFile();
    }

    /// <summary>Merges a folder into another, or both into a third, where the target's files take precedence.</summary>
    public static void joinDirectory(File from, File target, File? output = null)
    {
        File[] sources = output is null ? [from] : [from, target];
        foreach (var folder in new[] { target, output })
            if (folder is { exists: false })
                folder.createDirectory();
        if (!from.isDirectory || !target.isDirectory || output is { isDirectory: false })
            throw new Error("from和target必须是目录");
        foreach (var source in sources)
            foreach (File entry in source.getDirectoryListing(true))
                entry.copyTo((output ?? target).resolvePath(entry.name), true);
    }

    public static Array getListRecursive(
        File root, object? extensionOrExtensions = null, string? fileNameInclude = null, Array? returnArr = null, int maxDepth = 256)
    {
        returnArr ??= new();
        foreach (File entry in root.getDirectoryListing(true))
            if (!entry.isDirectory)
            {
                if (HasExtension(entry.extension, extensionOrExtensions) && entry.name.Contains(fileNameInclude ?? ""))
                    returnArr.push([entry]);
            }
            else if (maxDepth > 1)
                getListRecursive(entry, extensionOrExtensions, fileNameInclude, returnArr, maxDepth - 1);
        return returnArr;
    }

    /// <summary>Lists the files of one or more folders, without those of version control; extensions are case-insensitive.</summary>
    public static Array getFilesFromFolder(
        object root, Array? found = null, object? extension = null, bool recursive = true, bool quickJudgeIsDirectory = true, AS3DynamicObject? excluded = null)
    {
        found ??= new();
        if (root is Array roots)
        {
            for (var i = 0; i < roots.Length; i++)
                getFilesFromFolder(roots[i]!, found, extension, recursive, quickJudgeIsDirectory, excluded);
            return found;
        }
        var folder = root is string url ? new File(url) : (File)(root ?? throw new NullReferenceException());
        if (!folder.exists || !folder.isDirectory)
            return found;
        extension = Lower(extension);
        foreach (File entry in folder.getDirectoryListing(true))
        {
            if (entry.name is ".svn" or ".git" || WideCast.ToBoolean(excluded?.getObject(entry.name)))
                continue;
            var isFile = quickJudgeIsDirectory ? entry.name.Contains('.') : !entry.isDirectory;
            if (!isFile)
            {
                if (recursive)
                    getFilesFromFolder(entry, found, extension, true, quickJudgeIsDirectory, excluded);
            }
            else if (!WideCast.ToBoolean(extension) || entry.extension != "" && HasExtension(entry.extension.ToLowerInvariant(), extension))
                found.push([entry]);
        }
        return found;
    }

    public static File? copyToDirectory(object source, object target, bool allowOverride = true, bool allowNull = true)
    {
        var file = source is string ? new File((string)source) : source as File ?? throw new Error("FileUtils Args Error:" + TextForm.Of(source));
        if (!file.exists)
            return allowNull ? null : throw new Error("Target Folder Missing:" + file.url);
        var folder = target is string ? new File((string)target) : target as File ?? throw new Error("FileUtils DIR args Error" + TextForm.Of(target));
        if (folder is { exists: true, isDirectory: false })
            throw new Error("第[1]参数不是一个文件夹");
        var copy = folder.resolvePath(file.name);
        file.copyTo(copy, allowOverride);
        return copy;
    }

    private static bool HasExtension(string extension, object? wanted) =>
        !WideCast.ToBoolean(wanted) || (wanted is Array list ? list.indexOf(extension) >= 0 : WideCast.CompareStringAndObject(extension, wanted));

    private static object? Lower(object? extension)
    {
        if (extension is Array list)
            for (var i = 0; i < list.Length; i++)
                list[i] = TextForm.Of(list[i]).ToLowerInvariant();
        return extension is string text ? text.ToLowerInvariant() : extension;
    }
}
