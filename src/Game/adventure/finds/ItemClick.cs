/// <summary>The button of a skill that the player triggers himself.</summary>
public class ItemClick : Component
{
    public Label? lbl_name;

    /// <summary>The skill's trigger.</summary>
    public int sid;

    public void Init(int id, string name)
    {
        sid = id;
        lbl_name ??= Owner.GetBelow<Label>(includeInactive: true);
        if (Alive(lbl_name))
            lbl_name.Text = name;
    }

    public void OnClick()
    {
        if (Adv.GameManager.Inst?.UseItem(sid) == true)
            Owner.Destroy();
    }

    protected override void OnCreated()
    {
        if (Get<Button>() is { } button)
            button.Clicked += OnClick;
    }
}
