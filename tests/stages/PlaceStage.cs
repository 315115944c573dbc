namespace Stages;

/// <summary>A place in the Hush, and the same place in colour where the train's lamp shines.</summary>
public sealed class PlaceStage : Stage
{
    private readonly List<SceneObject> motes = [];
    private SpriteRenderer glow = null!;

    protected override void OnCreated()
    {
        AddFlatCamera();
        // The lamp on the engine's roof throws the beam to the right.
        Places.AddInLight("pinewatch", new(-9, -3.9f, 18, 10.6f));
        AddPicture("train/engine", 210, 470, 15, 0.55f);
        glow = AddPicture("scene/glow", 67, 386, 31);
        glow.Material = new("") { IsAdditive = true };
        for (var index = 0; index < 5; index++)
        {
            var mote = AddPicture("effects/little_mote", 0, 0, 25 + index, 0.6f + index * 0.1f).Owner;
            var trail = mote.Add<TrailRenderer>();
            trail.SortingOrder = 24;
            trail.StartWidth = 0.12f;
            trail.Duration = 0.8f;
            trail.StartColor = Color.FromBits(0xd9fff0a0);
            trail.EndColor = Color.FromBits(0xd9fff000);
            motes.Add(mote);
        }
        Places.AddVignette(90);
        AddPicture("scene/grain", 960, 540, 91);
    }

    protected override void OnFrame()
    {
        var time = (float)Clock.Now;
        for (var index = 0; index < motes.Count; index++)
        {
            var angle = time * (0.7f + index * 0.13f) + index * 1.9f;
            motes[index].LocalPosition = new(1.5f + index * 1.5f + MathF.Cos(angle) * 1.2f, 0.7f + MathF.Sin(angle * 1.7f) * 0.9f, 0);
        }
        glow.Color = new(1, 1, 1, 0.9f + 0.04f * MathF.Sin(time * 13) * MathF.Sin(time * 7.3f));
    }
}
