using Plume;

/// <summary>A map ("Map") that scripts move in front of the camera, with raycasts and progress bars.</summary>
public class UIMap : UIBase
{
    /// <summary>The distance of the map's plane from the camera.</summary>
    private const float PlaneDistance = 10;

    private static readonly List<SceneObject> Met = [];

    private SceneObject? _canvas;

    /// <summary>The direction from one point to another in degrees, 0 to 360: to the right is 0, up 90.</summary>
    public static float GetAngle(Vector3 from, Vector3 to)
    {
        var angle = MathF.Atan2(to.y - from.y, to.x - from.x) * (180 / MathF.PI);
        return angle < 0 ? angle + 360 : angle;
    }

    /// <summary>Moves the map so that an object on it is in the centre of the camera's view.</summary>
    public void Center(SceneObject target, Camera? camera, bool useTween, float tweenTime, Action? callback, float offsetX, float zAxis) =>
        SetPos(Center(target, camera, zAxis) - new Vector3(offsetX, 0, 0), useTween, tweenTime, callback);

    /// <summary>The position of the map that centres an object on it in the camera's view.</summary>
    public Vector3 Center(SceneObject target, Camera? camera, float zAxis) => Owner.Position + MiddleOf(camera, zAxis) - target.Position;

    public void SetPos(Vector3 position, bool useTween, float tweenTime, Action? callback)
    {
        if (useTween)
            Tweens.Move(Owner, position, tweenTime).OnComplete(Guarded(callback));
        else
        {
            // A movement that is still running would take the map away again.
            Tweens.Kill(Owner, complete: true);
            Owner.Position = position;
        }
    }

    public void SetPos(float posX, float posY, float posZ, bool useTween, float tweenTime, Action? callback) =>
        SetPos(new(posX, posY, posZ), useTween, tweenTime, callback);

    /// <summary>The name of the collider's parent at a position on the screen, or null.</summary>
    public string? Raycast(Camera camera, Vector2 position) => Physics.Cast(camera.ScreenToRay(position)) is { } hit ? (hit.Collider.Owner.Parent ?? hit.Collider.Owner).Name : null;

    /// <summary>Whether a panel lies under the pointer.</summary>
    public bool CheckGUIRay()
    {
        if (!Alive(_canvas))
            return false;
        Met.Clear();
        PointerEvents.FindAll(Input.Pointer, Met);
        foreach (var hit in Met)
            if (hit.IsUnder(_canvas))
                return true;
        return false;
    }

    /// <summary>Fills a bar in steps, from the given one on. The callback runs one step after the bar is full.</summary>
    public void RunTween(SceneObject transform, float seconds, int count, int index, Action? callback)
    {
        if (index > count || count <= 0)
        {
            Guarded(callback)?.Invoke();
            return;
        }
        transform.LocalScale = new((float)index / count, 1, 1);
        Tweens.After(seconds, () => RunTween(transform, seconds, count, index + 1, callback), transform);
    }

    /// <summary>Fills an image from 0 to an amount; with a direction of -1 completely, and from the opposite side.</summary>
    public void RunTween(Image image, float direction, float amount, float seconds, Action? callback)
    {
        var isBack = direction == -1;
        var isUpright = image.FillFrom is ImageSide.Bottom or ImageSide.Top;
        image.FillFrom = (isUpright, isBack) switch
        {
            (true, false) => ImageSide.Bottom,
            (true, true) => ImageSide.Top,
            (false, false) => ImageSide.Left,
            _ => ImageSide.Right,
        };
        image.FillAmount = 0;
        RunTween2(image, isBack ? 1 : amount, seconds, callback);
    }

    public void RunTween2(Image image, float amount, float tweenTime, Action? callback) => Tweens.Fill(image, amount, tweenTime).OnComplete(Guarded(callback));

    public override void Clear()
    {
        base.Clear();
        _canvas = null;
    }

    protected override void InitPrivate()
    {
        base.InitPrivate();
        _canvas = World.Find("Canvas");
    }

    private static Vector3 MiddleOf(Camera? camera, float zAxis)
    {
        if (camera is null)
            return Vector3.Zero;
        var pitch = MathF.Cos(MathF.Abs(camera.Owner.LocalEulerAngles.x) * (MathF.PI / 180));
        return camera.ScreenToWorld(new(Screen.Width / 2, Screen.Height / 2, (zAxis + PlaneDistance) / pitch));
    }
}
