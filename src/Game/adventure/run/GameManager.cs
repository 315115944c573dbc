namespace Adv;

/// <summary>Runs the play: the player, the foes that live, and what the buttons do.</summary>
public partial class GameManager : Component
{
    /// <summary>How far the player and his bullets look for foes.</summary>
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
        // On the ground at once: only running time lets a figure find it, and the first offer of skills holds the time.
        player.Position = (EndlessManager.Inst?.mapCreator?.playerPos ?? Vector3.Zero) + Vector3.Up;
    }

    /// <summary>The nearest living foe, except for one.</summary>
    public Enemy? GetCloseEnemy(Vector3 pos, Enemy? except, float distance) => Nearest(enemiesList, pos, distance, except, []);

    public Enemy? GetCloseEnemeyExceptAry(Vector3 pos, Enemy[]? except, float distance) => Nearest(enemiesList, pos, distance, null, except ?? []);

    /// <summary>The nearest living foe; removes the dead ones from the list.</summary>
    public Enemy? GetUnDeathEnemy(List<AdvUnit> enemys, Vector3 pos, float distance)
    {
        enemys.RemoveAll(static unit => !IsLiving(unit));
        return Nearest(enemys, pos, distance, null, []);
    }

    /// <summary>The living foes. The caller may hurt them meanwhile, so that some die or others are called.</summary>
    internal IEnumerable<Enemy> Living()
    {
        foreach (var unit in enemiesList.ToArray())
            if (IsLiving(unit))
                yield return unit.ctrl!;
    }

    private static bool IsLiving(AdvUnit unit) => !unit.isRecycled && Alive(unit.ctrl) && !unit.ctrl.isDeath && unit.view is { Active: true };

    // Runs in every step, so nothing is copied here.
    private static Enemy? Nearest(List<AdvUnit> foes, Vector3 pos, float distance, Enemy? except, Enemy[] others)
    {
        var (nearest, least) = ((Enemy?)null, float.PositiveInfinity);
        foreach (var unit in foes)
            if (IsLiving(unit) && unit.ctrl != except && Array.IndexOf(others, unit.ctrl) < 0 && Vector3.Distance(pos, unit.view!.Position) is var way && way < least)
                (nearest, least) = (unit.ctrl, way);
        return distance < least ? null : nearest;
    }

    public void Recycle(AdvUnit e) => enemiesList.Remove(e);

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
