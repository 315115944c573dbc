namespace Adv;

/// <summary>A pick-up that the player collects by walking over it.</summary>
public class Item : Component
{
    private const float Reach = 1;

    // Pick-ups don't collide with fighters.
    private const int ItemLayer = 10;

    public ExpItem? item;
    public float distance;

    /// <summary>Whether the player has been near.</summary>
    public bool pass;

    public int exp;
    public float sp;
    public SceneObject? player;
    public bool isOver;

    public void Init() => isOver = false;

    public void HandleCollision()
    {
        Physics.KeepApart(ItemLayer, 8);
        Physics.KeepApart(ItemLayer, 9);
    }

    protected override void OnStarted()
    {
        player = GameManager.Inst?.player;
        HandleCollision();
    }

    protected override void OnFrame()
    {
        if (!Alive(player))
            return;
        var playerDistance = Vector3.Distance(Owner.Position, player.Position);
        pass |= playerDistance < distance;
        if (!pass || playerDistance >= Reach)
            return;
        if (!isOver && EndlessManager.Inst is { } run)
        {
            isOver = true;
            run.GetExp(exp);
        }
        item?.Recycle();
    }
}
