using Plume;

namespace Adv;

/// <summary>Tells the player what to do next, by showing one of its texts, each of which is named after a hint.</summary>
public class ArenaHints : Component
{
    private const float Patience = 25, CheckInterval = 0.2f, Sight = 7, Reading = 6;

    /// <summary>Foes that see as far as this come for players who stand still.</summary>
    private const float Far = 20;

    private Vector3? _start;
    private float _time, _nextLook;
    private float? _warned;
    private bool _hasWalked, _hasMetBoss;
    private string _shown = " ";

    protected override void OnStarted()
    {
        // Texts in a scene have no screen that would initialise them.
        foreach (var text in Owner.GetAbove<Canvas>()!.Root.Owner.GetAllBelow<UITxt>(includeInactive: true))
            text.Init();
    }

    protected override void OnFrame()
    {
        if (GameManager.Inst is not { c_player: { } player } game)
            return;
        _time += Clock.Delta;
        if (_time < _nextLook)
            return;
        _nextLook = _time + CheckInterval;
        _start ??= player.Owner.Position;
        _hasWalked |= Vector3.Distance(_start.Value, player.Owner.Position) > 1;
        _hasMetBoss |= game.enemiesList.Exists(unit => IsBoss(unit) && Vector3.Distance(unit.view!.Position, player.Owner.Position) < Sight);
        var now = player.isDeath ? "" : CurrentHint(player, game);
        if (now == _shown)
            return;
        _shown = now;
        Owner.Get<Image>()!.Enabled = now != "";
        foreach (var text in Owner.Children)
            text.SetActive(text.Name == "Txt_" + now);
    }

    private string CurrentHint(AdvPlayer player, GameManager game) => player.curMode switch
    {
        CaptureMode => JarAim.From(player.Owner.Position) is null ? "Catch" : "Throw",
        MineMode => "Dig",
        FishMode fishing => fishing.curMode switch
        {
            enFishMode.loop => "Wait",
            enFishMode.catchFish => "Bite",
            enFishMode.reward => "Fish",
            enFishMode.fail => "Lost",
            _ => Angler.WaterAt(player.Owner.Position) is null ? "Shore" : "Cast",
        },
        _ when game.enemiesList.Exists(unit => unit.ca.viewRange > Far && !unit.ctrl!.isDeath && Vector3.Distance(unit.view!.Position, player.Owner.Position) < Sight) =>
            // Such a foe may come so near that a hint would cover it.
            _time < (_warned ??= _time) + Reading ? "Aside" : "",
        _ when !_hasWalked => "Walk",
        _ when Owner.GetAbove<LevelEnd>() is { IsOpen: true } => "Gate",
        // The way out opens in a moment.
        _ when player.levelManager is { isOver: true } => "",
        _ when player.curMine is not null => "Mine",
        _ when Angler.WaterAt(player.Owner.Position) is not null => "Water",
        _ when IsLyingAbout<ItemReward>(player) => "Ore",
        // The first lights show what they are for; after that the player knows.
        _ when EndlessManager.Inst is { lv: 1 } && IsLyingAbout<Item>(player) => "Lights",
        _ when _time < Patience => "Fight",
        _ when _hasMetBoss => "",
        _ when game.enemiesList.Exists(IsBoss) => "Boss",
        // On a first outing the boss comes late.
        _ => EndlessManager.Inst is { found: [> 0, > 0, ..] } ? "" : "Look",
    };

    private static bool IsBoss(AdvUnit unit) => unit.ca.unitType == nameof(enAdvEnemyType.Boss);

    private static bool IsLyingAbout<T>(AdvPlayer player) where T : Component =>
        World.FindAll<T>().Any(thing => Vector3.Distance(thing.Owner.Position, player.Owner.Position) < Sight);
}
