namespace QV.Core.Utils;

/// <summary>The type of a file's content, derived from its extension.</summary>
public enum AssetFileType
{
    Unknown = 0,
    AssetBundle = 1,
    Manifest = 2,
    Template = 100010,
    Audio = 100020,
    Video = 100030,
    Animation = 100040,
    AnimationController = 100041,
    IkMask = 100042,
    Mat = 100050,
    Sprite = 100060,
    Texture = 100070,
    Atlas = 100080,
    Font = 100090,
    Mesh = 100100,
    SAsset = 100110,
    Shader = 100120,
    Txt = 100130,
    Lua = 100131,
    Json = 100132,
    Binary = 100133,
    TimelineSignal = 1001400,
    PlayableAsset = 1001401,
    Scene = 100990,
    CsSharp = 200000,
    Dll = 200100,
    Bundle = 2001001,
}
