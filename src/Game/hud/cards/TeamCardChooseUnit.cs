using System.Globalization;

/// <summary>One of the cards that the player may choose from.</summary>
public class TeamCardChooseUnit : Component
{
    /// <summary>Seconds in which a click still belongs to the last offer, such as the second one of a double click.</summary>
    private const double Haste = 0.3;

    public CardWithCost card = null!;
    public Action<TeamCardChooseUnit>? mouseClickCallBack;

    private Label _skillName = null!;
    private Label _skillLv = null!;
    private Label _description = null!;
    private SceneObject _backgroundInactive = null!;
    private SceneObject _backgroundActive = null!;
    private SceneObject _confirmActive = null!;
    private SceneObject _confirmInactive = null!;
    private SceneObject _skillRemain = null!;
    private Label _skillRemainText = null!;
    private double _shownAt;

    public void Init()
    {
        card = Owner.Part("Card").GetOrAdd<CardWithCost>();
        card.Init(true);
        _skillName = Owner.Part<Label>("SkillName");
        _skillLv = Owner.Part<Label>("SkillLv");
        _description = Owner.Part<Label>("SkillDes");
        _backgroundInactive = Owner.Part("BG/Inactive");
        _backgroundActive = Owner.Part("BG/Active");
        _confirmActive = Owner.Part("Confirm/Active");
        _confirmInactive = Owner.Part("Confirm/Inactive");
        _skillRemain = Owner.Part("SkillRemain");
        _skillRemainText = _skillRemain.Part<Label>("Count_Remain");
        var trigger = Owner.GetOrAdd<PointerTrigger>();
        trigger.Add(PointerKind.Click, MouseClick);
        trigger.Add(PointerKind.Down, OnMouseDown);
        trigger.Add(PointerKind.Up, OnMouseUp);
        Owner.GetOrAdd<CardKey>().Clicked += () => mouseClickCallBack?.Invoke(this);
        SetChosen(false);
    }

    public void SetChosen(bool isChosen)
    {
        _backgroundActive.SetActive(isChosen);
        _confirmActive.SetActive(isChosen);
        _backgroundInactive.SetActive(!isChosen);
        _confirmInactive.SetActive(!isChosen);
    }

    public void OnMouseDown(PointerState? pointer)
    {
        if (Input.ButtonPressed())
            SetChosen(true);
    }

    public void OnMouseUp(PointerState? pointer)
    {
        if (Input.ButtonReleased())
            SetChosen(false);
    }

    public void MouseClick(PointerState? pointer)
    {
        if (Input.ButtonReleased() && Clock.RealBefore > _shownAt + Haste)
            mouseClickCallBack?.Invoke(this);
    }

    /// <summary>Shows the battle's own card, not a copy.</summary>
    public void SetCard(CardProperty cardProperty)
    {
        _shownAt = Clock.RealNow;
        card.cardProperty = cardProperty;
        card.RefreshView();
        card.SetCooldown(0, false);
        card.SetFaceUp();
        _skillName.Text = cardProperty.GetCardName();
        _skillLv.Text = cardProperty.GetCardLv().ToString(CultureInfo.InvariantCulture);
        _description.Text = cardProperty.GetCardDes();
        _skillRemain.SetActive(false);
    }

    /// <summary>Shows how often the card may still be taken.</summary>
    public void SetRemain(int count)
    {
        _skillRemain.SetActive(true);
        _skillRemainText.Text = count.ToString(CultureInfo.InvariantCulture);
    }

    public void SetActive(bool isActive) => Owner.SetActive(isActive);

    public void SetPosition(float x, float y, float z) => Owner.LocalPosition = new(x, y, z);
}
