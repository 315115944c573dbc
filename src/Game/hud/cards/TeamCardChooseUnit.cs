using System.Globalization;

/// <summary>One of the cards that the player may choose from.</summary>
public class TeamCardChooseUnit : Component
{
    public CardWithCost card = null!;
    public Action<TeamCardChooseUnit>? mouseClickCallBack;

    private Label _skillName = null!;
    private Label _skillLv = null!;
    private Label _skillDes = null!;
    private SceneObject _bgInactive = null!;
    private SceneObject _bgActive = null!;
    private SceneObject _btnConfirmActive = null!;
    private SceneObject _btnConfirmInactive = null!;
    private SceneObject _skillRemain = null!;
    private Label _skillRemainTxt = null!;

    public void Init()
    {
        card = Owner.Part("Card").GetOrAdd<CardWithCost>();
        card.Init(true);
        _skillName = Owner.Part<Label>("SkillName");
        _skillLv = Owner.Part<Label>("SkillLv");
        _skillDes = Owner.Part<Label>("SkillDes");
        _bgInactive = Owner.Part("BG/Inactive");
        _bgActive = Owner.Part("BG/Active");
        _btnConfirmActive = Owner.Part("Confirm/Active");
        _btnConfirmInactive = Owner.Part("Confirm/Inactive");
        _skillRemain = Owner.Part("SkillRemain");
        _skillRemainTxt = _skillRemain.Part<Label>("Count_Remain");
        var trigger = Owner.GetOrAdd<PointerTrigger>();
        trigger.Add(PointerKind.Click, MouseClick);
        trigger.Add(PointerKind.Down, OnMouseDown);
        trigger.Add(PointerKind.Up, OnMouseUp);
        SetChosen(false);
    }

    public void SetChosen(bool isChosen)
    {
        _bgActive.SetActive(isChosen);
        _btnConfirmActive.SetActive(isChosen);
        _bgInactive.SetActive(!isChosen);
        _btnConfirmInactive.SetActive(!isChosen);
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
        if (Input.ButtonReleased())
            mouseClickCallBack?.Invoke(this);
    }

    /// <summary>Shows the battle's own card, not a copy.</summary>
    public void SetCard(CardProperty cardProperty)
    {
        card.cardProperty = cardProperty;
        card.RefreshView();
        card.SetCooldown(0, false);
        card.SetFaceUp();
        _skillName.Text = cardProperty.GetCardName();
        _skillLv.Text = cardProperty.GetCardLv().ToString(CultureInfo.InvariantCulture);
        _skillDes.Text = cardProperty.GetCardDes();
        _skillRemain.SetActive(false);
    }

    /// <summary>Shows how often the card may still be taken.</summary>
    public void SetRemain(int remainNum)
    {
        _skillRemain.SetActive(true);
        _skillRemainTxt.Text = remainNum.ToString(CultureInfo.InvariantCulture);
    }

    public void SetActive(bool isActive) => Owner.SetActive(isActive);

    public void SetPosition(float x, float y, float z) => Owner.LocalPosition = new(x, y, z);
}
