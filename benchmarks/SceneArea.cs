using Engine;

namespace Bench;

/// <summary>What a frame costs by itself when a scene is full.</summary>
public sealed class SceneArea : Area
{
    private const int Objects = 10_000;
    private const int Busy = 1_000;

    protected override void Measure()
    {
        var root = new SceneObject("root");
        for (var index = 0; index < Objects; index++)
        {
            var thing = new SceneObject("thing", root);
            if (index % (Objects / Busy) == 0)
                thing.Add<Moving>();
            else
                thing.Add<Resting>();
        }
        Frames(200);
        AtMost("scene.objects_10000_memory", Allocated(() => Frames(100)), "bytes", 0);
        AtMost("scene.objects_10000_frame", Nanoseconds(500, Frames) / 1e6, "ms", 0.1);
        GameLoop.Reset();
        MeasureArena();
    }

    /// <summary>A hundred bodies that fall and push each other among walls, and as many bullets.</summary>
    private void MeasureArena()
    {
        for (var index = 0; index < 300; index++)
        {
            var place = new Vector3(index % 20 * 3, 0, index / 20 * 3);
            new SceneObject("wall") { LocalPosition = place }.Add<BoxCollider>().Size = new(3, 1, 3);
            if (index % 3 != 0)
                continue;
            new SceneObject("moth") { LocalPosition = place + Vector3.Up }.Add<BoxCollider>().Owner.Add<Body>().KeepsRotation = true;
            var bullet = new SceneObject("bullet") { LocalPosition = place + Vector3.Up * 1.2f }.Add<BallCollider>();
            (bullet.IsTrigger, bullet.Radius) = (true, 0.1f);
            var body = bullet.Owner.Add<Body>();
            (body.UsesGravity, body.Velocity) = (false, new(0.1f, 0, 0));
        }
        Frames(200);
        AtMost("scene.arena_memory", Allocated(() => Frames(100)), "bytes", 0);
        AtMost("scene.arena_frame", Nanoseconds(500, Frames) / 1e6, "ms", 1);
    }

    private static void Frames(int frames)
    {
        for (; frames > 0; frames--)
            GameLoop.Frame(Clock.Step);
    }

    private sealed class Resting : Component;

    private sealed class Moving : Component
    {
        protected internal override void OnFrame() => Owner.LocalPosition += new Vector3(Clock.Delta, 0, 0);
    }
}
