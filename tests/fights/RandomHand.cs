namespace Fights;

/// <summary>A player who acts at random: plays and aims cards, discards, chooses, dawdles, pauses, changes the speed, and leaves now and then.</summary>
internal sealed class RandomHand(int seed)
{
    private readonly Random _random = new(seed);
    private int _stepsOfAim;
    private int _stepsOfPause;

    private static BattleControlManager Battle => Partner.Manager<BattleControlManager>();

    /// <summary>Does one thing, or nothing, between two steps.</summary>
    public void Act()
    {
        Hand.Choose(_random.Next);
        Aim();
        Pause();
        if (Chance(300))
            GameSetting.Instance.processSpeed = _random.Next(1, 4);
        if (Chance(500))
            Battle.currentPlayerTeamData!.AddOperation(-1, 0, true, -1);
        if (Chance(30))
            Play();
        if (Chance(30_000))
            Partner.Manager<LevelManager>().GameOver(false, true);
    }

    private bool Chance(int one) => _random.Next(one) == 0;

    // Short taps follow each other within a tenth of a second.
    private void Aim()
    {
        if (_stepsOfAim > 0 && --_stepsOfAim == 0)
            Battle.SetBulletTimeActive(false);
        if (!Chance(_stepsOfAim > 0 ? 20 : 60))
            return;
        Battle.CardMouseDown(null);
        _stepsOfAim = Chance(2) ? _random.Next(1, 5) : _random.Next(5, 60);
    }

    private void Pause()
    {
        if (_stepsOfPause > 0 && --_stepsOfPause == 0)
            Battle.Pause(false);
        if (!Chance(400))
            return;
        Battle.Pause(true);
        _stepsOfPause = _random.Next(1, 30);
    }

    private void Play()
    {
        var cards = Battle.currentPlayerTeamData!.cardSystem;
        if (Battle.currentState != BattleControlManager.State.Fight || cards.hand.count == 0)
            return;
        var isLeader = cards.isLeaderCardEnable && Chance(3);
        var held = isLeader ? cards.leaderCard : cards.GetCardPropertyByHandIndex(_random.Next(cards.hand.count));
        if (Hand.CanPlay(held))
            Hand.Play(held, _random.Next(-80_000, 80_000));
    }
}
