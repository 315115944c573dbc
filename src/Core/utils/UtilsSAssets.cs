using System.Text.Json;
using QV.Core.Common.Protocol.Data;
using QV.Core.IO.Protocol;
using QV.Core.Logs;
using QV.Core.Serializable;

namespace QV.Core.Utils;

/// <summary>Records in JSON files, and settings from what the game ships with.</summary>
public static class UtilsSAssets
{
    public const string AssetDataDir = "Assets/Resources/SAssets";

    /// <summary>What the game ships with; set once when it starts.</summary>
    public static IBuiltInResources? BuiltInResources { get; set; }

    public static string GetAssetPath(bool iEditor) => iEditor ? "Assets/Editor/Resources/SAssets" : AssetDataDir;

    private static string GetAssetPath<TAsset>(bool iEditor) => $"{GetAssetPath(iEditor)}/{typeof(TAsset).Name}.asset";

    /// <summary>The folder for settings files: the given one, or the project's.</summary>
    public static string? GetAssetFileDir(string? iDir, bool iExistVerify = false, bool iFullPath = false)
    {
        if (!string.IsNullOrEmpty(iDir))
            return iExistVerify && !UtilsIo.CheckAndCreateDirByFullDir(iDir) ? null : iDir;
        var folder = iFullPath ? AssetDataDir : UtilsIo.ConvertToAssetPath(AssetDataDir);
        if (string.IsNullOrEmpty(folder))
        {
            Logger.Error($"UtilsAsset::GetAssetFileDir():UtilsIo.ConvertToAssetPath Failed!(Dir:{iDir})");
            return null;
        }
        if (iExistVerify)
            UtilsIo.CheckAndCreateDirByFullDir(AssetDataDir);
        return folder;
    }

    public static TAsset? LoadAssetSync<TAsset>() where TAsset : class
    {
        var path = GetAssetPath<TAsset>(false);
        if (!UtilsIo.ConvertToResourcesPath(path, out var name))
            return null;
        var asset = BuiltInResources?.Load<TAsset>(name!);
        if (asset == null)
            Logger.Error($"UtilsAsset::LoadAssetSync():Resources.Load() Failed!(Path:{path})");
        return asset;
    }

    /// <summary>A settings asset from its stored text, for the loader of shipped resources.</summary>
    public static TAsset? ReadAsset<TAsset>(string iText) where TAsset : class => JsonSerializer.Deserialize<TAsset>(iText, StoredFields.Compact);

    /// <summary>The stored text of a settings asset, with a check code that stays.</summary>
    public static string WriteAsset(SAsset iAsset)
    {
        _ = iAsset.CheckCode;
        return JsonSerializer.Serialize(iAsset, iAsset.GetType(), StoredFields.Pretty);
    }

    /// <summary>A record from a file, or from a text that the game ships with.</summary>
    public static TJson? ImportFromJsonByPathSync<TJson>(string? iPath) where TJson : class, IDataBase
    {
        try
        {
            var text = LoadTextFile(iPath);
            if (text == null && UtilsIo.IsAssetPath(iPath, out var asset) && UtilsIo.ConvertToResourcesPath(asset, out var name))
                text = BuiltInResources?.LoadText(name!);
            return UtilsJson<TJson>.ConvertFromJsonString(text);
        }
        catch (Exception error)
        {
            Logger.Fatal($"UtilsAsset::ImportByPathSync()::Failed!!! \n ClassName:{typeof(TJson).Name} \nException:{error.Message} \n StackTrace:{error.StackTrace}");
            return null;
        }
    }

    /// <summary>The path written, or nothing when the write failed; then the old file stays.</summary>
    public static string? ExportToJsonSync<TJson>(TJson? iJson, string? iPath) where TJson : class, IDataBase
    {
        if (string.IsNullOrEmpty(iPath))
            return null;
        try
        {
            var end = iPath.LastIndexOf('/');
            if (end > 0 && !UtilsIo.CheckAndCreateDirByFullDir(iPath[..end]))
            {
                Logger.Error($"ExportToJsonSync():UtilsIo.CheckAndCreateDirByFullDir() Failed!(Dir:{iPath[..end]})");
                return null;
            }
            var text = UtilsJson<TJson>.ConvertToJsonString(iJson, true);
            if (!UtilsIo.WriteTxtFile(iPath, text, true))
                return null;
            Logger.LInfo($"UtilsAsset::ExportSync(). -> Path:{iPath} \n  Data：{text}");
            return iPath;
        }
        catch (Exception error)
        {
            Logger.Fatal($"UtilsAsset::ExportToJsonSync()::Failed!!! \n ClassName:{typeof(TJson).Name} \n AssetFile:{iPath} \n Exception:{error.Message} \n StackTrace:{error.StackTrace}");
            return null;
        }
    }

    private static string? LoadTextFile(string? iFilePath)
    {
        if (!File.Exists(iFilePath))
            return null;
        Logger.LInfo($"UtilsAsset::ImportByLoadFile(): <- {iFilePath}");
        return File.ReadAllText(iFilePath);
    }
}
