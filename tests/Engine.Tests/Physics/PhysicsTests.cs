namespace Engine.Tests;

public sealed class PhysicsTests : EngineTest
{
    private readonly List<string> _heard = [];

    private sealed class Ear : Component, IContactTarget
    {
        public Action<ContactKind, Contact> Heard = (_, _) => { };

        public void OnContact(ContactKind kind, Contact contact) => Heard(kind, contact);
    }

    private static T Add<T>(string name, Vector3 place, bool isTrigger = false, SceneObject? parent = null) where T : Collider, new()
    {
        var collider = new SceneObject(name, parent) { LocalPosition = place }.Add<T>();
        collider.IsTrigger = isTrigger;
        return collider;
    }

    private static Body Fly(SceneObject owner, Vector3 velocity)
    {
        var body = owner.Add<Body>();
        (body.UsesGravity, body.Velocity) = (false, velocity);
        return body;
    }

    private void Listen(SceneObject owner) => owner.Add<Ear>().Heard = (kind, contact) =>
    {
        if (kind != ContactKind.Stay)
            _heard.Add($"{owner} {kind} {contact.Other.Name}");
    };

    /// <summary>Hides and shows an object between two steps.</summary>
    private static void HideForAMoment(SceneObject thing)
    {
        thing.SetActive(false);
        thing.SetActive(true);
        GameLoop.RunFor(0.1);
    }

    private void Expect(params string[] lines)
    {
        Assert.Equal(lines, _heard);
        _heard.Clear();
    }

    [Fact]
    public void A_ball_falls_on_flat_ground_rests_there_and_touches_it_once()
    {
        Add<BoxCollider>("ground", Vector3.Zero).Size = new(20, 0, 20);
        var ball = Add<BallCollider>("ball", new(1, 3, 0)).Owner;
        var body = ball.Add<Body>();
        Listen(ball);
        var (point, stays) = (Vector3.Zero, 0);
        ball.Add<Ear>().Heard = (_, contact) => (point, stays) = (contact.Point!.Value, stays + 1);
        GameLoop.RunFor(0.5);
        Assert.Equal(3 - 9.81f * 0.125f, ball.Position.y, 0.05f);
        Expect();
        GameLoop.RunFor(3);
        Expect("ball Begin ground");
        Assert.True(stays > 120);
        Assert.Equal(0.5f, ball.Position.y, 0.02f);
        Assert.Equal(0, point.y, 0.02f);
        Assert.Equal(0, body.Velocity.y, 0.01f);
        HideForAMoment(ball);
        Expect("ball End ground", "ball Begin ground");
        body.AddImpulse(new(0, 5, 0));
        GameLoop.RunFor(0.2);
        Expect("ball End ground");
    }

    [Fact]
    public void What_flies_fast_meets_thin_things_on_its_way_in_their_order()
    {
        // Both lie within one step's way of the bullet; the one behind is older.
        Add<BoxCollider>("moth", new(0, 0, 10.8f)).Size = new(1, 1, 0);
        Add<BoxCollider>("wall", new(0, 0, 10.3f)).Size = new(4, 4, 0.01f);
        var bullet = Add<BallCollider>("bullet", Vector3.Zero, isTrigger: true);
        bullet.Radius = 0.05f;
        Fly(bullet.Owner, new(0, 0, 60));
        Listen(bullet.Owner);
        GameLoop.RunFor(0.5);
        Expect("bullet Begin wall", "bullet Begin moth", "bullet End wall", "bullet End moth");
        Assert.Equal(30, bullet.Owner.Position.z, 0.1f);

        bullet.IsTrigger = false;
        bullet.Owner.Position = Vector3.Zero;
        GameLoop.RunFor(0.5);
        Assert.True(bullet.Owner.Position.z < 10.3f);
        Expect("bullet Begin wall");
    }

    [Fact]
    public void What_ends_at_the_first_touch_does_not_reach_the_next()
    {
        Add<BoxCollider>("moth", new(0, 0, 10.8f)).Size = new(1, 1, 0.1f);
        Add<BoxCollider>("wall", new(0, 0, 10.3f)).Size = new(4, 4, 0.01f);
        var ball = Add<BallCollider>("bullet", Vector3.Zero, isTrigger: true);
        ball.Radius = 0.05f;
        var bullet = ball.Owner;
        var body = Fly(bullet, new(0, 0, 60));
        Listen(bullet);
        bullet.Add<Ear>().Heard = (_, _) => bullet.SetActive(false);
        GameLoop.RunFor(0.5);
        Expect("bullet Begin wall", "bullet End wall");
        // A reused bullet hits again, even if it touches the same target.
        bullet.Position = new(0, 0, 10.3f);
        bullet.SetActive(true);
        body.Velocity = Vector3.Zero;
        GameLoop.RunFor(0.1);
        Expect("bullet Begin wall", "bullet End wall");
    }

    [Fact]
    public void Shapes_below_a_body_belong_to_it_and_layers_can_be_kept_apart()
    {
        var moth = new SceneObject("moth") { LocalScale = new(2, 2, 2) };
        var wing = Add<CapsuleCollider>("wing", new(1.5f, 0, 0), parent: moth).Owner;
        Fly(moth, Vector3.Zero);
        Listen(moth);
        Listen(wing);
        var net = Add<BoxCollider>("net", new(4.4f, 0, 0), isTrigger: true).Owner;
        GameLoop.RunFor(0.1);
        Expect("wing Begin net", "moth Begin net");
        net.Position = new(5, 0, 0);
        GameLoop.RunFor(0.1);
        Expect("wing End net", "moth End net");
        wing.LocalPosition = new(2, 0, 0);
        GameLoop.RunFor(0.1);
        Expect("wing Begin net", "moth Begin net");
        HideForAMoment(net);
        Expect("wing End net", "moth End net", "wing Begin net", "moth Begin net");
        net.Layer = 9;
        Physics.KeepApart(9, 0);
        GameLoop.RunFor(0.1);
        Expect("wing End net", "moth End net");
        Physics.KeepApart(0, 9, apart: false);
        foreach (var isActive in (ReadOnlySpan<bool>)[true, false, true])
        {
            net.SetActive(isActive);
            GameLoop.RunFor(0.1);
        }
        net.DestroyNow();
        GameLoop.RunFor(0.1);
        Expect("wing Begin net", "moth Begin net", "wing End net", "moth End net", "wing Begin net", "moth Begin net", "wing End net", "moth End net");
    }

    [Fact]
    public void Bodies_are_pushed_slow_down_sleep_and_go_where_they_are_told()
    {
        var moth = Add<BoxCollider>("moth", new(0, 5, 0)).Owner;
        var body = Fly(moth, Vector3.Zero);
        (body.Mass, body.Drag) = (2, 3);
        body.AddImpulse(new(30, 0, 0));
        Assert.Equal(15, body.Velocity.x);
        GameLoop.RunFor(3);
        Assert.Equal(15 / 3f, moth.Position.x, 0.3f);
        Assert.Equal(0, body.Velocity.x, 0.01f);

        body.UsesGravity = true;
        body.Sleep();
        var place = moth.Position;
        GameLoop.RunFor(1);
        Assert.Equal(place, moth.Position);
        body.WakeUp();
        GameLoop.RunFor(0.5);
        Assert.True(moth.Position.y < 4.5f);

        body.IsKinematic = true;
        body.AddImpulse(new(30, 0, 0));
        place = moth.Position;
        GameLoop.RunFor(0.5);
        Assert.Equal(place, moth.Position);
        body.MoveTo(new(1, 2, 3));
        GameLoop.Frame(Clock.Step);
        Assert.Equal(0, Vector3.Distance(new(1, 2, 3), moth.Position), 1e-4f);
        GameLoop.RunFor(0.5);
        Assert.Equal(0, Vector3.Distance(new(1, 2, 3), moth.Position), 1e-4f);
        HideForAMoment(moth);
        Assert.Equal(0, Vector3.Distance(new(1, 2, 3), moth.Position), 1e-4f);
    }

    [Fact]
    public void Rays_find_everything_on_a_layer_where_it_is_now()
    {
        for (var index = 3; index > 0; index--)
            Add<BoxCollider>($"moth {index}", new(0, 0, index * 2), isTrigger: index == 2).Owner.Layer = 9;
        Add<BoxCollider>("wall", new(0, 0, 1)).Size = new(5, 5, 0);
        var (ray, hits) = (new Ray(Vector3.Zero, Vector3.Forward), new List<RayHit>());
        Assert.Equal(("wall", 1f), (Physics.Cast(ray)!.Value.Collider.Name, MathF.Round(Physics.Cast(ray)!.Value.Distance, 3)));
        Physics.CastAll(ray, hits, layers: 1 << 9);
        Assert.Equal(["moth 1", "moth 2", "moth 3"], hits.Select(hit => hit.Collider.Name));
        Assert.Equal(0, Vector3.Distance(new(0, 0, 1.5f), hits[0].Point) + Vector3.Distance(new(0, 0, -1), hits[0].Normal), 1e-3f);
        hits[1].Collider.Owner.Position = new(9, 0, 0);
        Physics.CastAll(ray, hits, length: 5, layers: 1 << 9);
        Assert.Equal(["moth 1"], hits.Select(hit => hit.Collider.Name));
    }
}
