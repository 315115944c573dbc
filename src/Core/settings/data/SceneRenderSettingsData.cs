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
        string? iSceneName, AmbientSettings iAmbient, FlareSettings iFlare, FogSettings iFog, ReflectionSettings iReflection,
        float iHaloStrength, Color iSubtractiveShadowColor) => new()
        {
            sceneName = iSceneName,
            ambientSettings = iAmbient,
            flareSettings = iFlare,
            fogSettings = iFog,
            reflectionSettings = iReflection,
            haloStrength = iHaloStrength,
            subtractiveShadowColor = iSubtractiveShadowColor,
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

    public override bool ApplyData(IJsonData? iData, bool iImport)
    {
        if (iData is not { Valid: true })
            return false;
        base.ApplyData(iData, iImport);
        if (iData is ISceneRenderSettingsData other)
        {
            sceneName = UpdateValue(sceneName, other.SceneName, iImport);
            UpdateNested(ambientSettings, other.AmbientSettings, iImport);
            UpdateNested(flareSettings, other.FlareSettings, iImport);
            UpdateNested(fogSettings, other.FogSettings, iImport);
            UpdateNested(reflectionSettings, other.ReflectionSettings, iImport);
            haloStrength = UpdateValue(haloStrength, other.HaloStrength, iImport);
            subtractiveShadowColor = UpdateValue(subtractiveShadowColor, other.SubtractiveShadowColor, iImport);
        }
        return Dirty;
    }

    /// <summary>Whether both describe the same scene.</summary>
    public bool Equals(SceneRenderSettingsData? iSettings) => iSettings is { Valid: true } && Equals(iSettings.sceneName);

    public bool Equals(string? iSceneName) => !string.IsNullOrEmpty(iSceneName) && !UtilsString.Diff(sceneName, iSceneName);

    public override bool Equals(object? obj) => Equals(obj as SceneRenderSettingsData);

    public override int GetHashCode() => (sceneName ?? "").GetHashCode();
}
