using Engine;

namespace Fights;

/// <summary>A good player in the wood: dodges bullets, keeps away from near foes, gathers lights, and fights the Bellman when ready.</summary>
internal sealed class WoodHand
{
    private const int LevelForBoss = 6;
    private const float Reaction = 0.25f, AttackDistance = 5.2f, Aside = 2.2f, Gather = 9, LightReach = 0.7f, Spare = 0.9f, Patience = 1.5f, LongestSearch = 25;

    // The directions of the keys on the ground: up is away from the camera.
    private static readonly (Key Key, Vector3 Way)[] Steps = [(Key.W, Turned(0, 1)), (Key.S, Turned(0, -1)), (Key.D, Turned(1, 0)), (Key.A, Turned(-1, 0))];

    private readonly List<Vector3> _corners = [];
    private float _health, _waited;
    private (int Level, int Lights) _gathered;
    private double _gatheredAt;
    private bool _hasDodged;

    private static EndlessManager Run => EndlessManager.Inst!;
    private static AdvPlayer Player => Adv.GameManager.Inst!.c_player!;
    private static double Range => Player.attackMode.weapon!.ca.atkRange;

    // The distance to keep from the boss, which follows once it is shot at.
    private static double BossDistance => Range + 2;

    private static WalkGrid Ground => World.FindFirst<WalkGrid>()!;
    private static Vector3 Place => Player.Owner.Position;

    public static bool IsOver => Player.levelManager!.isResultShown;

    /// <summary>Plays on for a moment.</summary>
    public void Play()
    {
        if (Run.randomSkill!.isOpen)
            Choose(Run.randomSkill);
        var way = ChooseDirection();
        foreach (var (key, step) in Steps)
            Input.SetKey(key, way is { } wanted && Dot(wanted, step) > 0.38f);
        GameLoop.RunFor(Reaction);
    }

    /// <summary>Takes the rarest card that does something.</summary>
    private static void Choose(RandomSkillManager offer)
    {
        var skills = Player.attackMode.skillPart;
        var cards = offer.resultSkill.ConvertAll(card => skills.advSkillCardFactory.GetCA<AdvSkillCardCA>(card)!);
        var best = cards.MaxBy(card => Worth(card, skills))!;
        offer.skills[cards.IndexOf(best)].btn!.Click();
    }

    private static int Worth(AdvSkillCardCA card, Adv.SkillPart skills)
    {
        // Slow weapons help against few.
        var isSlow = card.codeName is "HowitzerSkill" or "SniperSkill" or "FlameSkill" or "AxeSkill";
        var needsBalls = card.codeName.StartsWith("Ball") && card.codeName != "BallSkill" && skills.GetSkillAryByType(enSkillType.meetle).Length == 0;
        if (isSlow || needsBalls || skills.CheckSkillLevelMax(card.id))
            return -1;
        return Player.hp < Player.hpMax * 0.7f && card.codeName.Contains("Heal") ? int.MaxValue : Array.IndexOf(["N", "R", "SR", "SSR"], card.quality);
    }

    /// <summary>Where to go now; nowhere while the lamp does its work.</summary>
    private Vector3? ChooseDirection()
    {
        var foes = Adv.GameManager.Inst!.enemiesList.Select(unit => unit.ctrl!).Where(foe => !foe.isDeath).ToList();
        var (boss, isReady) = (foes.Find(IsBoss), Run.lv >= LevelForBoss || !FindsLights());
        var away = StepAside() ?? (boss is not null && Distance(boss) < (isReady ? AttackDistance : BossDistance) ? Free(Flat(Place - boss.Owner.Position)) : null);
        // A player who dodges in every turn would never attack.
        _hasDodged = !_hasDodged && away is not null;
        if (_hasDodged)
            return away;
        if (foes.Exists(foe => Distance(foe) < Range * Spare) && DoesHurt(foes))
            return null;
        if (Adv.GameManager.Inst.door is { Active: true } door)
            return To(door.Position);
        if (isReady && boss is not null)
            return To(boss.Owner.Position);
        // Some lights lie at places that can't be reached.
        var lights = World.FindAll<Adv.Item>().Where(light => Distance(light) < Gather && Ground.Nearest(light.Owner.Position, LightReach) is not null);
        var goals = lights.OrderBy(Distance).Concat<Component>(foes.Where(foe => foe != boss).OrderBy(Distance));
        foreach (var goal in goals)
            if ((boss is null || Flat(goal.Owner.Position - boss.Owner.Position).Length > BossDistance) && To(goal.Owner.Position) is { } way)
                return way;
        return null;
    }

    // All that is left may lie too near the boss.
    private bool FindsLights()
    {
        if (_gathered != (Run.lv, Run.cur))
            (_gathered, _gatheredAt) = ((Run.lv, Run.cur), Clock.Now);
        return Clock.Now < _gatheredAt + LongestSearch;
    }

    // Trees may block the lamp's light; a second's walk then helps.
    private bool DoesHurt(List<Enemy> foes)
    {
        var now = foes.Sum(foe => foe.hp);
        _waited = now == _health ? _waited + Reaction : 0;
        _health = now;
        return _waited % (Patience + 1) < Patience;
    }

    private static Vector3? StepAside()
    {
        foreach (var shot in World.FindAll<Bullet>())
            if (!shot.player && Distance(shot) < Aside && Dot(Place - shot.Owner.Position, shot.lastDir) > 0)
                return Free(new(shot.lastDir.z, 0, -shot.lastDir.x));
        return null;
    }

    /// <summary>The intended direction, or the nearest one without an obstacle.</summary>
    private static Vector3? Free(Vector3 way)
    {
        foreach (var turn in (ReadOnlySpan<float>)[0, 45, -45, 90, -90, 180])
            if (Quaternion.AngleAxis(turn, Vector3.Up) * way.Normalized is var turned && Ground.CanGoStraight(Place, Place + turned))
                return turned;
        return null;
    }

    private Vector3? To(Vector3 goal)
    {
        Ground.FindWay(Place, goal, _corners);
        return _corners.Find(corner => Flat(corner - Place).Length > 0.3f) is var next && next != Vector3.Zero ? Flat(next - Place).Normalized : null;
    }

    private static bool IsBoss(Enemy foe) => foe.ca!.unitType == nameof(enAdvEnemyType.Boss);

    private static float Distance(Component thing) => Flat(thing.Owner.Position - Place).Length;

    private static Vector3 Flat(Vector3 way) => way with { y = 0 };

    private static float Dot(Vector3 one, Vector3 other) => one.Normalized is var way ? way.x * other.x + way.z * other.z : 0;

    private static Vector3 Turned(float right, float up) => Player.fishMode.Rotate(new(-right, 0, -up), Vector3.Zero, Vector3.Up, -43);
}
