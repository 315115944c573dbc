using Engine;

namespace Fights;

/// <summary>A fight in the game's own scene, with its screen and its lessons, played only with the pointer.</summary>
/// <param name="hasGifts">Whether small buffs of all kinds are handed out during the fight.</param>
internal sealed class SeenFight(int seed, bool hasGifts = false)
{
    private const int LongestFight = 60 * 60 * 10;

    private readonly Random _random = new(seed);
    private readonly Queue<Action> _gestures = [];
    private string _result = "";

    private static BattleUI Hud => Partner.Manager<BattleUIManager>().battleUI!;

    /// <summary>Fights a battle. The game must have started, and must not be in a battle.</summary>
    public Fought Fight(Replay begin, int toldFrame = -1)
    {
        Take(begin);
        return Run(toldFrame, Act);
    }

    /// <summary>Watches a battle that was fought before.</summary>
    public Fought Watch(Fought fought, int toldFrame = -1)
    {
        Listen().SetReplay(fought.Record, null);
        return Run(toldFrame, static () => { });
    }

    private Fought Run(int toldFrame, Action act)
    {
        CBus.Instance.ChangeScene("Battle");
        FrameLog? log = null;
        for (var frame = 0; _result == ""; frame++)
        {
            if (frame > LongestFight)
                throw new TimeoutException($"The fight of seed {seed} doesn't end: {Partner.ManagerOrNone<BattleControlManager>()?.currentState}, {log?.Frames.Count} frames, held by [{OEF.Instance.sysPause}] and [{OEF.Instance.effectPause}].");
            if (log is null && Partner.ManagerOrNone<BattleControlManager>() is { } battle)
                log = new(battle, toldFrame, hasGifts ? new(seed) : null);
            if (log is { Frames.Count: > 0 })
                act();
            GameLoop.RunFor(Clock.Step);
        }
        Input.SetButton(0, false);
        GameSetting.Instance.processSpeed = 1;
        return new(seed, Partner.Manager<ReplayManager>().replay.Serialize(), _result, log!.Frames, log.Told);
    }

    private void Take(Replay begin)
    {
        var replays = Listen();
        replays.InitBattle(begin.levelId, begin.randomSeed, begin.playerLv, begin.isLevelFinished, false, 1, 0, 1, -1, 0, 0, null, -1, 0, null, 0, 0, 0, "");
        replays.replay.unitInfoListTeam1.AddRange(begin.unitInfoListTeam1);
    }

    private ReplayManager Listen()
    {
        var replays = Partner.Manager<ReplayManager>();
        replays.RegBattleFinishCallback((result, _) => _result = result);
        return replays;
    }

    private static SceneObject? Open(string panel) => Partner.Manager<UIManager>().GetPanel(panel) is { Owner: { Active: true } open } ? open : null;

    private void Act()
    {
        if (_gestures.TryDequeue(out var gesture))
            gesture();
        else if (_random.Next(8) == 0)
            Begin(_random.Next(12));
    }

    private void Begin(int what)
    {
        if (Open("UI/Common/Prompt") is { } prompt)
            Click(prompt.Find(_random.Next(10) == 0 ? "Group_Paper/Btn_Yes" : "Group_Paper/Btn_No")!);
        else if (Open("UI/CardYardOnBattle/CardYard") is { } cardYard)
            Click(cardYard.Find("Group_Window/Btn_Close")!);
        else if (Open("UI/Battle/Tutorial/Battle_tutorial") is { } lesson)
            Click(lesson.Find("Group_Paper/Btn_Next")!);
        else if (Hud.main.Find("TeamCards") is { Active: true } choice)
            Click(choice.GetAllBelow<TeamCardChooseUnit>()[0].Owner);
        else if (what == 0)
            GameSetting.Instance.processSpeed = _random.Next(1, 4);
        else if (what == 1 && _random.Next(5) == 0)
            Click(Hud.main.Find("CardArea/BtnRefresh")!);
        else if (what == 2 && _random.Next(20) == 0)
            Click(Hud.main.Find("Other/BtnConfig")!);
        else if (what == 3)
            ClickAt(_random.Next(600, 1400), _random.Next(300, 700));
        else if (Hud.main.Find("CardArea")!.GetAllBelow<CardWithCost>().FindAll(static card => card.Owner.Active && card.cardProperty is not null) is { Count: > 0 } cards)
            Drag(cards[_random.Next(cards.Count)].Owner);
    }

    // Some drags are only taps on a card, others aim for a while.
    private void Drag(SceneObject card)
    {
        Over(card);
        Button(true);
        if (_random.Next(3) > 0)
        {
            var (x, y) = (_random.Next(300, 1600), _random.Next(250, 750));
            for (var step = _random.Next(1, 30); step > 0; step--)
                _gestures.Enqueue(() => Input.MovePointer(x + _random.Next(-40, 40), y));
        }
        Button(false);
    }

    private void Click(SceneObject thing)
    {
        Over(thing);
        Button(true);
        Button(false);
    }

    private void ClickAt(float x, float y)
    {
        _gestures.Enqueue(() => Input.MovePointer(x, y));
        Button(true);
        Button(false);
    }

    private void Over(SceneObject thing) => _gestures.Enqueue(() =>
    {
        if (!Life.Alive(thing) || thing.GetAbove<Canvas>() is not { } canvas)
            return;
        var place = canvas.ToScreen(thing.Position);
        Input.MovePointer(place.x, place.y);
    });

    private void Button(bool isDown) => _gestures.Enqueue(() => Input.SetButton(0, isDown));
}
