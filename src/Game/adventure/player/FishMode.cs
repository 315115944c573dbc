/// <summary>The player fishes. The caller decides when a fish bites.</summary>
public class FishMode : ModeBase
{
    public string ani_path = "Adv/character/trainer/fish/fish_ani";
    public string fishModelUrl = "Adv/weapon/fish/yugan";
    public SceneObject? go_weapon;
    public Animator? ani_weapon;
    public enFishMode curMode;

    public override enModeType ModeType => enModeType.fish;

    public override void Enter()
    {
        master.SetAni(ani_path);
        go_weapon = Take(go_weapon, fishModelUrl);
        ani_weapon = go_weapon?.GetBelow<Animator>();
        ani_weapon?.Play("idle");
        EnterMode(enFishMode.idle);
        Adv.GameManager.Inst?.SetUIMode(enModeType.fish);
    }

    public override void Cast()
    {
        var next = curMode switch
        {
            enFishMode.idle => enFishMode.loop,
            enFishMode.loop => enFishMode.fail,
            enFishMode.catchFish => enFishMode.reward,
            enFishMode.reward or enFishMode.fail => enFishMode.idle,
            _ => curMode,
        };
        EnterMode(next);
    }

    public override void Leave() => go_weapon?.SetActive(false);

    public override void Update()
    {
        if (curMode == enFishMode.idle)
            Steer();
    }

    public void EnterMode(enFishMode mode)
    {
        if (mode == curMode)
            return;
        var (own, rod) = mode switch
        {
            enFishMode.idle => ("idle", "idle"),
            enFishMode.loop => ("fishing_throw", "yugan_throw"),
            enFishMode.catchFish => ("fishing_pull", "yugan_pull"),
            enFishMode.reward or enFishMode.fail => ("fishing_collect", "yugan_collect"),
            _ => ("", ""),
        };
        master.ani?.Play(own);
        ani_weapon?.Play(rod);
        curMode = mode;
    }

    public void LeaveMode(enFishMode mode) { }

    public void Idle() => Rest();

    public void Move(float horizontal, float vertical) => Walk(horizontal, vertical);
}
