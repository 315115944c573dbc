using System.Globalization;

/// <summary>A skybox and a fog: the current ones, or those that a record names.</summary>
public class RenderSettingsData
{
    public string SkyboxMaterialResPath = "";

    /// <summary>Used in place of the path when set.</summary>
    public Material? SkyboxMaterial;

    /// <summary>If false, the fog isn't changed.</summary>
    public bool IsChangeFog;

    public bool FogEnable;

    /// <summary>"r,g,b" from 0 to 255; used in place of <see cref="FogColor"/> when set.</summary>
    public string StrFogColor = "";

    public Color FogColor;

    /// <summary>"Linear", "Exponential" or "ExponentialSquared"; used in place of <see cref="FogMode"/> when set.</summary>
    public string StrFogMode = "";

    public FogCurve FogMode;
    public float Density;
}

/// <summary>Changes the skybox and the fog for a while, and restores them.</summary>
public static class RenderSettingsUtil
{
    public static RenderSettingsData GetCurrentRenderSettingsData() => new()
    {
        SkyboxMaterial = RenderSettings.Sky,
        IsChangeFog = true,
        FogEnable = RenderSettings.HasFog,
        FogColor = RenderSettings.FogColor,
        FogMode = RenderSettings.FogCurve,
        Density = RenderSettings.FogDensity,
    };

    public static void SetRenderSettings(RenderSettingsData data)
    {
        SetSkybox(data);
        SetFog(data);
    }

    public static void SetSkybox(RenderSettingsData data)
    {
        if (data.SkyboxMaterial is not null)
            SetSkybox(data.SkyboxMaterial);
        else
            SetSkybox(data.SkyboxMaterialResPath);
    }

    public static void SetSkybox(string materialPath)
    {
        if (materialPath != "" && Partner.ManagerOrNone<ResManager>() is { } resources)
            SetSkybox(resources.GetRes<Material>(materialPath));
    }

    public static void SetSkybox(Material? material) => RenderSettings.Sky = material;

    public static void SetFog(RenderSettingsData data)
    {
        if (!data.IsChangeFog)
            return;
        RenderSettings.HasFog = data.FogEnable;
        if (!data.FogEnable)
            return;
        RenderSettings.FogColor = data.StrFogColor == "" ? data.FogColor : GetColorFromStr(data.StrFogColor);
        RenderSettings.FogCurve = data.StrFogMode == "" ? data.FogMode : GetFogModeFromStr(data.StrFogMode);
        RenderSettings.FogDensity = data.Density;
    }

    public static Color GetColorFromStr(string colorStr)
    {
        var parts = colorStr.Split(',').Select(part => int.Parse(part, CultureInfo.InvariantCulture) / 255f).ToArray();
        return new(parts[0], parts[1], parts[2], 0);
    }

    public static FogCurve GetFogModeFromStr(string fogModeStr) =>
        fogModeStr switch { "Exponential" => FogCurve.Exponential, "ExponentialSquared" => FogCurve.ExponentialSquared, _ => FogCurve.Linear };
}
