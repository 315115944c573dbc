using Engine;
using QV.Core.Logs;

namespace QV.Core.Utils;

public static partial class UtilsIo
{
    // Searched in this order.
    private static readonly (AssetFileType Type, string[] Extensions)[] AssetFileExtensions =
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
        [typeof(Template)] = AssetFileType.Template,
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

    public static AssetFileType GetAssetFileTypeByAssetKey(string? assetKey) => GetAssetFileTypeByAssetKey(assetKey, out _);

    public static AssetFileType GetAssetFileTypeByAssetKey(string? assetKey, out string? fileExtension)
    {
        fileExtension = GetFileExtension(assetKey);
        if (fileExtension == null)
            return AssetFileType.Unknown;
        var extension = fileExtension.ToLowerInvariant();
        var type = Array.Find(AssetFileExtensions, entry => entry.Extensions.Contains(extension)).Type;
        if (type == AssetFileType.Unknown)
            Logger.Error($"UtilsIo::GetAssetFileTypeByAssetKey():Unknown Asset Type!(AssetKey={assetKey}))");
        // A script may carry a second extension that says how it is stored.
        var script = type switch
        {
            AssetFileType.Binary => Ends(BINARY_FILE_EXT_0) || Ends(BINARY_FILE_EXT_1),
            AssetFileType.Txt => Ends(TEXT_FILE_EXT),
            _ => false,
        };
        return script ? AssetFileType.Lua : type;

        bool Ends(string stored) => assetKey!.EndsWith(".lua" + stored, StringComparison.Ordinal);
    }

    public static List<string>? GetAssetExtensions(AssetFileType type) =>
        Array.Find(AssetFileExtensions, entry => entry.Type == type).Extensions?.ToList();

    public static bool IsResourceFile(string? assetKey, out AssetFileType assetType)
    {
        assetType = AssetFileType.Unknown;
        if (string.IsNullOrEmpty(assetKey))
            return false;
        assetType = GetAssetFileTypeByAssetKey(assetKey);
        return IsResourceFile(assetType);
    }

    public static bool IsResourceFile(AssetFileType assetFile) => assetFile is not
        (AssetFileType.AssetBundle or AssetFileType.Manifest or AssetFileType.Lua or AssetFileType.CsSharp or AssetFileType.Dll or AssetFileType.Bundle);

    public static bool IsSceneFile(string? filePath) => IsKind(filePath, AssetFileType.Scene, true);
    public static bool IsTextureFile(string? filePath) => IsKind(filePath, AssetFileType.Texture, true);
    public static bool IsLuaFile(string? filePath, bool fileExistCheck = false) => IsKind(filePath, AssetFileType.Lua, fileExistCheck);
    public static bool IsBundleFile(string? filePath) => IsKind(filePath, AssetFileType.Bundle, false);
    public static bool IsDllFile(string? filePath) => IsKind(filePath, AssetFileType.Dll, false);

    /// <summary>The file type of an asset class.</summary>
    public static AssetFileType GetAssetFileType(Type assetType, AssetFileType defaultType = AssetFileType.Unknown)
    {
        if (assetType == typeof(TextAsset))
            return defaultType is AssetFileType.Lua or AssetFileType.Json ? defaultType : AssetFileType.Txt;
        return AssetClasses.GetValueOrDefault(assetType, defaultType);
    }

    public static AssetFileType GetAssetFileType<T>(AssetFileType defaultType = AssetFileType.Unknown) => GetAssetFileType(typeof(T), defaultType);

    private static bool IsKind(string? path, AssetFileType type, bool mustExist) =>
        !string.IsNullOrEmpty(path) && !IsVersioned(path) && (!mustExist || File.Exists(path)) && GetAssetFileTypeByAssetKey(path) == type;
}
