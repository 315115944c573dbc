/*
 * Draws solid, flat and screen shapes through one DrawGL component that sits on the camera's
 * object. OnCreated makes the camera first, since the drawer is added to its owner, and then
 * subscribes Draw to the Drawing event. Draw keeps nothing between calls: it works out the turn,
 * the colours and the places anew.
 */
namespace Stages;

/// <summary>Every shape that developers can draw over a picture, each once.</summary>
public sealed class ShapesStage : Stage
{
    private DrawGL _shapes = null!;

    protected override void OnCreated()
    {
        Platform.HasTools = true;
        var camera = AddCamera(new(0, 4.5f, -15), new(14, 0, 0));
        camera.FieldOfView = 40;
        camera.Clear = CameraClear.Color;
        _shapes = camera.Owner.Add<DrawGL>();
        _shapes.Drawing += Draw;
    }

    private void Draw()
    {
        // A Clock.Now of 3 gives 90 degrees and 12 a full turn; shapes that are not given this
        // value stand still.
        var turn = Quaternion.Euler(0, (float)Clock.Now * 30, 0);
        var (gold, blue, red) = (Color.FromBits(0xffcf73ff), Color.FromBits(0x6fa8ffc0), Color.FromBits(0xff8f7aff));
        _shapes.DrawBox(blue, new(-6.5f, 2, 0), new(2, 1.5f, 2), turn);
        _shapes.DrawSphere(Color.FromBits(0x6fa8ff60), new(-3.2f, 2, 0), 2.2f);
        _shapes.DrawCylinder(gold, new(0, 2, 0), new(2, 2, 2), turn);
        _shapes.DrawSectorCylinder(red, 135, new(3.2f, 2, 0), new(2, 1, 3), turn);
        _shapes.DrawQuad(gold, new(5.5f, 1, 0), new(5.5f, 3, 0), new(7.5f, 3, 0), new(7.5f, 1, 0));
        _shapes.DrawCircle(blue, new(-5, -1, 0), 3);
        _shapes.DrawSector(gold, 60, new(-1, -1, 0), new(3, 3), turn);
        _shapes.DrawLine(red, new(2, -1, 0), turn * Vector3.Forward, 2);
        _shapes.DrawLine(gold, [new(4, -1, 0), new(5, 0, 0), new(6, -1, 0), new(7, 0, 0)]);
        // Places are shares of the screen's size, so the flat shapes keep their layout in windows
        // of another size.
        _shapes.DrawPoint2D(red, 12, new(Screen.Width * 0.1f, Screen.Height * 0.1f));
        _shapes.DrawLine2D(gold, 1, [new(Screen.Width * 0.2f, Screen.Height * 0.08f), new(Screen.Width * 0.5f, Screen.Height * 0.12f)]);
        _shapes.DrawLine2D(blue, 8, [new(Screen.Width * 0.6f, Screen.Height * 0.08f), new(Screen.Width * 0.8f, Screen.Height * 0.12f), new(Screen.Width * 0.9f, Screen.Height * 0.08f)]);
    }
}
