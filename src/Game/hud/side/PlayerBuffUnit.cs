using System.Globalization;

/// <summary>One lamp of <see cref="PlayerBuff"/>, with the level of its buff.</summary>
public class PlayerBuffUnit(SceneObject sceneObject)
{
    private readonly SceneObject _sceneObject = sceneObject;
    private readonly SceneObject _on = sceneObject.Part("On");
    private readonly SceneObject _off = sceneObject.Part("Off");
    private readonly SceneObject _effectLayer = sceneObject.Part("Effect");
    private readonly Label _level = sceneObject.Part<Label>("Num");
    private ShownEffect _effect;
    private int _shown = -1;

    public void AddEffect(int effectId) => _effect = new(Partner.Factory<EffectFactory>().PlayOn(new FactoryOrder { id = effectId }, _effectLayer));

    public void SetOn(bool isOn)
    {
        _on.SetActive(isOn);
        _off.SetActive(!isOn);
    }

    public void SetNum(int num) => _level.Text = num.ToString(CultureInfo.InvariantCulture);

    public void SetNumActive(bool isActive) => _level.Owner.SetActive(isActive);

    public void SetActive(bool isActive) => _sceneObject.SetActive(isActive);

    public void SetPosition(float x, float y, float z) => SetPosition(new Vector3(x, y, z));

    public void SetPosition(Vector3 position) => _sceneObject.LocalPosition = position;

    public void Destory() => _effect.Recycle();

    /// <summary>Lights up from level 1 on.</summary>
    internal void Show(int level)
    {
        if (level == _shown)
            return;
        _shown = level;
        SetOn(level >= 1);
        SetNumActive(level >= 1);
        SetNum(level);
    }
}
