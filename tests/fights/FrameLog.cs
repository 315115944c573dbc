namespace Fights;

/// <summary>Records the state of a battle at the start of each frame, and may hand out buffs there.</summary>
internal sealed class FrameLog
{
    private readonly BattleControlManager _battle;
    private readonly int _toldFrame;
    private readonly Gifts? _gifts;

    /// <param name="toldFrame">The frame whose values are all listed, or -1.</param>
    public FrameLog(BattleControlManager battle, int toldFrame = -1, Gifts? gifts = null)
    {
        (_battle, _toldFrame, _gifts) = (battle, toldFrame, gifts);
        battle.Moving += Look;
    }

    /// <summary>A hash of the state in each frame.</summary>
    public List<ulong> Frames { get; } = [];

    /// <summary>A line for each value of the requested frame.</summary>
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
