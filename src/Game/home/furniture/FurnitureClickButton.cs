using Plume;

namespace tarn.home;

/// <summary>Two buttons that follow a piece of furniture on the screen: one for rewards, one for rubbish.</summary>
public class FurnitureClickButton : Component
{
    /// <summary>The distance from the top of the furniture to the middle of the button for rewards.</summary>
    private const float Above = 46;

    private static HomeManager Home => Partner.Manager<HomeManager>();
    private static UIManager UI => Partner.Manager<UIManager>();
    private static LuaManager Lua => Partner.Manager<LuaManager>();
    private static EventManager Events => Partner.Manager<EventManager>();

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

    public void CollectRubbish() => Lua.SpecialFurnitureCollectRubbish?.Invoke(Furniture!.roomIdx, ids);

    public void FurnitureShow() => Lua.SpecialFurnitureClickRewards?.Invoke(Furniture!.ufid);

    public void SetPosition()
    {
        if (Furniture?.container is not { } thing || !Alive(Furniture.view) || Owner.Rect is not { } rect)
            return;
        rect.AnchoredPosition = Home.GetUIPosition(thing.Position);
        Owner.LocalScale = Vector3.One;
        var height = Furniture.GetSelfHeight(false) + Furniture.GetHigherHeight();
        if (buttonGet?.Owner.Rect is { } get)
            get.AnchoredPosition = Home.GetUIPosition(Furniture.view.Position + new Vector3(0, height, 0)) - rect.AnchoredPosition + new Vector2(0, Above);
    }

    protected override void OnStarted()
    {
        Owner.SetParent(UI.uiCanvas, keepWorld: false);
        if (buttonGet is not null)
            buttonGet.Clicked += FurnitureShow;
        if (buttonRubbish is not null)
            buttonRubbish.Clicked += CollectRubbish;
        _canvasGroup = Owner.Get<CanvasGroup>();
        SetActive(false);
        FurnitureFurGroupChange();
        Events.AddListener(Enum_Event.FurnitureFurGroupChange, FurnitureFurGroupChange);
    }

    protected override void OnFrame()
    {
        if (Furniture is not { ufid.Length: > 0 } furniture)
            return;
        var hasReward = Lua.FurnitureTipIsActive?.Invoke(furniture.ufid) == true;
        var hasRubbish = Lua.FurnitureRubbishTipIsActive?.Invoke(furniture.roomIdx, ids) == true;
        buttonGet?.Owner.SetActive(hasReward);
        buttonRubbish?.Owner.SetActive(hasRubbish);
        _isActive = hasReward || hasRubbish;
        if (_isActive)
            SetPosition();
    }

    protected override void OnDestroyed() => Events.RemoveListenersOf(this);
}
