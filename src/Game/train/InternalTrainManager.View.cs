using KxEffect;

namespace Plume;

// The camera, and the effects at the train's head that show its speed.
public partial class InternalTrainManager
{
    /// <summary>The rig that carries the camera.</summary>
    public SceneObject? TranCamera { get; private set; }

    public FreeCamera? FreeCamera { get; private set; }

    public Camera? MainCamera { get; set; }

    public SceneObject? MainCameraTransform { get; private set; }

    public KXUBer? PostProcessVol { get; private set; }

    public SceneObject? GoBrakeEffect { get; private set; }

    public SceneObject? GoLightingEffect { get; private set; }

    public SceneObject? GoSpeedEffect { get; private set; }

    /// <summary>Hidden while the speed effect is shown.</summary>
    public SceneObject? GoSpeedHide { get; private set; }

    /// <summary>Takes over the map's camera and its effects for the train.</summary>
    public void InitBase(
        SceneObject? brakeEffect, SceneObject? speedEffect, SceneObject? hiddenAtSpeed, SceneObject cameraRig, SceneObject? car, SceneObject? lightingEffect)
    {
        GoBrakeEffect = brakeEffect;
        GoSpeedEffect = speedEffect;
        GoSpeedHide = hiddenAtSpeed;
        GoLightingEffect = lightingEffect;
        TranCamera = cameraRig;
        cameraRig.SetActive(true);
        FreeCamera = cameraRig.Get<FreeCamera>();
        MainCamera = cameraRig.GetBelow<Camera>(includeInactive: true);
        MainCameraTransform = MainCamera?.Owner;
        PostProcessVol = MainCameraTransform?.Get<KXUBer>();
        EndRushEffects();
    }

    public void SetSpeedEffect(bool isActive)
    {
        if (!Alive(GoSpeedEffect) || GoSpeedEffect.ActiveSelf == isActive)
            return;
        GoSpeedEffect.SetActive(isActive);
        if (Alive(GoSpeedHide))
            GoSpeedHide.SetActive(!isActive);
    }

    public void SetLightingEffect(bool isActive)
    {
        if (Alive(GoLightingEffect))
            GoLightingEffect.SetActive(isActive);
    }

    public void SetBrakeEffect(bool isActive)
    {
        if (Alive(GoBrakeEffect))
            GoBrakeEffect.SetActive(isActive);
    }

    public void SetSpotLightActive(bool isActive)
    {
        if (Alive(InnerTrainCtrl?.SpotLight))
            InnerTrainCtrl.SpotLight.SetActive(isActive);
    }

    public void SetCameraFar(int far)
    {
        if (!FindCamera())
            return;
        MainCamera = MainCameraTransform!.Get<Camera>();
        if (MainCamera is not null)
            MainCamera.Far = far;
    }

    public void SetProfileIsBloom(bool isBloom)
    {
        if (FindCamera() && MainCameraTransform!.Get<KXUBer>() is { } effect)
            effect.isEnableBLOOM = isBloom;
    }

    private bool FindCamera()
    {
        if (!Alive(FreeCamera))
            return false;
        MainCameraTransform = FreeCamera.Owner.Find("Main_Camera");
        return MainCameraTransform is not null;
    }
}
