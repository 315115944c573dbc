namespace Stages;

/// <summary>
/// One scene through five cameras: side by side, from above, from the train, through image effects, and into a picture on a canvas. The first
/// one rides on the rig of the map, so that it can be pulled around and brought nearer.
/// </summary>
public sealed class CamerasStage : Stage
{
    private ToyLand land = null!;
    private Camera rider = null!;

    protected override void OnCreated()
    {
        land = Owner.Add<ToyLand>();
        AddRig(Add(0, 0.5f, default, default));
        var above = Add(0.5f, 0.5f, new(0, 20, 0), new(90, 0, 0));
        (above.IsOrthographic, above.OrthographicSize) = (true, 7.4f);
        rider = Add(0, 0, default, default);
        rider.FieldOfView = 62;
        var dream = Add(0.5f, 0, new(8, 3, -11), new(10, -36, 0));
        AddEffect(dream, "RadialBlur", ("_SampleCount", new(12, 0, 0, 0)), ("_Strength", new(0.07f, 0, 0, 0)));
        var bloom = dream.Owner.Add<BloomEffect>();
        (bloom.threshold, bloom.intensity) = (0.45f, 1);
        // There is no such shader, so the picture stays unchanged.
        AddEffect(dream, "NoSuchShader");
        var portrait = AddCamera(new(1.05f, 0.5f, -4), default);
        (portrait.IsOrthographic, portrait.OrthographicSize, portrait.Depth) = (true, 0.75f, -1);
        (portrait.Clear, portrait.Background, portrait.LayerMask) = (CameraClear.Color, Color.FromBits(0x323f78ff), Layers.Mask(ToyLand.CrewLayer));
        portrait.Target = new(640, 360) { IsTarget = true };
        AddFrames().Find("Portrait/Window/Picture")!.Get<RawImage>()!.Texture = portrait.Target;
    }

    protected override void OnAfterFrame()
    {
        var engine = land.Train.Engine;
        rider.Owner.Position = engine.Position + new Vector3(0, 2.9f, 0) - engine.Forward * 2.6f;
        rider.Owner.Rotation = engine.Rotation * Quaternion.Euler(14, 0, 0);
    }

    private static Camera Add(float x, float y, Vector3 position, Vector3 angles)
    {
        var camera = AddCamera(position, angles);
        camera.View = new(x, y, 0.5f, 0.5f);
        return camera;
    }

    private static void AddRig(Camera camera)
    {
        var rig = new SceneObject("Rig") { Position = new(0, 1, 0) };
        camera.Owner.SetParent(rig, keepWorld: false);
        var free = rig.Add<FreeCamera>();
        (free.offset, free.height, free.lockAndHideCursor) = (-15.4f, 0, true);
        (free.minFieldOfView, free.maxFieldOfView, free.fieldOfView) = (20, 60, 40);
        camera.FieldOfView = free.fieldOfView;
        free.SetCameraAngle(0, 13);
    }

    private static void AddEffect(Camera camera, string shader, params (string Name, Vector4 Value)[] values)
    {
        var effect = camera.Owner.Add<ImageEffect>();
        effect.Material = new(shader);
        foreach (var (name, value) in values)
            effect.Material.Values.Set(name, value);
    }

    private static SceneObject AddFrames()
    {
        string[] names = ["From the meadow", "From above", "From the roof", "In a dream"];
        var plates = names.Select((name, index) => $"""
            <Object name="Plate" rect="{(index % 2 == 0 ? "left" : "right")} {(index < 2 ? "top" : "bottom")} 24 24 260 56">
              <Image sprite="ui/panel_plain" kind="Sliced" />
              <Object name="Text" rect="fill 0 8 0 0"><Label text="{name}" size="22" align="Middle" color="#fff4d6" /></Object>
            </Object>
            """);
        return AddPanel($"""
            <Object name="Across" rect="stretch middle 0 0 0 10"><Image color="#0b0f26" /></Object>
            <Object name="Down" rect="center stretch 0 0 10 0"><Image color="#0b0f26" /></Object>
            {string.Concat(plates)}
            <Object name="Portrait" rect="center 520 304">
              <Image sprite="ui/panel" kind="Sliced" />
              <Object name="Window" rect="fill 22 30 22 22">
                <Mask softness="24 24 24 24" />
                <Object name="Picture" rect="fill"><RawImage /></Object>
              </Object>
            </Object>
            """);
    }
}
