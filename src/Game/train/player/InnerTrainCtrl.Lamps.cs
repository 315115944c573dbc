namespace Plume;

// The lamp and the damage at the head of the train.
public partial class InnerTrainCtrl
{
    public static readonly Vector3 v3_lightOffset = new(0, 0.84f, -4.22f);
    public static readonly Vector3 v3_lightEuglar = new(-90, 0, -90);
    public static readonly Vector3 v3_lightScale = new(0.3f, 0.3f, 0.3f);

    public string lightEffect = "Environment/MapEffect/Particle/Prefabs/HeadLamp_light";
    public string groupBreakEffect = "Environment/MapEffect/TrainEffect/Group_Break";
    public SceneObject? go_LightEffect;
    public SceneObject? go_BreakEffect;

    /// <summary>The head lamp was on, and is off now.</summary>
    internal bool IsDark => Alive(go_LightEffect) && !go_LightEffect.ActiveSelf;

    public void SetLight(bool isOn)
    {
        if (Switch(ref go_LightEffect, lightEffect, isOn))
            (go_LightEffect!.LocalScale, go_LightEffect.LocalPosition, go_LightEffect.LocalEulerAngles) = (v3_lightScale, v3_lightOffset, v3_lightEuglar);
    }

    public void SetBreakEffect(bool isBreak) => Switch(ref go_BreakEffect, groupBreakEffect, isBreak);

    public SceneObject? GetLight() => FirstTrain?.Skin?.view?.Find("HeadLamp_light");

    public SceneObject? GetBreakEffect() => FirstTrain?.Skin?.view?.Find("Group_Break");

    public override void UnloadRes()
    {
        base.UnloadRes();
        Release(ref go_BreakEffect, groupBreakEffect);
        Release(ref go_LightEffect, lightEffect);
    }

    /// <summary>Shows or hides an effect at the head; true when it was created for that.</summary>
    private bool Switch(ref SceneObject? effect, string path, bool isOn)
    {
        if (FirstTrain?.Skin?.view is not { } head)
            return false;
        // After a skin has been cleared, its effects live until the end of the frame.
        var isThere = Alive(effect) && effect.IsUnder(head);
        if (isThere ? effect!.ActiveSelf == isOn : !isOn)
            return false;
        if (!isThere)
        {
            if (Resources?.GetRes<Template>(path, this) is not { } template)
                return false;
            effect = template.Instantiate(head);
        }
        effect!.SetActive(isOn);
        return !isThere;
    }

    private void Release(ref SceneObject? effect, string path)
    {
        if (effect is null)
            return;
        Resources?.UnloadRes(path, true, this);
        effect.Destroy();
        effect = null;
    }
}
