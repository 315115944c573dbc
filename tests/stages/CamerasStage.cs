namespace Stages;

/// <summary>One scene through several cameras: two halves, a picture within the picture, image effects, and masks on a canvas.</summary>
public sealed class CamerasStage : Stage
{
    private readonly DrawList canvas = new();

    protected override void OnCreated()
    {
        AddPicture("train/engine", 960, 540);
        AddHalf(0, 0x323f78ff);
        var right = AddHalf(0.5f, 0x8a93a6ff);
        AddEffect(right, "Invert", ("_Color", new(1, 1, 1, 1)));
        AddEffect(right, "Blur", ("_Width", new(6, 0, 0, 0)));
        AddEffect(right, "NoSuchShader");
        var small = AddFlatCamera();
        small.Target = new(480, 270) { IsTarget = true };
        small.Background = Color.FromBits(0xffcf73ff);
        small.Depth = -1;
        DrawCanvas(small.Target);
        CanvasLayer.All.Add(new(canvas, CanvasLayer.FromPixels(Screen.DesignWidth, Screen.DesignHeight)));
    }

    protected override void OnDestroyed() => CanvasLayer.All.RemoveAll(layer => layer.List == canvas);

    private static Camera AddHalf(float x, uint background)
    {
        var camera = AddFlatCamera();
        camera.View = new(x, 0, 0.5f, 1);
        camera.OrthographicSize = 8;
        camera.Background = Color.FromBits(background);
        return camera;
    }

    private static void AddEffect(Camera camera, string shader, params (string Name, Vector4 Value)[] values)
    {
        var effect = camera.Owner.Add<ImageEffect>();
        effect.Material = new(shader);
        foreach (var (name, value) in values)
            effect.Material.Values.Set(name, value);
    }

    private void DrawCanvas(Texture picture)
    {
        var outer = new DrawMask(System.Numerics.Matrix4x4.Identity, new(60, 60, 480, 270), default, null);
        var soft = new DrawMask(System.Numerics.Matrix4x4.Identity, new(100, 30, 400, 400), new(60, 0, 60, 0), outer);
        AddPicture(picture, new(720, 60, 480, 270), null);
        AddPicture(picture, new(60, 60, 480, 270), soft);
        AddPicture(null, new(1380, 60, 480, 270), new(System.Numerics.Matrix4x4.Identity, new(1380, 60, 480, 270), new(40, 40, 40, 40), null));
    }

    private void AddPicture(Texture? picture, Rect area, DrawMask? mask)
    {
        canvas.Use(picture, mask: mask);
        var corners = canvas.AddQuad();
        corners[0] = new(new(area.x, area.y, 0), 0, 0, 0xffffffff);
        corners[1] = new(new(area.x, area.Top, 0), 0, 1, 0xffffffff);
        corners[2] = new(new(area.Right, area.Top, 0), 1, 1, 0xffffffff);
        corners[3] = new(new(area.Right, area.y, 0), 1, 0, 0xffffffff);
    }
}
