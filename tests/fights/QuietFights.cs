using R;

namespace Fights;

/// <summary>Fights battles without a view, and repeats them from their records.</summary>
internal sealed class QuietFights
{
    private const int LongestFight = 60 * 60 * 5;

    private readonly VerificationServerMain _server = new();
    private readonly BattleControlManager _battle = Partner.Manager<BattleControlManager>();
    private readonly ReplayManager _replays = Partner.Manager<ReplayManager>();
    private readonly LevelManager _levels = Partner.Manager<LevelManager>();
    private readonly bool _hasGifts;
    private string _result = "";

    /// <param name="hasGifts">Whether small buffs of all kinds are handed out during the fight.</param>
    public QuietFights(bool hasGifts = false)
    {
        _hasGifts = hasGifts;
        _replays.RegBattleFinishCallback((result, _) => _result = result);
    }

    /// <summary>Fights a random battle.</summary>
    public Fought Fight(int seed, int toldFrame = -1)
    {
        var hand = new RandomHand(seed);
        return Fight(new RandomFight(seed).Record, toldFrame, _ => hand.Act());
    }

    /// <summary>Fights a battle without a plan.</summary>
    /// <param name="secondsForCard">How long the player takes for each card; 0 plays none.</param>
    public Fought FightPlainly(Replay begin, int seed, int secondsForCard)
    {
        begin.randomSeed = seed;
        return Fight(begin, -1, frame => PlainHand.Act(frame, secondsForCard));
    }

    private Fought Fight(Replay begin, int toldFrame, Action<int> act)
    {
        _server.Start(begin.Write(), null);
        // The battle must be fought again, not played back.
        _replays.isReplay = false;
        return Run(begin.randomSeed, toldFrame, frames =>
        {
            if (frames > LongestFight)
                _levels.GameOver(false, true);
            else
                act(frames);
        });
    }

    /// <summary>Repeats a battle from its record, with other objects from the pools: code that relies on getting the same object again then differs.</summary>
    public Fought Repeat(Fought fought, int toldFrame = -1)
    {
        FactoryBase.ReuseLot = new(fought.Seed);
        _server.Start(fought.Record, null);
        var repeated = Run(fought.Seed, toldFrame, static _ => { });
        FactoryBase.ReuseLot = null;
        return repeated;
    }

    private Fought Run(int seed, int toldFrame, Action<int> act)
    {
        var log = new FrameLog(_battle, toldFrame, _hasGifts ? new(seed) : null);
        while (!_levels.IsGameOver && log.Frames.Count < LongestFight * 2)
        {
            act(log.Frames.Count);
            OEF.Instance.Update();
        }
        log.End();
        var record = _replays.replay.Serialize();
        GameSetting.Instance.processSpeed = 1;
        OEF.Instance.isSysPause = false;
        CBus.Instance.Clear();
        return new(seed, record, _result, log.Frames, log.Told);
    }
}
