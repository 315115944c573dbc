/// <summary>Shows one card of an offer.</summary>
public class RandomSkill : Component, IPointerTarget
{
    public Image? img_bg;
    public AudioSource? aud;
    public Image? imgSkill;
    public Label? lbl_name;
    public Label? lbl_skillName;
    public Label? lbl_des;
    public Label? lbl_lv;

    /// <summary>The text that shows the level.</summary>
    public int _txtId;

    public Button? btn;
    public Image? img_quality;
    public Sprite? sp_nor;
    public Sprite? sp_select;
    public SceneObject? go_nor;
    public SceneObject? go_select;

    public bool Takes(PointerKind kind) => kind is PointerKind.Enter or PointerKind.Exit;

    public void OnPointer(PointerKind kind, PointerState pointer) => Highlight(kind == PointerKind.Enter);

    public void Clear()
    {
        btn!.Interactable = false;
        Write(lbl_des, "");
    }

    public void Show(AdvSkillCardCA card, int level, ResManager resources)
    {
        Write(lbl_name, card.srcName);
        Write(lbl_skillName, card.name);
        Write(lbl_des, card.des);
        Write(lbl_lv, Arena.Words(_txtId, "LV.{0}", level));
        if (Alive(imgSkill))
            imgSkill.Sprite = resources.GetRes<Sprite>(card.iconUrl);
        if (Alive(img_quality))
            img_quality.Sprite = Enum.IsDefined(typeof(enQualityType), card.quality)
                ? resources.GetRes<Sprite>("UI/Adv/AdvBattleUIMain/Select/" + card.quality)
                : null;
        btn!.Interactable = true;
    }

    protected override void OnCreated() => (img_bg, aud) = (Get<Image>(), Get<AudioSource>());

    private static void Write(Label? label, string text)
    {
        if (Alive(label))
            label.Text = text;
    }

    private void Highlight(bool isLit)
    {
        if (Alive(img_bg))
            img_bg.Sprite = isLit ? sp_select : sp_nor;
        go_nor?.SetActive(!isLit);
        go_select?.SetActive(isLit);
    }
}
