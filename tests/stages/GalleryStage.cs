namespace Stages;

/// <summary>Shows all stages one after another; the arrow keys and clicks turn the pages at once.</summary>
public sealed class GalleryStage : Stage
{
    private const float PageSeconds = 8;

    private static readonly Type[] Pages = [typeof(PlaceStage), typeof(SpritesStage), typeof(MeshesStage), typeof(LinesStage), typeof(CamerasStage)];

    private int page;
    private double turnsAt;

    protected override void OnCreated()
    {
        Owner.KeepOverScenes();
        foreach (var stage in Pages)
            World.Register(new(stage.Name, () => new SceneObject(stage.Name).Add(stage)));
        Show(0);
    }

    protected override void OnFrame()
    {
        if (Input.KeyPressed(Key.Left))
            Show(page - 1);
        else if (Input.KeyPressed(Key.Right) || Input.ButtonPressed() || Clock.Now >= turnsAt)
            Show(page + 1);
    }

    private void Show(int next)
    {
        page = (next + Pages.Length) % Pages.Length;
        turnsAt = Clock.Now + PageSeconds;
        RenderSettings.Reset();
        World.Load(Pages[page].Name);
    }
}
