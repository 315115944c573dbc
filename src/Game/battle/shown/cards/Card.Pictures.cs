// The pictures of a card. Headless battles only have the paths.
public partial class Card
{
    private static BattleUIManager? Hud => Partner.ManagerOrNone<BattleUIManager>();
    private static ResManager? Resources => Partner.ManagerOrNone<ResManager>();

    private const string Holder = nameof(Card);

    public Sprite? roleSp;
    public Sprite? skillIcon;
    public Sprite? cardTypeSp;
    public Sprite? backSp;

    /// <summary>The path of the icon for the card's colour.</summary>
    public string CardTypePath = "";

    public string RoleResPath { get; private set; } = "";

    public string IconResPath { get; private set; } = "";

    public void SetOwner(Unit? owner)
    {
        this.owner = owner;
        if (RoleResPath == "" && owner is not null)
            LoadRole(PortraitOf(owner));
    }

    /// <summary>Shows a cut-in with the skill's name.</summary>
    public void ShowCutIn()
    {
        var id = Data.battleConfig!.ca.cutInEffectId.id;
        if (!ca.isCutIn || id < 1 || Partner.FactoryOrNone<EffectFactory>()?.Produce(id) is not EffectBase effect)
            return;
        if (effect is CutInEffect cutIn)
        {
            cutIn.SetSkillName(ca.name);
            cutIn.SetBGType(ca.color);
            cutIn.SetHeadView((owner?.view?.ca as UnitViewSkelCA)?.gacha ?? "");
        }
        effect.Excute();
    }

    public void SetDestroyEffectId(int effectId) => temporaryDestroyEffectId = effectId;

    public int GetDestroyEffectId() => temporaryDestroyEffectId > 0 ? temporaryDestroyEffectId : ca.destroyEffectId.id;

    /// <summary>Stores the card's position on the screen, for buffs and bullets.</summary>
    public void SaveCardViewPos(ActionData actionData)
    {
        var view = Hud?.battleUI?.GetHandCardNodeByHandUniqueIndex(cardProperty?.cardUniqueId ?? -1)?.item;
        actionData.SetCardViewPos(view?.Owner.Position ?? Vector3.Zero);
    }

    private void LoadBack()
    {
        var config = Data.battleConfig!.ca;
        (CardTypePath, var backPath) = ca.color switch
        {
            "Yellow" => (config.cardTypeYellowPath, config.cardBackYellowPath),
            "Green" => (config.cardTypeGreenPath, config.cardBackGreenPath),
            "Blue" => (config.cardTypeBluePath, config.cardBackBluePath),
            "Purple" => (config.cardTypePurplePath, config.cardBackPurplePath),
            "Black" => (config.cardTypeBlackPath, config.cardBackBlackPath),
            _ => (config.cardTypeRedPath, config.cardBackRedPath),
        };
        cardTypeSp = Resources?.GetRes<Sprite>(CardTypePath);
        backSp = Resources?.GetRes<Sprite>(backPath);
    }

    private void LoadFace()
    {
        RoleResPath = "";
        LoadRole(ca.roleImgPath);
        IconResPath = ca.iconPath;
        skillIcon = Resources?.GetRes<Sprite>(IconResPath, Holder);
    }

    private void LoadRole(string path)
    {
        if (path == "" || path == RoleResPath)
            return;
        Resources?.UnloadRes(RoleResPath, false, Holder);
        RoleResPath = path;
        roleSp = Resources?.GetRes<Sprite>(path, Holder);
    }

    private void ReleaseFace()
    {
        Resources?.UnloadRes(RoleResPath, false, Holder);
        Resources?.UnloadRes(IconResPath, false, Holder);
        RoleResPath = IconResPath = "";
        roleSp = skillIcon = null;
    }

    private void ResetView() => temporaryDestroyEffectId = temporaryViewDestroyDelay = temporaryViewHideDelay = -1;

    // Read from the unit's record, so that the path is the same in headless battles.
    private string PortraitOf(Unit unit) => unit.GetViewId() is > 0 and var id && Partner.FactoryOrNone<UnitViewFactory>() is { } views
        ? (views.GetCA(id, false) as UnitViewSkelCA)?.roleListResUrl ?? ""
        : Data.battleConfig!.ca.teamCardPath;

    private void ShowMove(BattleOperationFactory.CardViewAction move)
    {
        if (cardProperty is { } held)
            Battle.AddCardViewOperation(held.GetTeamNO(), move, held, -1, held.cardUniqueId, 0, -1, null);
    }
}
