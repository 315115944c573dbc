namespace Engine.Tests.Particles;

public class ParticleTests : EngineTest
{
    private readonly ParticleSystem _system;
    private readonly ParticleSettings _settings;

    public ParticleTests()
    {
        _system = new SceneObject("snow").Add<ParticleSystem>();
        (_system.Seed, _settings) = (7, _system.Settings);
    }

    [Fact]
    public void It_has_stopped_only_when_none_is_left()
    {
        _settings.Rate = 30;
        GameLoop.RunFor(3);
        Assert.InRange(_system.Count, 29, 31);
        _settings.Rate = 0;
        GameLoop.RunFor(2);
        Assert.Equal((0, true), (_system.Count, _system.IsPlaying));
        _settings.Rate = 30;
        GameLoop.RunFor(0.5);
        _system.Stop();
        GameLoop.RunFor(0.5);
        Assert.True(_system.Count > 0 && !_system.IsStopped);
        GameLoop.RunFor(1);
        Assert.True(_system.IsStopped);
        _system.Play();
        _system.Owner.SetActive(false);
        Assert.True(_system.IsStopped);
    }

    [Fact]
    public void Simulating_a_cycle_shows_it_fully_grown_and_the_same_every_time()
    {
        (_settings.Rate, _settings.Duration, _settings.AreaSize, _settings.NoiseStrength) = (20, 4, new(10, 2, 0), 1);
        _settings.Life = new(1, 3);
        _system.Simulate(_settings.Duration);
        var (count, first) = (_system.Count, Drawn());
        Assert.InRange(count, 30, 50);
        GameLoop.RunFor(1);
        Assert.Equal(first, Drawn());
        _system.Simulate(_settings.Duration);
        Assert.Equal(first, Drawn());
        _system.Play();
        GameLoop.RunFor(0.1);
        Assert.NotEqual(first, Drawn());
    }

    [Fact]
    public void Bursts_come_once_a_cycle_and_as_often_as_they_are_likely()
    {
        (_settings.Rate, _settings.Duration, _settings.Life) = (0, 1, 100);
        _settings.Bursts.Add(new() { Time = 0, Count = 3 });
        _settings.Bursts.Add(new() { Time = 0.5f, Count = 100, Probability = 0 });
        _system.Simulate(2.5f);
        Assert.Equal(9, _system.Count);
        _settings.Bursts[1].Probability = 1;
        _settings.IsLoop = false;
        _system.Simulate(2.5f);
        Assert.Equal(103, _system.Count);
        _settings.Limit = 50;
        _system.Simulate(2.5f);
        Assert.Equal(50, _system.Count);
    }

    [Fact]
    public void They_fly_as_they_are_told()
    {
        (_settings.Rate, _settings.Life, _settings.StartSpeed, _settings.StartSize) = (0, 10, 2, 0.5f);
        (_settings.VelocityMin, _settings.VelocityMax, _settings.Force) = (new(1, 0, 0), new(1, 0, 0), new(0, -1, 0));
        _settings.Bursts.Add(new() { Count = 1 });
        _system.Owner.LocalScale = new(2, 2, 2);
        _system.Simulate(2);
        // 1 × 2 to the side, 2 × 2 up less half of 2², all twice as large.
        Assert.Equal(new Vector2(4, 4), Centre(), new Near(0.1f));
        _settings.SimulationSpeed = 0;
        _system.Play();
        GameLoop.RunFor(1);
        Assert.Equal(new Vector2(4, 4), Centre(), new Near(0.1f));
        _settings.IsWorldSpace = true;
        _settings.SimulationSpeed = 1;
        _system.Simulate(1);
        var before = Centre();
        _system.Owner.LocalPosition = new(50, 0, 0);
        Assert.Equal(before, Centre());
    }

    [Fact]
    public void Colours_sizes_and_frames_change_over_life()
    {
        _settings.Picture = new(new Texture(4, 2));
        (_settings.FrameColumns, _settings.FrameRows, _settings.Life, _settings.Rate, _settings.StartSpeed) = (4, 2, 1, 0, 0);
        (_settings.ColorOverLife, _settings.SizeOverLife) = (Gradient.Parse("0 #ffffff, 1 #ffffff00"), Curve.Parse("0 1, 1 3"));
        _settings.Bursts.Add(new() { Count = 1 });
        _system.Simulate(0.5f);
        var list = new DrawList();
        _system.Draw(list);
        var corners = list.Vertices.ToArray();
        Assert.Equal(128, (double)(corners[0].Color >> 24), 2.0);
        Assert.Equal(2, corners[2].Position.x - corners[0].Position.x, 0.05f);
        Assert.Equal((0f, 0f, 0.25f, 0.5f), (corners[0].U, corners[0].V, corners[2].U, corners[2].V));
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
        _settings.Rate = 200;
        var list = new DrawList();
        Run();
        var before = GC.GetAllocatedBytesForCurrentThread();
        Run();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void Run()
        {
            for (var frame = 0; frame < 200; frame++)
            {
                _system.Simulate(Clock.Step, restart: false);
                list.Clear();
                _system.Draw(list);
            }
        }
    }

    private Vector3[] Drawn()
    {
        var list = new DrawList();
        _system.Draw(list);
        return [.. list.Vertices.ToArray().Select(corner => corner.Position)];
    }

    private Vector2 Centre() => Drawn() is [var a, _, var c, _] ? new((a.x + c.x) / 2, (a.y + c.y) / 2) : default;

    private sealed class Near(float distance) : IEqualityComparer<Vector2>
    {
        public bool Equals(Vector2 a, Vector2 b) => Vector2.Distance(a, b) <= distance;

        public int GetHashCode(Vector2 value) => 0;
    }
}
