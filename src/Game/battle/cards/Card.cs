/// <summary>What a card does.</summary>
public class Card : Product
{
    public new CardCA ca = null!;
    public CardProperty? cardProperty;
    public Unit? owner;
    public SkillActiveCA? skillCA;
    public bool isLeaderCard;
    public string RoleResPath = "";
    public string IconResPath = "";
    public string CardTypePath = "";

    public Card(CardCA ca) : base(ca) { }

    public long Cost_SN => ca.cost_SN;

    public override void Init()
    {
        base.Init();
        ca = (CardCA)base.ca;
    }

    public void SetOwner(Unit? owner) => this.owner = owner;

    public Sprite? roleSp;
    public Sprite? skillIcon;
    public Sprite? cardTypeSp;
    public Sprite? backSp;
    public int temporaryViewDestroyDelay = -1;
    public int temporaryViewHideDelay = -1;
    public long attackArea_SN => 0;
    public List<CardTagFVO> TagList => [];

    public bool IsReady() => false;

    public bool IsCanBeUsed() => false;

    public int GetDestroyEffectId() => 0;

    public void CloneCardTag(List<CardTagFVO> tagList) { }

    public void SetTargetList(Unit? unit) { }

    public void SetTargetList(List<Unit>? list) { }

    public List<Unit> GetTargetPositionSN(long xSN, long zSN, out long targetXSN, out long targetZSN, out Enum_Unit.Direction direction)
    {
        (targetXSN, targetZSN, direction) = (0, 0, Enum_Unit.Direction.right);
        return [];
    }

    public void ShowCutIn() { }
}
