namespace Stages;

/// <summary>A stage that shows a panel of its own.</summary>
public abstract class PanelStage : Stage
{
    /// <summary>What lies behind panels that have no place of their own.</summary>
    public const string Place = """
        <Object name="Place" rect="center 1920 1080">
          <Backdrop />
          <Object name="Far" rect="fill"><Image sprite="scene/harbour_hush_far" /></Object>
          <Object name="Middle" rect="fill"><Image sprite="scene/harbour_hush_middle" /></Object>
        </Object>
        """;

    protected PanelBoard Board { get; private set; } = null!;

    protected override void OnCreated()
    {
        AddFlatCamera();
        Board = new();
    }

    protected override void OnFixedStep() => OEF.Instance.Update();

    protected override void OnDestroyed() => CBus.Instance.Destroy();
}
