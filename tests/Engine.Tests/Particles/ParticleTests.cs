namespace Engine.Tests.Particles;

public class ParticleTests : EngineTest
{
    private readonly ParticleSystem system;
    private readonly ParticleSettings settings;

    public ParticleTests()
    {
        system = new SceneObject("snow").Add<ParticleSystem>();
        (system.Seed, settings) = (7, system.Settings);
    }

    [Fact]
    public void It_has_stopped_only_when_none_is_left()
    {
        settings.Rate = 30;
        GameLoop.RunFor(3);
        Assert.InRange(system.Count, 29, 31);
        settings.Rate = 0;
        GameLoop.RunFor(2);
        Assert.Equal((0, true), (system.Count, system.IsPlaying));
        settings.Rate = 30;
        GameLoop.RunFor(0.5);
        system.Stop();
        GameLoop.RunFor(0.5);
        Assert.True(system.Count > 0 && !system.IsStopped);
        GameLoop.RunFor(1);
        Assert.True(system.IsStopped);
        system.Play();
        system.Owner.SetActive(false);
        Assert.True(system.IsStopped);
    }

    [Fact]
    public void Simulating_a_cycle_shows_it_fully_grown_and_the_same_every_time()
    {
        (settings.Rate, settings.Duration, settings.AreaSize, settings.NoiseStrength) = (20, 4, new(10, 2, 0), 1);
        settings.Life = new(1, 3);
        system.Simulate(settings.Duration);
        var (count, first) = (system.Count, Drawn());
        Assert.InRange(count, 30, 50);
        GameLoop.RunFor(1);
        Assert.Equal(first, Drawn());
        system.Simulate(settings.Duration);
        Assert.Equal(first, Drawn());
        system.Play();
        GameLoop.RunFor(0.1);
        Assert.NotEqual(first, Drawn());
    }

    [Fact]
    public void Bursts_come_once_a_cycle_and_as_often_as_they_are_likely()
    {
        (settings.Rate, settings.Duration, settings.Life) = (0, 1, 100);
        settings.Bursts.Add(new() { Time = 0, Count = 3 });
        settings.Bursts.Add(new() { Time = 0.5f, Count = 100, Probability = 0 });
        system.Simulate(2.5f);
        Assert.Equal(9, system.Count);
        settings.Bursts[1].Probability = 1;
        settings.IsLoop = false;
        system.Simulate(2.5f);
        Assert.Equal(103, system.Count);
        settings.Limit = 50;
        system.Simulate(2.5f);
        Assert.Equal(50, system.Count);
    }

    [Fact]
    public void They_fly_as_they_are_told()
    {
        (settings.Rate, settings.Life, settings.StartSpeed, settings.StartSize) = (0, 10, 2, 0.5f);
        (settings.VelocityMin, settings.VelocityMax, settings.Force) = (new(1, 0, 0), new(1, 0, 0), new(0, -1, 0));
        settings.Bursts.Add(new() { Count = 1 });
        system.Owner.LocalScale = new(2, 2, 2);
        system.Simulate(2);
        // 1 × 2 to the side, 2 × 2 up less half of 2², all twice as large.
        Assert.Equal(new Vector2(4, 4), Centre(), new Near(0.1f));
        settings.SimulationSpeed = 0;
        system.Play();
        GameLoop.RunFor(1);
        Assert.Equal(new Vector2(4, 4), Centre(), new Near(0.1f));
        settings.IsWorldSpace = true;
        settings.SimulationSpeed = 1;
        system.Simulate(1);
        var before = Centre();
        system.Owner.LocalPosition = new(50, 0, 0);
        Assert.Equal(before, Centre());
    }

    [Fact]
    public void Colours_sizes_and_frames_change_over_life()
    {
        settings.Picture = new(new Texture(4, 2));
        (settings.FrameColumns, settings.FrameRows, settings.Life, settings.Rate, settings.StartSpeed) = (4, 2, 1, 0, 0);
        (settings.ColorOverLife, settings.SizeOverLife) = (Gradient.Parse("0 #ffffff, 1 #ffffff00"), Curve.Parse("0 1, 1 3"));
        settings.Bursts.Add(new() { Count = 1 });
        system.Simulate(0.5f);
        var list = new DrawList();
        system.Draw(list);
        var corners = list.Vertices.ToArray();
        Assert.Equal(128, (double)(corners[0].Color >> 24), 2.0);
        Assert.Equal(2, corners[2].Position.x - corners[0].Position.x, 0.05f);
        Assert.Equal((0f, 0f, 0.25f, 0.5f), (corners[0].U, corners[0].V, corners[2].U, corners[2].V));
        settings.TrailLife = 0.2f;
        settings.StartSpeed = 4;
        system.Simulate(0.5f);
        list.Clear();
        system.Draw(list);
        Assert.Equal(9 * 4, list.VertexCount);
    }

    [Fact]
    public void Templates_hold_the_settings_and_copies_have_their_own()
    {
        var template = Template.Read("""
            <Object>
              <ParticleSystem sortingOrder="5">
                <Settings rate="20" life="1 2.5" velocityMin="-1 0 0" sizeOverLife="0 1, 1 0" colorOverLife="0 #ffffff00, 1 #ffffff">
                  <Bursts><ParticleBurst time="1" count="3 5" probability="0.5" /></Bursts>
                </Settings>
              </ParticleSystem>
            </Object>
            """, "rain.xml", (_, _) => null);
        var first = template.Instantiate().Get<ParticleSystem>()!.Settings;
        var second = template.Instantiate().Get<ParticleSystem>()!.Settings;
        first.Rate = 0;
        first.Bursts[0].Probability = 0;
        Assert.Equal((20f, 0.5f, new FloatRange(1, 2.5f), 0.5f), (second.Rate, second.Bursts[0].Probability, second.Life, second.SizeOverLife!.At(0.5f)));
        Assert.Equal(-1, second.VelocityMin.x);
        Assert.Empty(Logged);
    }

    [Fact]
    public void On_a_canvas_they_lie_between_its_pictures_and_have_begun_before()
    {
        var canvas = new SceneObject("Canvas");
        canvas.Add<Engine.Canvas>();
        var smoke = Template.Read("""
            <Object name="Smoke"><ParticleSystem head="3"><Settings rate="10" life="5" startSpeed="0" startSize="8" /></ParticleSystem></Object>
            """, "smoke.xml", (_, _) => null).Instantiate(canvas);
        var particles = smoke.Get<ParticleSystem>()!;
        Assert.Equal(30, particles.Count);
        GameLoop.Frame(0.2);
        Assert.Equal(32, particles.Count);
        CanvasTree.Paint();
        Assert.Equal(32 * 4, CanvasLayer.All.Single(layer => layer.IsOfCanvas).List.VertexCount);
    }

    [Fact]
    public void Steady_flying_allocates_nothing()
    {
        (settings.Rate, settings.TrailLife) = (200, 0.2f);
        var list = new DrawList();
        Run();
        var before = GC.GetAllocatedBytesForCurrentThread();
        Run();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void Run()
        {
            for (var frame = 0; frame < 200; frame++)
            {
                system.Simulate(Clock.Step, restart: false);
                list.Clear();
                system.Draw(list);
            }
        }
    }

    private Vector3[] Drawn()
    {
        var list = new DrawList();
        system.Draw(list);
        return [.. list.Vertices.ToArray().Select(corner => corner.Position)];
    }

    private Vector2 Centre() => Drawn() is [var a, _, var c, _] ? new((a.x + c.x) / 2, (a.y + c.y) / 2) : default;

    private sealed class Near(float distance) : IEqualityComparer<Vector2>
    {
        public bool Equals(Vector2 a, Vector2 b) => Vector2.Distance(a, b) <= distance;

        public int GetHashCode(Vector2 value) => 0;
    }
}
