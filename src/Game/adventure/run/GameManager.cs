namespace Adv;

/// <summary>Runs the arena's gameplay: the player, living foes, and the actions of the controls.</summary>
public partial class GameManager : Component
{
    /// <summary>The range in which the player and his bullets find foes.</summary>
    public const float Sight = 30;

    private const int PlayerId = 71300003;

    public static GameManager? Inst { get; set; }

    public SceneObject? player;
    public AdvPlayer? c_player;
    public SceneObject? door;

    /// <summary>Every foe in the arena. Foes add and remove themselves.</summary>
    public List<AdvUnit> enemiesList = [];

    public CameraControl? cameraControl;
    public AdvUnitFactory advUnitFactory = null!;
    public MapCreator? mapCreator;

    public void Init()
    {
        Inst = this;
        cameraControl = World.Find("Camera")?.Get<CameraControl>();
        var product = (AdvPlayerProduct)Partner.Factory<AdvCharacterFactory>().Produce(PlayerId)!;
        advUnitFactory = Partner.Factory<AdvUnitFactory>();
        (player, c_player) = (product.view, product.player);
        if (Alive(cameraControl))
            cameraControl.player = player;
        // Placed on the ground at once: figures find it only while time runs, and the first offer of skills stops the clock.
        player.Position = (EndlessManager.Inst?.mapCreator?.playerPos ?? Vector3.Zero) + Vector3.Up;
    }

    /// <summary>The nearest living foe, except for one.</summary>
    public Enemy? GetCloseEnemy(Vector3 pos, Enemy? except, float distance) => Nearest(enemiesList, pos, distance, except, []);

    public Enemy? GetCloseEnemeyExceptAry(Vector3 pos, Enemy[]? except, float distance) => Nearest(enemiesList, pos, distance, null, except ?? []);

    /// <summary>The nearest living foe; removes the dead ones from the list.</summary>
    public Enemy? GetUnDeathEnemy(List<AdvUnit> foes, Vector3 pos, float distance)
    {
        foes.RemoveAll(static unit => !IsLiving(unit));
        return Nearest(foes, pos, distance, null, []);
    }

    /// <summary>The living foes, from a copy of the list: during the loop the caller may kill some, and others may spawn.</summary>
    internal IEnumerable<Enemy> Living()
    {
        foreach (var unit in enemiesList.ToArray())
            if (IsLiving(unit))
                yield return unit.ctrl!;
    }

    private static bool IsLiving(AdvUnit unit) => !unit.isRecycled && Alive(unit.ctrl) && !unit.ctrl.isDeath && unit.view is { Active: true };

    // Runs in every step, so it allocates nothing.
    private static Enemy? Nearest(List<AdvUnit> foes, Vector3 pos, float distance, Enemy? except, Enemy[] others)
    {
        var (nearest, least) = ((Enemy?)null, float.PositiveInfinity);
        foreach (var unit in foes)
            if (IsLiving(unit) && unit.ctrl != except && Array.IndexOf(others, unit.ctrl) < 0
                && Vector3.Distance(pos, unit.view!.Position) is var unitDistance && unitDistance < least)
                (nearest, least) = (unit.ctrl, unitDistance);
        return distance < least ? null : nearest;
    }

    public void Recycle(AdvUnit unit) => enemiesList.Remove(unit);

    /// <summary>Begins a new run, unless the player has chosen another way out already.</summary>
    public void ChangeScene()
    {
        if (PlayerDataManager.Inst is null)
            return;
        // The engine only replaces the scene's objects: foes, mines, skills and shots of the last run would act on in the new one.
        CBus.Instance.Clear();
        World.Find("data")?.Destroy();
        World.Load("endless");
    }
}
