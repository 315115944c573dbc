namespace Stages;

/// <summary>A stage that shows a panel of its own.</summary>
public abstract class PanelStage : Stage
{
    protected PanelBoard Board { get; private set; } = null!;

    protected override void OnCreated()
    {
        AddFlatCamera();
        Board = new();
    }

    protected override void OnFixedStep() => OEF.Instance.Update();

    protected override void OnDestroyed() => CBus.Instance.Destroy();
}
