using System.Reflection;
using Engine;
using QV.Core.Utils;

public static partial class Util
{
    private static readonly TimeSpan RemoveTime = TimeSpan.FromSeconds(2);
    private static readonly string[] SkippedEndings = [".meta", ".dll", ".js", ".cs"];
    private static readonly string[] SkippedFolders = ["__copy__/", ".svn/"];

    /// <summary>All files below a folder, by their paths from there; program files and the like are left out.</summary>
    public static List<string> GetAllFileList(string path, string? prefix)
    {
        if (!Directory.Exists(path))
            return [];
        return [.. Directory.EnumerateFiles(path, "*", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(path, file).Replace('\\', '/'))
            .Where(IsWanted)
            .Order(StringComparer.Ordinal)
            .Select(file => prefix + file)];
    }

    /// <summary>Reads a record from the built-in resources; none if it is missing or invalid.</summary>
    public static T? LoadJsonFile<T>(string filePath)
    {
        if (UtilsSAssets.BuiltInResources?.LoadText(filePath) is not { } text)
            return default;
        try
        {
            return JsonMapper.ToObject<T>(text);
        }
        catch (Exception failure)
        {
            Log.Error($"解析json文件 {filePath}出错 可能冲突: {failure.Message}");
            return default;
        }
    }

    /// <summary>Writes a record to the editors' folder.</summary>
    public static void SaveJsonFile(string filePath, object obj) =>
        File.WriteAllText($"{Folders.Persistent}/Resources/{filePath}.json", JsonMapper.ToJson(obj, true));

    /// <summary>Deletes a record from the editors' folder and waits for up to two seconds until it is gone.</summary>
    public static void RemoveJsonFile(string filePath)
    {
        var file = $"{Folders.Persistent}/Config/Resources/{filePath}.json";
        if (!File.Exists(file))
            return;
        File.Delete(file);
        SpinWait.SpinUntil(() => !File.Exists(file), RemoveTime);
    }

    /// <summary>Copies the plain values (numbers, texts, structures) of an object to one of the same class or a subclass.</summary>
    public static void Copy(object from, object to, params string[] ignoredFields) =>
        Copy(from, to, BindingFlags.Instance | BindingFlags.Public, ignoredFields);

    public static void Copy(object from, object to, BindingFlags bindingAttr, params string[] ignoredFields)
    {
        if (!from.GetType().IsInstanceOfType(to))
        {
            Log.Error($"同一个类或者子类才能复制属性.from:{from.GetType().Name} to:{to.GetType().Name}");
            return;
        }
        foreach (var field in from.GetType().GetFields(bindingAttr))
            if ((field.FieldType.IsValueType || field.FieldType == typeof(string)) && !field.IsLiteral && !ignoredFields.Contains(field.Name))
                field.SetValue(to, field.GetValue(from));
    }

    private static bool IsWanted(string file)
    {
        var name = file.ToLowerInvariant();
        return !SkippedEndings.Any(name.EndsWith) && !SkippedFolders.Any(name.Contains);
    }
}
