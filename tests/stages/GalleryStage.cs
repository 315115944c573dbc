/*
 * Registers every stage type as a scene of its own name and moves between them behind a dark
 * cover. Each way to turn a page switches on a lamp, whose Changed handler calls Turn; Turn only
 * notes the page and the time of the next turn. MoveCover, called every frame, darkens the screen,
 * loads the noted scene once it is fully covered and then clears the view again. The stage and its
 * panel are kept over scene changes, so lamps, cover and timer carry on.
 */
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

    /// <summary>
    /// A lamp's index here is also its page's index in Pages, so both must keep the same order.
    /// </summary>
    private readonly List<Toggle> _lamps = [];
    private CanvasGroup _cover = null!;
    private double _turnsAt;
    /// <summary>
    /// Starts at -1, which is no page, so that the first Turn(0) is not taken for the current page
    /// and ignored.
    /// </summary>
    private int _page = -1;
    private bool _isTurning;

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
        _cover = panel.GetBelow<CanvasGroup>()!;
        foreach (var lamp in panel.GetAllBelow<Toggle>())
        {
            var index = _lamps.Count;
            _lamps.Add(lamp);
            // A lamp that goes out passes the current page, which Turn ignores; only the lamp that
            // comes on brings a new one.
            lamp.Changed += isOn => Turn(isOn ? index : _page);
        }
        _lamps[0].IsOn = true;
    }

    protected override void OnFrame()
    {
        MoveCover();
        KeepLamps();
        // Left wins over Right, and either key wins over the timer.
        var step = Input.KeyPressed(Key.Left) ? -1 : Input.KeyPressed(Key.Right) || Clock.Now >= _turnsAt ? 1 : 0;
        // Adding the length keeps the index from going negative: with twelve pages, left from 0
        // gives 11 and right from 11 gives 0. Without a step, a held button or typed text puts the
        // next turn at least 20 seconds off.
        if (step != 0)
            _lamps[(_page + step + Pages.Length) % Pages.Length].IsOn = true;
        else if (Input.ButtonHeld() || Input.Text != "")
            _turnsAt = Math.Max(_turnsAt, Clock.Now + PageSeconds * 2);
    }

    private static string Lamp(Type stage) => $"""
        <Object name="{stage.Name}" rect="center 34 30">
          <HitArea /><Toggle group="page" mark="On" />
          <Object name="Off" rect="center 16 16"><Image sprite="ui/dot" color="#fff4d660" catchesPointer="false" /></Object>
          <Object name="On" rect="center 20 20"><Image sprite="ui/dot" color="#ffb93e" catchesPointer="false" /></Object>
        </Object>
        """;

    /// <summary>
    /// A further turn while the cover still closes just replaces the target, so only the last page
    /// chosen is loaded.
    /// </summary>
    private void Turn(int next)
    {
        if (next == _page)
            return;
        _page = next;
        _turnsAt = Clock.Now + PageSeconds;
        _isTurning = true;
    }

    // Pages that shut down parts of the game also release all pictures.
    private void KeepLamps()
    {
        foreach (var lamp in _lamps)
            foreach (var image in lamp.Owner.GetAllBelow<Image>())
                if (image.Sprite is { IsUsable: false })
                    image.Sprite = Pictures.Find("ui/dot");
    }

    // Not a tween, since pages that shut down parts of the game also end all tweens.
    private void MoveCover()
    {
        // Closes in about 0.14 seconds and opens in about 0.29; the clamp lets the test for 1
        // below succeed exactly.
        _cover.Alpha = Math.Clamp(_cover.Alpha + Clock.Delta * (_isTurning ? 7 : -3.5f), 0, 1);
        if (!_isTurning || _cover.Alpha < 1)
            return;
        _isTurning = false;
        // Runs before the load, so that the old page's settings are gone and those that the new
        // page makes are kept.
        RenderSettings.Reset();
        World.Load(Pages[_page].Name);
    }
}
