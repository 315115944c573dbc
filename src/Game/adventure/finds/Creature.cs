using System.Collections;

/// <summary>Wanders about until a net or a ball catches it.</summary>
public class Creature : Component
{
    private const float Pause = 2, Roam = 10;

    public CreatureData data = new();
    public Animator? ani;
    public Walker? agent;
    public SceneObject? player;
    public AdvPlayer? c_player;
    public float timer;
    public Renderer[] skinMesh = [];
    public Renderer[] mesh = [];
    public Body? rigi;
    public bool isDeath;
    public Collider? collider;
    public Color norColor = Color.Black;
    public float time;

    /// <summary>Seconds until it picks a new destination.</summary>
    public float curTime = Pause;

    public void Init()
    {
        ani = Owner.GetBelow<Animator>();
        agent = Get<Walker>();
        rigi = Get<Body>();
        collider = Owner.GetBelow<Collider>();
        skinMesh = [.. Owner.GetAllBelow<Renderer>()];
        (player, c_player) = (Adv.GameManager.Inst?.player, Adv.GameManager.Inst?.c_player);
        if (Alive(agent))
            agent.Speed = data.speed;
    }

    public void Move(Vector3 offset)
    {
        if (Alive(agent))
            agent.Destination = Owner.Position + offset;
        ani?.Play("move");
    }

    public void Caught() => StartRoutine(ShowDamage());

    public IEnumerator ShowDamage()
    {
        SetColor(Color.White);
        yield return Wait.For(0.1f);
        Tweens.Scale(Owner, Vector3.Zero, 0.5f);
    }

    public void SetColor(Color color) => Arena.Tint(skinMesh, color);

    protected override void OnStarted() => Init();

    protected override void OnFrame()
    {
        curTime -= Clock.Delta;
        if (curTime >= 0)
            return;
        curTime = Pause;
        Move(Arena.Around(Roam));
    }
}
