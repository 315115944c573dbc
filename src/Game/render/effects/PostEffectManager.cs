/// <summary>Allows one full-screen effect of each kind in a battle.</summary>
public class PostEffectManager : ManagerBase
{
    private List<PostEffectBase> _currentEffects = null!;

    public override void Init()
    {
        base.Init();
        _currentEffects = [];
    }

    /// <summary>Registers an effect and ends others of its kind.</summary>
    public void Reg(PostEffectBase postEffect)
    {
        for (var index = _currentEffects.Count - 1; index >= 0; index--)
            if (_currentEffects[index].GetType() == postEffect.GetType())
                _currentEffects[index].Recycle();
        _currentEffects.Add(postEffect);
    }

    public void Unreg(PostEffectBase postEffect) => _currentEffects.Remove(postEffect);
}
