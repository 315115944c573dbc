/// <summary>The player digs at the mine beside him until it is empty.</summary>
public class MineMode : ModeBase
{
    public string ani_path = "Adv/character/trainer/mine/mine_ani";
    public string mineModelUrl = "Adv/weapon/fish/yugan";
    public SceneObject? go_weapon;
    public Animator? ani_weapon;

    /// <summary>Steps until the next find.</summary>
    public int per;

    public override enModeType ModeType => enModeType.mine;

    public override void Enter()
    {
        master.SetAni(ani_path);
        go_weapon = Take(go_weapon, mineModelUrl);
        ani_weapon = go_weapon?.GetBelow<Animator>();
        ani_weapon?.Play("yugan_mining");
        Adv.GameManager.Inst?.SetUIMode(enModeType.mine);
        if (master.curMine is not { view: { } mine } found)
            return;
        // Not from above or below, where the figure would strike beside the mine, and near enough to stay in its range.
        var (start, ahead) = (master.Owner.Position, Arena.Aside(mine.Position - master.Owner.Position));
        Vector3 Place() => mine.Position + Vector3.Up - ahead * (0.7f * found.ca.range);
        // A tree may stand there.
        if (Adv.GameManager.Inst?.mapCreator?.builder?.HasRoomAt(Place()) == false)
            ahead = -ahead;
        Tweens.Move(master.Owner, Place(), 0.5f);
        Tweens.LookAt(master.Owner, start + ahead, 0.5f);
        per = found.ca.timeAction;
        // A player who is still walking would leave the mine again.
        Halt(true);
        master.ani?.PlayFromStart("move");
    }

    public override void Leave()
    {
        go_weapon?.SetActive(false);
        // Otherwise the move to the mine would hold a player who runs away at once.
        Tweens.Kill(master.Owner);
    }

    public override void FixedUpdate()
    {
        if (master.curMine is null)
        {
            master.ChangeMode(enModeType.attack);
            return;
        }
        if (per > 0 && --per == 0)
            GetMine();
    }

    public void GetMine()
    {
        var mine = master.curMine!;
        per = mine.ca.timeAction;
        mine.GetReward();
        if (mine.mineCnt >= 1)
            return;
        mine.Recycle();
        master.SetMine(null);
    }
}
