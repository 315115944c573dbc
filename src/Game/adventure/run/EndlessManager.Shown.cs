public partial class EndlessManager
{
    private bool _isBossAlive, _isBossSeen;

    public Label? lbl_lv;
    public Label? lbl_exp;

    /// <summary>The text that shows the experience.</summary>
    public int _txtId;

    public Image? img_exp;
    public Label? lbl_playerhp;
    public Image? img_playerhp;
    public SceneObject? go_enemyhp;
    public Label? lbl_bossname;
    public Label? lbl_enemyhp;
    public Image? img_enemyhp;

    public void SetPlayerHp(float hp, float max) => Show(lbl_playerhp, img_playerhp, hp, max);

    /// <summary>The large bar is there only while the boss lives and the player has him in sight.</summary>
    public void SetBossHp(float hp, float max)
    {
        _isBossAlive = hp > 0;
        go_enemyhp?.SetActive(_isBossAlive && _isBossSeen);
        Show(lbl_enemyhp, img_enemyhp, hp, max);
    }

    public void SetBossSeen(bool isSeen)
    {
        _isBossSeen = isSeen;
        go_enemyhp?.SetActive(_isBossAlive && _isBossSeen);
    }

    public void SetBossName(string name) => Write(lbl_bossname, name);

    private static void Show(Label? label, Image? bar, float hp, float max)
    {
        Write(label, $"{hp}/{max}");
        Fill(bar, hp, max);
    }

    private static void Write(Label? label, string text)
    {
        if (Alive(label))
            label.Text = text;
    }

    private static void Fill(Image? bar, float part, float whole)
    {
        if (Alive(bar))
            bar.FillAmount = whole > 0 ? part / whole : 0;
    }

    private void ShowExp()
    {
        Write(lbl_lv, $"{lv}");
        Write(lbl_exp, Arena.Words(_txtId, "EXP {0}/{1}", cur, expMax));
        Fill(img_exp, cur, expMax);
    }
}
