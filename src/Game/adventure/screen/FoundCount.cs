namespace Adv;

/// <summary>Shows how many things of one type the player has found in this run.</summary>
public class FoundCount : Component
{
    /// <summary>0 ore, 1 fish, 2 fireflies.</summary>
    public int sort { get; set; }

    private int _shown = -1;

    protected override void OnFrame()
    {
        if (EndlessManager.Inst is not { } run || run.found[sort] == _shown)
            return;
        _shown = run.found[sort];
        Get<Label>()!.Text = $"{_shown}";
    }
}
