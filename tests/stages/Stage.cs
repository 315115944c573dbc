namespace Stages;

/// <summary>A small scene that a person opens with <c>./play --stage NAME</c> and that tests look at.</summary>
public abstract class Stage : Component
{
    protected static Camera AddCamera(Vector3 position, Vector3 angles = default)
    {
        var place = new SceneObject("Main Camera") { Tag = Camera.MainTag, Position = position, EulerAngles = angles };
        return place.Add<Camera>();
    }

    /// <summary>A camera that shows the design's 1920 × 1080 as 19.2 × 10.8 units around the origin, and more in windows of another shape.</summary>
    protected static Camera AddFlatCamera()
    {
        var camera = AddCamera(new(0, 0, -10));
        camera.IsOrthographic = true;
        camera.OrthographicSize = WholeDesign.HalfHeight;
        camera.Owner.Add<WholeDesign>();
        camera.Clear = CameraClear.Color;
        return camera;
    }

    /// <summary>A picture with its middle at a place of the design, counted from the upper left as in its drawings.</summary>
    public static SpriteRenderer AddPicture(string picture, float x, float y, int order = 0, float scale = 1)
    {
        var place = new SceneObject(picture) { LocalPosition = At(x, y), LocalScale = new(scale, scale, 1) };
        var renderer = place.Add<SpriteRenderer>();
        renderer.Sprite = Pictures.Find(picture);
        renderer.SortingOrder = order;
        return renderer;
    }

    /// <summary>A canvas with what a template's text says.</summary>
    protected static SceneObject AddPanel(string parts, int order = 0)
    {
        var canvas = new SceneObject("Canvas");
        canvas.Add<Canvas>().SortingOrder = order;
        return Template.Read($"<Object name='Panel' rect='fill'>{parts}</Object>", "stage", Pictures.Find).Instantiate(canvas);
    }

    protected static Vector3 At(float x, float y) =>
        new((x - Screen.DesignWidth / 2f) / Renderer.PixelsPerUnit, (Screen.DesignHeight / 2f - y) / Renderer.PixelsPerUnit, 0);
}
