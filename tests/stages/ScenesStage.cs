/*
 * Travels back and forth between two scenes behind a loading panel. Leave opens the panel and asks
 * the bus to change the scene; Fetch, registered as the scene's preparation, loads its pictures
 * and yields the share done; the scene's root then shows them, and Arrive closes the panel.
 * OnFrame draws the progress while loading runs and afterwards counts the stay until the next
 * Leave. The stage itself is kept over scenes, since it holds the canvas and the loading manager.
 */
using System.Collections;
using R;

namespace Stages;

/// <summary>Two places, each the root of a scene of its own. The train leaves one for the other through an empty scene, and shows how much of it has come.</summary>
public sealed class ScenesStage : PanelStage
{
    private const float Stay = 1.5f;
    private const float LineLength = 1080;

    /// <summary>Frames between two pictures, so that the progress is visible.</summary>
    private const int Pause = 24;

    private const string Parts = """
        <Image color="#0b0f26" />
        <Object name="Txt_Place" rect="center 0 160 900 60"><Label size="33" isBold="true" align="Middle" color="#fff4d6" /><UITxt /></Object>
        <Object name="Group_Line" rect="center 1080 100">
          <UIGroup />
          <Object name="Img_Rail" rect="center 0 -2 1092 26"><Image /><UIImg resPath="ui/loading/rail" /></Object>
          <Object name="Img_Lit" rect="left middle 0 1 0 11" pivot="0 0.5"><Image kind="Sliced" /><UIImg resPath="ui/loading/rail_lit" /></Object>
          <Object name="Img_Engine" rect="left middle -101 49 114 88"><Image /><UIImg resPath="ui/loading/engine" /></Object>
        </Object>
        """;

    private readonly LoadingManager _loading = new();
    private float _there;

    /// <summary>
    /// Picks Pinewatch unless its root is in the world, so the first journey leads there.
    /// </summary>
    private static string Next => World.Get(nameof(Pinewatch)) is null ? nameof(Pinewatch) : nameof(Harbour);

    protected override void OnCreated()
    {
        base.OnCreated();
        Owner.KeepOverScenes();
        var canvas = new SceneObject("loadingCanvas", Owner);
        canvas.Add<Canvas>().SortingOrder = 1000;
        var bus = CBus.Instance;
        bus.mainGO = Owner;
        // The board has registered a CoroutineManager on its own canvas; this one runs on the
        // stage, which outlives the change of scenes.
        foreach (ManagerBase manager in new ManagerBase[] { _loading, new EventManager(), new CoroutineManager(this) })
            bus.RegManager(manager.GetType().Name, manager, Enum_System.OperationType.None);
        Board.AddPanel("Loading", Parts);
        World.Register(new("Empty", () => { }));
        Register<Harbour>();
        Register<Pinewatch>();
        // Comes last, as it needs the panel's template, the managers and the scenes registered
        // above.
        Leave();
    }

    protected override void OnFrame()
    {
        if (_loading.isLoading)
            Show(_loading.loadingPercent);
        else if ((_there += Clock.Delta) > Stay)
            Leave();
    }

    private void Leave()
    {
        // Read now, because the callback runs later, when the world may hold another scene and
        // Next would answer differently.
        var next = Next;
        _loading.OpenLoading("", "", () => CBus.Instance.ChangeScene(next, afterSceneLoaded: (_, _) => Arrive()));
        // The panel is used straight after OpenLoading, so it must be on the canvas by the time
        // that call returns.
        Panel.Find("Txt_Place")!.Get<Label>()!.Text = $"To {next}";
        Show(0);
    }

    private void Arrive()
    {
        _there = 0;
        _loading.CloseLoading();
    }

    private SceneObject Panel => Owner.Find("loadingCanvas")!.Child(0)!;

    /// <summary>
    /// Takes a share from 0 to 1. At 0.5 the lit rail is 540 wide and the engine stands at 540 - 44
    /// = 496.
    /// </summary>
    private void Show(float share)
    {
        var line = Panel.Find("Group_Line")!;
        line.Find("Img_Lit")!.Rect!.SizeDelta = new(share * LineLength, 11);
        line.Find("Img_Engine")!.Rect!.AnchoredPosition = new(share * LineLength - 44, 49);
    }

    /// <summary>
    /// The type's name serves as the scene's key, which Next looks up and ChangeScene receives, so
    /// renaming a root class renames its scene.
    /// </summary>
    private void Register<T>() where T : Root =>
        World.Register(new(typeof(T).Name, () => new SceneObject(typeof(T).Name).Add(typeof(T)), Prepare: () => Fetch(PicturesOf(typeof(T)))));

    /// <summary>Loads a place's pictures one after the other.</summary>
    private IEnumerator Fetch(string[] pictures)
    {
        // Three pictures yield 0, 1/3 and 2/3, each for at least Pause frames and until the
        // callback has come. The callback ignores its argument, so even an empty result lets the
        // loop go on.
        for (var index = 0; index < pictures.Length; index++)
        {
            var isThere = false;
            Board.Resources.GetResAsync<Sprite>(pictures[index], false, _ => isThere = true);
            for (var frame = 0; frame < Pause || !isThere; frame++)
                yield return (float)index / pictures.Length;
        }
    }

    private static string[] PicturesOf(Type root) => [.. new[] { "far", "middle", "near" }.Select(layer => $"scene/{root.Name.ToLowerInvariant()}_lit_{layer}")];

    /// <summary>The root of a scene.</summary>
    private abstract class Root(params int[] middles) : SceneBase
    {
        public override void SceneAwake() => sceneName = GetType().Name;

        /// <summary>
        /// Far, middle and near pictures pair by index with the heights in middles, so a root must
        /// give at least three. The index is also the sorting order, which puts near in front.
        /// </summary>
        public override void Init()
        {
            AddFlatCamera();
            var resources = (ResManager)_cbus!.GetManager(nameof(ResManager))!;
            var pictures = PicturesOf(GetType());
            for (var layer = 0; layer < pictures.Length; layer++)
            {
                var renderer = new SceneObject(pictures[layer]) { LocalPosition = At(960, middles[layer]) }.Add<SpriteRenderer>();
                (renderer.Sprite, renderer.SortingOrder) = (resources.GetRes<Sprite>(pictures[layer]), layer);
            }
        }
    }

    /// <summary>
    /// These heights, and those of Pinewatch, equal the ones in Places.Middles; a change to the art
    /// has to reach both.
    /// </summary>
    private sealed class Harbour() : Root(390, 640, 792);

    private sealed class Pinewatch() : Root(340, 510, 840);
}
