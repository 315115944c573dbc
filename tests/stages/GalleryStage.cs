namespace Stages;

/// <summary>Shows all stages one after another. The arrow keys and the lamps below turn the pages; a page stays while it is in use.</summary>
public sealed class GalleryStage : Stage
{
    private const float PageSeconds = 10;

    private static readonly Type[] Pages =
    [
        typeof(PlaceStage), typeof(CharactersStage), typeof(SpritesStage), typeof(MeshesStage), typeof(ParticlesStage),
        typeof(TextStage), typeof(ControlsStage), typeof(WidgetsStage), typeof(PagesStage), typeof(LinesStage), typeof(EffectsStage), typeof(CamerasStage),
    ];

    private readonly List<Toggle> lamps = [];
    private CanvasGroup cover = null!;
    private double turnsAt;
    private int page = -1;
    private bool isTurning;

    protected override void OnCreated()
    {
        Owner.KeepOverScenes();
        foreach (var stage in Pages)
            World.Register(new(stage.Name, () => new SceneObject(stage.Name).Add(stage)));
        var panel = AddPanel($"""
            <Object name="Cover" rect="fill"><CanvasGroup catchesPointer="false" /><Object name="Night" rect="fill"><Image color="#0b0f26" /></Object></Object>
            <Object name="Lamps" rect="center bottom 0 4 {Pages.Length * 34} 30"><ListLayout isVertical="false" />{string.Concat(Pages.Select(Lamp))}</Object>
            """, order: 1000);
        panel.Root.KeepOverScenes();
        cover = panel.GetBelow<CanvasGroup>()!;
        foreach (var lamp in panel.GetAllBelow<Toggle>())
        {
            var index = lamps.Count;
            lamps.Add(lamp);
            lamp.Changed += isOn => Turn(isOn ? index : page);
        }
        lamps[0].IsOn = true;
    }

    protected override void OnFrame()
    {
        MoveCover();
        KeepLamps();
        var step = Input.KeyPressed(Key.Left) ? -1 : Input.KeyPressed(Key.Right) || Clock.Now >= turnsAt ? 1 : 0;
        if (step != 0)
            lamps[(page + step + Pages.Length) % Pages.Length].IsOn = true;
        else if (Input.ButtonHeld() || Input.Text != "")
            turnsAt = Math.Max(turnsAt, Clock.Now + PageSeconds * 2);
    }

    private static string Lamp(Type stage) => $"""
        <Object name="{stage.Name}" rect="center 34 30">
          <HitArea /><Toggle group="page" mark="On" />
          <Object name="Off" rect="center 16 16"><Image sprite="ui/wave_mark" catchesPointer="false" /></Object>
          <Object name="On" rect="center 20 20"><Image sprite="ui/wave_mark_lit" catchesPointer="false" /></Object>
        </Object>
        """;

    private void Turn(int next)
    {
        if (next == page)
            return;
        page = next;
        turnsAt = Clock.Now + PageSeconds;
        isTurning = true;
    }

    // Pages that shut down parts of the game also release all pictures.
    private void KeepLamps()
    {
        foreach (var lamp in lamps)
            foreach (var image in lamp.Owner.GetAllBelow<Image>())
                if (image.Sprite is { IsUsable: false })
                    image.Sprite = Pictures.Find(image.Name == "On" ? "ui/wave_mark_lit" : "ui/wave_mark");
    }

    // Not a tween, since pages that shut down parts of the game also end all tweens.
    private void MoveCover()
    {
        cover.Alpha = Math.Clamp(cover.Alpha + Clock.Delta * (isTurning ? 7 : -3.5f), 0, 1);
        if (!isTurning || cover.Alpha < 1)
            return;
        isTurning = false;
        RenderSettings.Reset();
        World.Load(Pages[page].Name);
    }
}
