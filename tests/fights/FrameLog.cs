namespace Fights;

/// <summary>Looks at a battle as each of its frames begins, and may give somebody something there.</summary>
internal sealed class FrameLog
{
    private readonly BattleControlManager _battle;
    private readonly int _toldFrame;
    private readonly Gifts? _gifts;

    /// <param name="toldFrame">The frame of which every value is wanted, or -1.</param>
    public FrameLog(BattleControlManager battle, int toldFrame = -1, Gifts? gifts = null)
    {
        (_battle, _toldFrame, _gifts) = (battle, toldFrame, gifts);
        battle.Moving += Look;
    }

    /// <summary>One number for each frame.</summary>
    public List<ulong> Frames { get; } = [];

    /// <summary>A line for each value of the one frame.</summary>
    public List<string> Told { get; private set; } = [];

    public void End() => _battle.Moving -= Look;

    private void Look()
    {
        if (Frames.Count == _toldFrame)
            Told = StateHash.Tell(_battle);
        Frames.Add(StateHash.Of(_battle));
        _gifts?.Give();
    }
}
