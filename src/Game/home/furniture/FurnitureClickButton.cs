using Plume;

namespace tarn.home;

/// <summary>Two buttons that follow a piece of furniture on the screen: one for rewards, one for rubbish.</summary>
public class FurnitureClickButton : Component
{
    private HomeManager _homeManager = null!;
    private UIManager _uiManager = null!;
    private LuaManager _luaManager = null!;
    private EventManager? _eventManager;
    private CanvasGroup? _canvasGroup;
    private bool _isActive;

    public HomeFurniture? Furniture;
    public Button? buttonGet, buttonRubbish;

    /// <summary>The whole pile, this piece last.</summary>
    public string ids = "";

    public void SetActive(bool isActive)
    {
        if (!Alive(_canvasGroup))
            return;
        _isActive = isActive;
        _canvasGroup.Alpha = isActive ? 1 : 0;
        _canvasGroup.Interactable = isActive;
    }

    public void FurnitureFurGroupChange() =>
        ids = string.Concat((Furniture?.furGroup ?? []).Select(other => other.ufid + ",")) + Furniture?.ufid;

    public void CollectRubbish() => _luaManager.SpecialFurnitureCollectRubbish?.Invoke(Furniture!.roomIdx, ids);

    public void FurnitureShow() => _luaManager.SpecialFurnitureClickRewards?.Invoke(Furniture!.ufid);

    public void SetPosition()
    {
        if (Furniture?.container is not { } thing || !Alive(Furniture.view) || Owner.Rect is not { } rect)
            return;
        rect.AnchoredPosition = _homeManager.GetUIPosition(thing.Position);
        Owner.LocalScale = Vector3.One;
    }

    protected override void OnStarted()
    {
        _luaManager = Partner.Manager<LuaManager>();
        _homeManager = Partner.Manager<HomeManager>();
        _uiManager = Partner.Manager<UIManager>();
        _eventManager = Partner.Manager<EventManager>();
        Owner.SetParent(_uiManager.uiCanvas, keepWorld: false);
        if (buttonGet is not null)
            buttonGet.Clicked += FurnitureShow;
        if (buttonRubbish is not null)
            buttonRubbish.Clicked += CollectRubbish;
        _canvasGroup = Owner.Get<CanvasGroup>();
        SetActive(false);
        FurnitureFurGroupChange();
        _eventManager.AddListener(Enum_Event.FurnitureFurGroupChange, FurnitureFurGroupChange);
    }

    protected override void OnFrame()
    {
        if (Furniture is not { ufid.Length: > 0 } furniture)
            return;
        var hasReward = _luaManager.FurnitureTipIsActive?.Invoke(furniture.ufid) == true;
        var hasRubbish = _luaManager.FurnitureRubbishTipIsActive?.Invoke(furniture.roomIdx, ids) == true;
        buttonGet?.Owner.SetActive(hasReward);
        buttonRubbish?.Owner.SetActive(hasRubbish);
        _isActive = hasReward || hasRubbish;
        if (_isActive)
            SetPosition();
    }

    protected override void OnDestroyed()
    {
        // An object that is destroyed before its first frame has no listener yet.
        if (_eventManager?.HasListeners(Enum_Event.FurnitureFurGroupChange) == true)
            _eventManager.RemoveListener(Enum_Event.FurnitureFurGroupChange, FurnitureFurGroupChange);
    }
}
