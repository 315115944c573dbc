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

    public void ShowCutIn() { }
}
