using System.Text.Json;
using QV.Core.Common.Protocol.Data;
using QV.Core.IO.Protocol;
using QV.Core.Logs;

namespace QV.Core.Utils;

/// <summary>Reads and writes records as JSON files, and loads the settings that ship with the game.</summary>
public static class UtilsSAssets
{
    public const string AssetDataDir = "Assets/Resources/SAssets";

    /// <summary>The resources that ship with the game; set once at startup.</summary>
    public static IBuiltInResources? BuiltInResources { get; set; }

    public static string GetAssetPath(bool editor) => editor ? "Assets/Editor/Resources/SAssets" : AssetDataDir;

    /// <summary>The folder for settings files: the given one, or the project's.</summary>
    public static string? GetAssetFileDir(string? path, bool existVerify = false, bool fullPath = false)
    {
        if (!string.IsNullOrEmpty(path))
            return existVerify && !UtilsIo.CheckAndCreateDirByFullDir(path) ? null : path;
        if (existVerify)
            UtilsIo.CheckAndCreateDirByFullDir(AssetDataDir);
        return AssetDataDir;
    }

    public static TAsset? LoadAssetSync<TAsset>() where TAsset : class
    {
        var path = $"{AssetDataDir}/{typeof(TAsset).Name}.asset";
        if (!UtilsIo.ConvertToResourcesPath(path, out var name))
            return null;
        var asset = BuiltInResources?.Load<TAsset>(name!);
        if (asset == null)
            Logger.Error($"UtilsAsset::LoadAssetSync():Resources.Load() Failed!(Path:{path})");
        return asset;
    }

    /// <summary>Deserialises a settings asset, for the loader of shipped resources; null if the text is damaged.</summary>
    public static TAsset? ReadAsset<TAsset>(string text) where TAsset : class
    {
        try
        {
            return JsonSerializer.Deserialize<TAsset>(text, StoredFields.Compact);
        }
        catch (JsonException error)
        {
            Logger.Error($"UtilsAsset::ReadAsset():Failed!(Type:{typeof(TAsset).Name} Error:{error.Message})");
            return null;
        }
    }

    /// <summary>Reads a record from a file, or from a resource that ships with the game.</summary>
    public static TJson? ImportFromJsonByPathSync<TJson>(string? path) where TJson : class, IDataBase
    {
        try
        {
            var text = LoadTextFile(path);
            if (text == null && UtilsIo.IsAssetPath(path, out var asset) && UtilsIo.ConvertToResourcesPath(asset, out var name))
                text = BuiltInResources?.LoadText(name!);
            return UtilsJson<TJson>.ConvertFromJsonString(text);
        }
        catch (Exception error)
        {
            Logger.Fatal($"UtilsAsset::ImportByPathSync()::Failed!!! \n ClassName:{typeof(TJson).Name} \nException:{error.Message} \n StackTrace:{error.StackTrace}");
            return null;
        }
    }

    /// <summary>Returns the path, or null if writing failed; the old file is then unchanged.</summary>
    public static string? ExportToJsonSync<TJson>(TJson? json, string? path) where TJson : class, IDataBase
    {
        if (string.IsNullOrEmpty(path))
            return null;
        try
        {
            var end = path.LastIndexOf('/');
            if (end > 0 && !UtilsIo.CheckAndCreateDirByFullDir(path[..end]))
            {
                Logger.Error($"ExportToJsonSync():UtilsIo.CheckAndCreateDirByFullDir() Failed!(Dir:{path[..end]})");
                return null;
            }
            var text = UtilsJson<TJson>.ConvertToJsonString(json, true);
            if (!UtilsIo.WriteTxtFile(path, text, true))
                return null;
            Logger.LInfo($"UtilsAsset::ExportSync(). -> Path:{path} \n  Data：{text}");
            return path;
        }
        catch (Exception error)
        {
            Logger.Fatal($"UtilsAsset::ExportToJsonSync()::Failed!!! \n ClassName:{typeof(TJson).Name} \n AssetFile:{path} \n Exception:{error.Message} \n StackTrace:{error.StackTrace}");
            return null;
        }
    }

    private static string? LoadTextFile(string? filePath)
    {
        if (!File.Exists(filePath))
            return null;
        Logger.LInfo($"UtilsAsset::ImportByLoadFile(): <- {filePath}");
        return File.ReadAllText(filePath);
    }
}
