using Plume;

/// <summary>Adds up the damage of the card that was played last.</summary>
public class DamageCount : CountRow
{
    private static EventManager Events => Partner.Manager<EventManager>();

    private const int DamageMax = 999999999;
    private const float FlashTime = 0.066f;

    private readonly List<UIBase> _uiBase;
    private int _damage;

    /// <summary>The id of the card's use whose damage is being added up.</summary>
    private string _uniqueId = "";

    public DamageCount(SceneObject sceneObject)
        : base(sceneObject, DataManager.Current.battleConfig!.ca.damageCountDurarion, "Group", "Group/NumBox/Nums", sceneObject.GetOrAdd<CanvasGroup>())
    {
        _uiBase = HudWidgets.Load(sceneObject);
        Events.AddListener<int, int, string>(Enum_Event.Record_Damage, Listener);
    }

    protected override (float Scale, float Seconds) Pulse => (2.4f, 0.1f);

    /// <summary>Exists for symmetry with the other counters; there is nothing to release.</summary>
    public void Recycle() { }

    public override void Destroy()
    {
        Events.RemoveListenersOf(this);
        HudWidgets.Release(_uiBase);
        base.Destroy();
    }

    protected override void OnGrown()
    {
        _countNum.Color = Color.White.WithAlpha(0.2f);
        Tweens.Color(_countNum, Color.White, FlashTime);
    }

    protected override void Reset()
    {
        base.Reset();
        _damage = 0;
        _uniqueId = "";
    }

    private void Listener(int damage, int cardId, string uniqueId)
    {
        if (cardId < 0)
            return;
        if (uniqueId != _uniqueId)
        {
            _damage = _currentNum = 0;
            _uniqueId = uniqueId;
        }
        _durationIndex = 0;
        _damage = (int)Math.Min(DamageMax, (long)_damage + damage);
        _targetNum = _damage;
    }
}
