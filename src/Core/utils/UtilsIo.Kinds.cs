using Engine;
using QV.Core.Logs;

namespace QV.Core.Utils;

public static partial class UtilsIo
{
    // Searched in this order.
    private static readonly (AssetFileType Type, string[] Extensions)[] _assetFileExtensions =
    [
        (AssetFileType.AssetBundle, [AB_DEFAUAT_EXT]),
        (AssetFileType.Template, [".prefab"]),
        (AssetFileType.Audio, [".mp3", ".ogg", ".wav"]),
        (AssetFileType.Video, [".mp4"]),
        (AssetFileType.Animation, [".anim"]),
        (AssetFileType.AnimationController, [".controller"]),
        (AssetFileType.IkMask, [".mask"]),
        (AssetFileType.Mat, [".mat"]),
        (AssetFileType.Texture, [".png", ".tga", ".bmp", ".jpg", ".dds", ".jpeg", ".psd", ".hdr", ".exr"]),
        (AssetFileType.Atlas, [SPRITE_ATLAS_EXT]),
        (AssetFileType.Font, [".ttf"]),
        (AssetFileType.Mesh, [".fbx"]),
        (AssetFileType.SAsset, [".asset"]),
        (AssetFileType.PlayableAsset, [".playable"]),
        (AssetFileType.Shader, [".shader", ".cg", ".cginc", ".shadervariants", ".compute"]),
        (AssetFileType.Lua, [".lua", ".lua.txt", ".lua.bytes"]),
        (AssetFileType.Txt, [TEXT_FILE_EXT, ".xml"]),
        (AssetFileType.Json, [".json"]),
        (AssetFileType.Binary, [BINARY_FILE_EXT_0, BINARY_FILE_EXT_1, BINARY_FILE_EXT_2]),
        (AssetFileType.TimelineSignal, [".signal"]),
        (AssetFileType.Scene, [SCENE_EXT]),
        (AssetFileType.CsSharp, [".cs"]),
        (AssetFileType.Dll, [".dll", ".so", ".a"]),
        (AssetFileType.Bundle, [".bundle"]),
    ];

    private static readonly Dictionary<Type, AssetFileType> AssetClasses = new()
    {
        [typeof(SceneObject)] = AssetFileType.Template,
        [typeof(AudioClip)] = AssetFileType.Audio,
        [typeof(Material)] = AssetFileType.Mat,
        [typeof(Shader)] = AssetFileType.Shader,
        [typeof(Texture)] = AssetFileType.Texture,
        [typeof(Sprite)] = AssetFileType.Sprite,
        [typeof(SpriteAtlas)] = AssetFileType.Atlas,
        [typeof(VideoClip)] = AssetFileType.Video,
        [typeof(Animator)] = AssetFileType.Animation,
    };

    public static AssetFileType GetAssetFileTypeByAssetKey(string? iAssetKey) => GetAssetFileTypeByAssetKey(iAssetKey, out _);

    public static AssetFileType GetAssetFileTypeByAssetKey(string? iAssetKey, out string? oFileExtension)
    {
        oFileExtension = GetFileExtension(iAssetKey);
        if (oFileExtension == null)
            return AssetFileType.Unknown;
        var extension = oFileExtension.ToLowerInvariant();
        var type = Array.Find(_assetFileExtensions, entry => entry.Extensions.Contains(extension)).Type;
        if (type == AssetFileType.Unknown)
            Logger.Error($"UtilsIo::GetAssetFileTypeByAssetKey():Unknown Asset Type!(AssetKey={iAssetKey}))");
        // A script may carry a second extension that says how it is stored.
        var script = type switch
        {
            AssetFileType.Binary => Ends(BINARY_FILE_EXT_0) || Ends(BINARY_FILE_EXT_1),
            AssetFileType.Txt => Ends(TEXT_FILE_EXT),
            _ => false,
        };
        return script ? AssetFileType.Lua : type;

        bool Ends(string stored) => iAssetKey!.EndsWith(".lua" + stored, StringComparison.Ordinal);
    }

    public static List<string>? GetAssetExtensions(AssetFileType iType) =>
        Array.Find(_assetFileExtensions, entry => entry.Type == iType).Extensions?.ToList();

    public static bool IsResourceFile(string? iAssetKey, out AssetFileType oAssetType)
    {
        oAssetType = AssetFileType.Unknown;
        if (string.IsNullOrEmpty(iAssetKey))
            return false;
        oAssetType = GetAssetFileTypeByAssetKey(iAssetKey);
        return IsResourceFile(oAssetType);
    }

    public static bool IsResourceFile(AssetFileType iAssetFile) => iAssetFile is not
        (AssetFileType.AssetBundle or AssetFileType.Manifest or AssetFileType.Lua or AssetFileType.CsSharp or AssetFileType.Dll or AssetFileType.Bundle);

    public static bool IsSceneFile(string? iFilePath) => IsKind(iFilePath, AssetFileType.Scene, true);
    public static bool IsTextureFile(string? iFilePath) => IsKind(iFilePath, AssetFileType.Texture, true);
    public static bool IsLuaFile(string? iFilePath, bool iFileExistCheck = false) => IsKind(iFilePath, AssetFileType.Lua, iFileExistCheck);
    public static bool IsBundleFile(string? iFilePath) => IsKind(iFilePath, AssetFileType.Bundle, false);
    public static bool IsDllFile(string? iFilePath) => IsKind(iFilePath, AssetFileType.Dll, false);

    /// <summary>The type of the files that hold an asset of a class.</summary>
    public static AssetFileType GetAssetFileType(Type iAssetType, AssetFileType iDefaultType = AssetFileType.Unknown)
    {
        if (iAssetType == typeof(TextAsset))
            return iDefaultType is AssetFileType.Lua or AssetFileType.Json ? iDefaultType : AssetFileType.Txt;
        return AssetClasses.GetValueOrDefault(iAssetType, iDefaultType);
    }

    public static AssetFileType GetAssetFileType<T>(AssetFileType iDefaultType = AssetFileType.Unknown) => GetAssetFileType(typeof(T), iDefaultType);

    private static bool IsKind(string? path, AssetFileType type, bool mustExist) =>
        !string.IsNullOrEmpty(path) && !IsVersioned(path) && (!mustExist || File.Exists(path)) && GetAssetFileTypeByAssetKey(path) == type;
}
