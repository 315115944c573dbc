/// <summary>Gives its reward to the player who walks over it.</summary>
public class ItemReward : Component
{
    private const float Reach = 1;

    public delegate void OnGetReward();

    public float distance;
    public SceneObject? player;

    /// <summary>Whether there is nothing to collect at the moment.</summary>
    public bool isOver;

    public bool pass;
    public OnGetReward? GetReward;

    public void Init() => isOver = false;

    protected override void OnStarted() => player = Adv.GameManager.Inst?.player;

    protected override void OnFrame()
    {
        if (!Alive(player))
            return;
        var playerDistance = Vector3.Distance(Owner.Position, player.Position);
        pass |= playerDistance < distance;
        if (!pass || playerDistance >= Reach || isOver)
            return;
        isOver = true;
        GetReward?.Invoke();
    }
}
