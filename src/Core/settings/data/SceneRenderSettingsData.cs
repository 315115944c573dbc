using Engine;
using QV.Core.Common.Data;
using QV.Core.Common.Protocol.Data;
using QV.Core.GUIEx.Protocol.Attribute;
using QV.Core.Serializable.Attribute;
using QV.Core.Settings.Protocol;
using QV.Core.Utils;

namespace QV.Core.Settings.Data;

/// <summary>The light, fog and reflections of one scene.</summary>
public sealed partial class SceneRenderSettingsData
    : JsonData<SceneRenderSettingsData>, ISceneRenderSettingsData, IListElement, IEquatable<SceneRenderSettingsData>
{
    [GenericField("场景", GUIOperateOptions.ReadOnlyGenericField)]
    public string? sceneName;

    [GroupView("环境光", GUIOperateOptions.GroupView)]
    public AmbientSettings ambientSettings = new();

    [GroupView("光晕", GUIOperateOptions.GroupView)]
    public FlareSettings flareSettings = new();

    [GroupView("雾", GUIOperateOptions.GroupView)]
    public FogSettings fogSettings = new();

    [GroupView("反射", GUIOperateOptions.GroupView)]
    public ReflectionSettings reflectionSettings = new();

    [GenericField("光环强度", GUIOperateOptions.GenericField)]
    public float haloStrength;

    [GenericField("阴影颜色", GUIOperateOptions.GenericField)]
    public Color subtractiveShadowColor;

    public override bool Valid => !string.IsNullOrEmpty(sceneName);

    public string? SceneName => sceneName;
    public AmbientSettings AmbientSettings => ambientSettings;
    public FlareSettings FlareSettings => flareSettings;
    public FogSettings FogSettings => fogSettings;
    public ReflectionSettings ReflectionSettings => reflectionSettings;
    public float HaloStrength => haloStrength;
    public Color SubtractiveShadowColor => subtractiveShadowColor;
    public string Key => sceneName ?? "";

    public static SceneRenderSettingsData Create(
        string? sceneName, AmbientSettings ambient, FlareSettings flare, FogSettings fog, ReflectionSettings reflection,
        float haloStrength, Color subtractiveShadowColor) => new()
        {
            sceneName = sceneName,
            ambientSettings = ambient,
            flareSettings = flare,
            fogSettings = fog,
            reflectionSettings = reflection,
            haloStrength = haloStrength,
            subtractiveShadowColor = subtractiveShadowColor,
        };

    public override void Clear()
    {
        base.Clear();
        sceneName = null;
        ambientSettings.Clear();
        flareSettings.Clear();
        fogSettings.Clear();
        reflectionSettings.Clear();
        haloStrength = 0;
        subtractiveShadowColor = default;
    }

    protected override void CopyValues(IJsonData data, bool import)
    {
        if (data is not ISceneRenderSettingsData other)
            return;
        sceneName = UpdateValue(sceneName, other.SceneName, import);
        UpdateNested(ambientSettings, other.AmbientSettings, import);
        UpdateNested(flareSettings, other.FlareSettings, import);
        UpdateNested(fogSettings, other.FogSettings, import);
        UpdateNested(reflectionSettings, other.ReflectionSettings, import);
        haloStrength = UpdateValue(haloStrength, other.HaloStrength, import);
        subtractiveShadowColor = UpdateValue(subtractiveShadowColor, other.SubtractiveShadowColor, import);
    }

    /// <summary>Whether both describe the same scene.</summary>
    public bool Equals(SceneRenderSettingsData? settings) => settings is { Valid: true } && Equals(settings.sceneName);

    public bool Equals(string? name) => !string.IsNullOrEmpty(name) && !UtilsString.Diff(sceneName, name);

    public override bool Equals(object? obj) => Equals(obj as SceneRenderSettingsData);

    public override int GetHashCode() => (sceneName ?? "").GetHashCode();
}
