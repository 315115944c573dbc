using Plume;

public partial class HomeCoachSkin
{
    private const string LightEffect = "Environment/MapEffect/Particle/Prefabs/HeadLamp_light";

    private SceneObject? _lightEffect;

    /// <summary>Switches the emission of the windows.</summary>
    public void ShowLight(bool isShow)
    {
        foreach (var thing in Things())
            if (ca.glassNames.Exists(glass => glass.name == thing.Name) && thing.Get<Renderer>() is { } glass)
                glass.Values.Set("_Emission", isShow ? 1f : 0f);
    }

    public void ShowOutSideLight(bool isShow)
    {
        if (Alive(view))
            view.Find("HeadLamp_light")?.SetActive(isShow);
    }

    /// <summary>Switches the head lamp's light effect.</summary>
    public void SetLight(bool isOn)
    {
        if (_lightEffect is null && isOn && Resources.GetRes<Template>(LightEffect, this) is { } template)
        {
            _lightEffect = template.Instantiate(view);
            _lightEffect.LocalScale = InnerTrainCtrl.v3_lightScale;
            _lightEffect.LocalPosition = InnerTrainCtrl.v3_lightOffset;
            _lightEffect.LocalEulerAngles = InnerTrainCtrl.v3_lightEuglar;
        }
        _lightEffect?.SetActive(isOn);
    }
}
