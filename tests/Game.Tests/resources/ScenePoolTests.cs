using System.Collections;
using Scenes.Protocol;

namespace Game.Tests.resources;

/// <summary>Scenes of a pool, each with one object; what happens to them is written down.</summary>
public class ScenePoolTests : GameTest
{
    private sealed class Host : Component;

    private readonly List<string> events = [];
    private readonly IScenePool pool;
    private readonly Host host;

    public ScenePoolTests()
    {
        var index = 0;
        foreach (var name in new[] { "Start", "Empty", "Lamp", "Door", "Far" })
            World.Register(new(name, () => new SceneObject(name), Index: index++));
        World.Load("Start");
        GameLoop.RunFor(Clock.Step);
        pool = CBus.Instance.scenePool!;
        host = new SceneObject("Host").Add<Host>();
        host.Owner.KeepOverScenes();
    }

    private void Run(IEnumerator routine)
    {
        host.StartRoutine(routine);
        GameLoop.RunFor(1);
    }

    private void Load(string name, LoadSceneMode mode = LoadSceneMode.Additive, bool remains = false) => Run(pool.LoadSceneAsync(name,
        (_, info) => events.Add("+" + info.SceneName), mode, false, remains, null, (_, info) => events.Add("-" + info.SceneName), info => events.Add("?" + info.SceneName), default, default));

    private string Take()
    {
        var taken = string.Join(' ', events);
        events.Clear();
        return taken;
    }

    private string[] Held() => [.. pool.SceneCaches.Select(info => info.SceneName!)];

    [Fact]
    public void An_added_scene_takes_the_place_of_earlier_ones_but_for_those_that_stay()
    {
        Load("Lamp", remains: true);
        Load("Door");
        Load("Far");
        // The caller is notified when the unloading of a scene starts and when it ends.
        Assert.Equal("?Lamp +Lamp ?Door +Door -Door -Door ?Far +Far", Take());
        Assert.Equal(["Start", "Lamp", "Far"], Held());
        Run(pool.UnloadAllRemainsScenes(default));
        World.Unload(World.Get("Far")!);
        GameLoop.RunFor(Clock.Step);
        Assert.Equal(("-Lamp -Lamp -Far", "Start"), (Take(), Assert.Single(Held())));
    }

    [Fact]
    public void Records_are_used_again_and_never_take_their_last_scene_for_the_new_one()
    {
        var seen = new HashSet<ISceneInfo>(ReferenceEqualityComparer.Instance);
        for (var round = 0; round < 25; round++)
        {
            Load(round % 2 == 0 ? "Lamp" : "Door");
            seen.Add(pool.GetSceneInfo(round % 2 == 0 ? "Lamp" : "Door")!);
            Assert.Equal(2, pool.Count);
            Assert.Equal(2, World.All.Count);
        }
        Assert.True(seen.Count < 25);
    }

    [Fact]
    public void What_cannot_be_loaded_is_let_go()
    {
        Load("Nowhere");
        Assert.Equal("?Nowhere -Nowhere", Take());
        Assert.False(pool.LoadSceneSync("Nowhere", (_, _) => { }, LoadSceneMode.Additive, false, false, (_, info) => events.Add("-" + info.SceneName), null, default, default));
        Assert.Equal(("-Nowhere", 1), (Take(), pool.Count));
        Load("Lamp");
        Logged.Clear();
        Load("Lamp", remains: true);
        GameLoop.RunFor(Clock.Step);
        Assert.Empty(Logged);
        // The cleanup before the load has made room; scenes that stay loaded make none.
        Load("Lamp");
        GameLoop.RunFor(Clock.Step);
        Assert.Equal(["Warning: 场景信息已存在!(BuildIndex:-1 SceneName:Lamp Path:)", "Error: 场景信息追加失败!(SceneName:Lamp Mode:Additive PhysicsMode:None)"], Logged);
    }
}
