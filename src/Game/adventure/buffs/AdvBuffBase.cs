/// <summary>A buff or debuff on a fighter.</summary>
public class AdvBuffBase(CABase ca) : Product(ca)
{
    /// <summary>The effect's height above the feet.</summary>
    private const float Height = 0.8f;

    public new AdvBuffCA ca => (AdvBuffCA)base.ca;

    public float stillTime = 1;

    /// <summary>Seconds between two ticks.</summary>
    public float intervalTime = 1;

    public float nextTime;
    public enBuffType type;

    /// <summary>Seconds that are left.</summary>
    public float time;

    public SceneObject? go_fx;
    public Character master = null!;

    protected bool IsRunning { get; set; }

    public virtual void Awake(Character character)
    {
        master = character;
        Start();
        if (Alive(go_fx) || GetFX() is not { } effect)
            return;
        go_fx = effect;
        go_fx.SetParent(character.Owner);
        go_fx.LocalPosition = new(0, Height, 0);
    }

    public virtual void Start() => Run(stillTime);

    public virtual void Cast() { }

    public virtual void Update() { }

    public virtual void Cancel()
    {
        IsRunning = false;
        go_fx?.SetActive(false);
    }

    public virtual SceneObject? GetFX() => null;

    protected void Run(float seconds) => (time, nextTime, IsRunning) = (seconds, seconds - intervalTime, true);

    protected SceneObject? MakeEffect() => Arena.TryShow(ca.fxUrl, this);
}
