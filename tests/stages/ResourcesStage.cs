/*
 * Puts the resource loader through repeated rounds of loading and releasing. Write first cuts the
 * pictures into bundles of their own; then OnFixedStep takes one index at a time, calling Load in
 * one round and Release in the next, with a rest between rounds. _next, _rest and _isLeaving hold
 * the place in that cycle. Hear picks the loader's count out of the log and puts it on the label.
 */
using System.Text.RegularExpressions;

namespace Stages;

/// <summary>A hundred pictures come, each from a bundle of its own, go one by one until the loader's report holds none, and come again.</summary>
public sealed partial class ResourcesStage : PanelStage
{
    private const int Count = 100;
    private const int Columns = 14;
    private const int StepsEach = 2;
    /// <summary>
    /// _rest is set to minus this after a round and counts up to StepsEach, so the next picture's
    /// turn comes 122 steps later.
    /// </summary>
    private const int Rest = 120;

    private const string Parts = """
        <Object name="Txt_Report" rect="stretch bottom 60 24 60 40">
          <Label size="26" color="#fff4d6" />
          <UITxt />
        </Object>
        """;

    private static readonly string[] Sources = ["icons", "items", "cards", "home"];

    private readonly SpriteRenderer?[] _shown = new SpriteRenderer?[Count];
    private Label _report = null!;
    private bool _isLeaving;
    private int _next;
    private int _rest;

    protected override void OnCreated()
    {
        base.OnCreated();
        // Has to follow the base call, which creates the board and with it sets the patch folder
        // that Write fills.
        Write();
        _report = Board.Open("Report", Parts).Owner.Find("Txt_Report")!.Get<Label>()!;
        GameSetting.Instance.logSwitch_resLoader = true;
        // Hear uses _report without a check, so it may listen only once the label has been found.
        Log.Received += Hear;
    }

    protected override void OnDestroyed()
    {
        Log.Received -= Hear;
        base.OnDestroyed();
    }

    protected override void OnFixedStep()
    {
        base.OnFixedStep();
        if (++_rest < StepsEach)
            return;
        _rest = 0;
        if (_isLeaving)
            Release(_next);
        else
            Load(_next);
        if (++_next < Count)
            return;
        (_next, _rest, _isLeaving) = (0, -Rest, !_isLeaving);
    }

    private static string PathOf(int index) => $"gallery/{index}/picture";

    /// <summary>
    /// The callback places the picture when it arrives. Index 17 lands in column 3, row 1, at 495,
    /// 202. Pictures whose longer side exceeds 104 shrink to it, so 208 gives a scale of 0.5, and
    /// smaller ones keep their size.
    /// </summary>
    private void Load(int index) => Board.Resources.GetResAsync<Sprite>(PathOf(index), false, picture =>
    {
        var place = new SceneObject($"Picture {index}") { LocalPosition = At(96 + index % Columns * 133, 80 + index / Columns * 122) };
        var renderer = _shown[index] = place.Add<SpriteRenderer>();
        renderer.Sprite = (Sprite?)picture;
        if (renderer.Sprite is { Size: var size })
            place.LocalScale = Vector3.One * MathF.Min(1, 104 / MathF.Max(size.x, size.y));
        Board.Resources.resloader!.GCImmediate();
    });

    private void Release(int index)
    {
        _shown[index]?.Owner.Destroy();
        Board.Resources.UnloadRes(PathOf(index), false, PathOf(index));
        Board.Resources.resloader!.GCImmediate();
    }

    private void Hear(string text, string stack, LogType type)
    {
        if (Held().Match(text) is { Success: true } held)
            _report.Text = $"{held.Groups[1].Value} pictures are held";
    }

    /// <summary>Gives a hundred of the content's pictures a bundle each.</summary>
    private static void Write()
    {
        // The index runs on across the folders, and TakeWhile checks it before each picture, so
        // writing stops at Count even in the middle of a folder.
        var index = 0;
        foreach (var folder in Sources)
        {
            var bundle = Bundle.Open($"{GameSetting.Instance.abAddressLocal}{folder}.asset", folder + ".asset")!;
            foreach (var (name, _) in bundle.Assets.Where(asset => asset.Type == typeof(Sprite)).TakeWhile(_ => index < Count))
                BundleFile.Write($"{GameSetting.Instance.abPatchAddress}gallery/{index++}.asset", [("picture", "sprite", "1 0 0 0 0 0.5 0.5", Cut(bundle.Load<Sprite>(name)!))]);
            bundle.Unload();
        }
    }

    /// <summary>
    /// Copies row by row, since the picture may be a part of a wider texture. Each pixel takes 4
    /// bytes: at x 10, y 5 in a texture 256 wide, the first row starts at byte (5 × 256 + 10) × 4 =
    /// 5160.
    /// </summary>
    private static byte[] Cut(Sprite picture)
    {
        var (x, y, width, height) = ((int)picture.Area.x, (int)picture.Area.y, (int)picture.Area.width, (int)picture.Area.height);
        var pixels = new byte[width * height * 4];
        for (var row = 0; row < height; row++)
            picture.Texture.Pixels.Slice(((y + row) * picture.Texture.Width + x) * 4, width * 4).CopyTo(pixels.AsSpan(row * width * 4));
        return Picture.Pack(width, height, pixels);
    }

    [GeneratedRegex("AssetGC.*保留([0-9]+)Roots")]
    private static partial Regex Held();
}
