/*
 * Shows one landscape twice, dull and lit, with the lit copy masked to the lamp's beam, while
 * motes circle and five figures walk past. OnCreated fills the motes and walkers lists, and
 * OnFrame places their members from the clock alone, so no movement adds up from frame to frame.
 * Pace links the two halves: it moves the walkers and also sets the speed of their animation in
 * AddWalker.
 */
namespace Stages;

/// <summary>A place in the Hush, and the same place in colour where the train's lamp shines; the crew walks through it.</summary>
public sealed class PlaceStage : Stage
{
    private const float Pace = 1.1f, Apart = 1.9f, HalfWay = 11;

    private static readonly string[] Crew = ["wren", "bruno", "sister-joan", "tam", "ilse"];

    private readonly List<SceneObject> motes = [];
    private readonly List<SceneObject> walkers = [];
    private SpriteRenderer glow = null!;

    protected override void OnCreated()
    {
        AddFlatCamera();
        // The lamp on the engine's roof throws the beam to the right.
        Places.AddInLight("pinewatch", new(-7.9f, -3.9f, 18, 10.6f));
        AddPicture("train/engine", 318, 470, 15, 0.55f);
        glow = AddPicture("scene/glow", 175, 386, 31);
        glow.Material = new("") { IsAdditive = true };
        for (var index = 0; index < 5; index++)
        {
            // The position given here doesn't last, as OnFrame sets it. Motes take orders 25 to
            // 29, above their trails at 24.
            var mote = AddPicture("effects/little_mote", 0, 0, 25 + index, 0.6f + index * 0.1f).Owner;
            var trail = mote.Add<TrailRenderer>();
            trail.SortingOrder = 24;
            trail.StartWidth = 0.12f;
            trail.Duration = 0.8f;
            trail.StartColor = Color.FromBits(0xd9fff0a0);
            trail.EndColor = Color.FromBits(0xd9fff000);
            motes.Add(mote);
        }
        for (var index = 0; index < Crew.Length; index++)
            walkers.Add(AddWalker(Crew[index], index));
        AddPicture("ui/logo", 1420, 150, 92, 0.52f);
        Places.AddVignette(90);
        AddPicture("scene/grain", 960, 540, 91).Owner.Add<WholeView>();
    }

    protected override void OnFrame()
    {
        var time = (float)Clock.Now;
        for (var index = 0; index < motes.Count; index++)
        {
            // The index gives each mote its own speed and starting angle. The factor 1.7 on the
            // height bends the circle into a wandering loop.
            var angle = time * (0.7f + index * 0.13f) + index * 1.9f;
            motes[index].LocalPosition = new(1.5f + index * 1.5f + MathF.Cos(angle) * 1.2f, 0.7f + MathF.Sin(angle * 1.7f) * 0.9f, 0);
        }
        for (var index = 0; index < walkers.Count; index++)
        {
            // Figures that leave on the right return on the left.
            var way = (time * Pace + 14 - index * Apart) % (HalfWay * 2);
            // At time 0 the first walker has way 14 and stands at x 3; the fifth has 14 - 7.6 =
            // 6.4 and stands at -4.6. The 14 keeps the remainder from going negative, which holds
            // for up to eight walkers.
            walkers[index].LocalPosition = new(way - HalfWay, -1.75f - index % 2 * 0.22f, 0);
        }
        glow.Color = new(1, 1, 1, 0.9f + 0.04f * MathF.Sin(time * 13) * MathF.Sin(time * 7.3f));
    }

    /// <summary>
    /// The animation covers Travel × Scale in Length seconds, so Speed is Pace divided by that
    /// natural speed: with Travel 2, Length 1 and Scale 1 it is 0.55. Without a skeleton, a "move"
    /// animation or any travel, the speed stays as it is, which also avoids a division by zero.
    /// </summary>
    private static SceneObject AddWalker(string name, int index)
    {
        var walker = new SceneObject(name);
        var shadow = new SceneObject("Shadow", walker).Add<SpriteRenderer>();
        (shadow.Sprite, shadow.Color, shadow.SortingOrder, shadow.Size) = (Pictures.Disc, Color.FromBits(0x1a144070), 39, new(1.3f, 0.24f));
        var figure = walker.Add<SkeletonRenderer>();
        (figure.Data, figure.SortingOrder, figure.IsAutomatic) = (Pictures.Find<SkeletonData>("skeletons/" + name), 40 + index % 2 * 5, true);
        // As fast as the steps are long, so that no foot slides.
        if (figure.Skeleton is { } skeleton && skeleton.Play("move") && skeleton.Animation is { Travel: > 0 } walk)
            skeleton.Speed = Pace * walk.Length / (walk.Travel * figure.Scale);
        return walker;
    }
}
