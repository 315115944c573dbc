namespace Stages;

/// <summary>A bag with ten thousand things: drag, throw, turn the wheel, or take the bar.</summary>
public sealed class BagStage : PanelStage
{
    protected override void OnCreated()
    {
        base.OnCreated();
        Board.Open("Bag", Place + BagPanel.Parts, BagPanel.Script);
    }
}
