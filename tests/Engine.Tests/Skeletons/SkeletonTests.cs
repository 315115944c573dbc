namespace Engine.Tests.Skeletons;

public class SkeletonTests : EngineTest
{
    private const string Lamp = """
        { "name": "Gate lamp", "later": 1,
          "bones": [{"name": "zero"}, {"name": "post", "parent": "zero", "x": 10, "turn": 90, "scale_x": 2}, {"name": "lamp", "parent": "post", "x": 5, "y": 1}],
          "parts": {"lamp": {"pivot": [0, 0]}, "out": {"pivot": [0, 0]}, "pole": {"pivot": [0, 0]}},
          "slots": [{"name": "back", "bone": "zero", "part": "out", "alpha": 0.5}, {"name": "pole", "bone": "post", "part": "pole"}, {"name": "lamp", "bone": "lamp", "part": "lamp"}],
          "skins": {"night": {"lamp": {"lamp": "out"}}},
          "animations": {
            "hit": {"length": 0.6, "events": [[0.1, "hit"]],
              "bones": {"lamp": {"turn": [[0, 0, [0, 0.3]], [0.1, 35], [0.4, -12], [0.6, 0]]}},
              "slots": {"lamp": {"part": [[0, "lamp"], [0.1, "out"], [0.4, "lamp"]]}}},
            "swing": {"length": 1, "loop": true, "events": [[0, "tick"], [0.5, "tock"]],
              "bones": {"post": {"turn": [[0, 170, "line"], [1, 190]], "scale_y": [[0, 1, "step"], [0.5, 3]]}},
              "slots": {"back": {"over": [[0, null], [0.5, "pole"]], "colour": [[0, "#ffffff", "line"], [1, "#000000"]]}}},
            "lean": {"length": 1, "bones": {"post": {"turn": [[0, -170]]}}, "slots": {"back": {"alpha": [[0, 0]]}}}
          } }
        """;

    private readonly List<string> _heard = [];
    private readonly Dictionary<string, Sprite> _pictures;
    private readonly SkeletonData _data;
    private readonly Skeleton _skeleton;

    public SkeletonTests()
    {
        var texture = new Texture(8, 8);
        _pictures = new[] { "lamp", "out", "pole" }.Select((name, index) => new Sprite(texture, new Rect(index, 0, 1, 2)) { Name = name, Pivot = new(0, 1) }).ToDictionary(sprite => sprite.Name);
        _data = SkeletonData.Unpack(SkeletonData.Read(Lamp, "lamp", _pictures.GetValueOrDefault).Pack(), "lamp", _pictures.GetValueOrDefault);
        _skeleton = new(_data);
        _skeleton.Completed += () => _heard.Add("end");
        _skeleton.Reached += _heard.Add;
    }

    [Fact]
    public void Bones_scale_turn_and_move_and_carry_their_children()
    {
        var lamp = _skeleton.FindBone("lamp")!;
        // 5 along a post that is twice as long and stands upright, 1 to its left.
        Assert.Equal((9f, 10f, 90f), (Round(lamp.Position.x), Round(lamp.Position.y), Round(lamp.Turn)));
        Assert.Equal(new Vector2(5, 1), lamp.LocalPosition);
        Assert.Null(_skeleton.FindBone("tip"));
        _skeleton.Play("swing");
        _skeleton.Time = 0.5f;
        Assert.Equal((13f, -10f), (Round(lamp.Position.x), Round(lamp.Position.y)));
    }

    [Fact]
    public void Keys_ease_and_parts_jump()
    {
        _skeleton.Play("hit");
        _skeleton.Advance(0.25f);
        Assert.Equal(11.5f, Round(_skeleton.PoseOf(2).Turn));
        Assert.Equal(["out", "pole", "out"], Drawn());
        _skeleton.Advance(9);
        Assert.Equal(["out", "pole", "lamp"], Drawn());
        Assert.Equal(["hit", "end"], _heard);
        _skeleton.Advance(1);
        Assert.Equal(2, _heard.Count);
    }

    [Fact]
    public void A_loop_tells_its_events_and_its_end_once_a_round()
    {
        _skeleton.Play("swing");
        _skeleton.Advance(0);
        Assert.Equal(["tick"], _heard);
        for (var step = 0; step < 120; step++)
            _skeleton.Advance(Clock.Step);
        Assert.Equal(["tick", "tock", "end", "tick", "tock", "end", "tick"], _heard);
        _heard.Clear();
        _skeleton.Advance(-0.25f);
        Assert.Equal(0.75f, _skeleton.Time, 0.001f);
        Assert.Empty(_heard);
    }

    [Fact]
    public void The_next_animation_begins_when_the_round_is_over_and_a_handler_may_choose_another()
    {
        _skeleton.Play("hit");
        _skeleton.PlayNext("lean");
        // Replaces both.
        _skeleton.Play("swing");
        Assert.True(_skeleton.PlayNext("hit"));
        Assert.False(_skeleton.Play("dance"));
        _skeleton.Advance(1.25f);
        Assert.Equal(("hit", 0.25f), (_skeleton.Animation!.Name, _skeleton.Time));
        _skeleton.Completed += () => _skeleton.Play("swing");
        _skeleton.Advance(1);
        Assert.Equal(("swing", 0f), (_skeleton.Animation!.Name, _skeleton.Time));
    }

    [Fact]
    public void While_the_clock_is_held_time_only_adds_up()
    {
        _skeleton.Play("hit");
        SkeletonClock.IsHeld = true;
        _skeleton.Advance(0.1f);
        _skeleton.Advance(0.1f);
        Assert.Equal((0f, 0), (_skeleton.Time, _heard.Count));
        SkeletonClock.IsHeld = false;
        _skeleton.Advance(0.05f);
        Assert.Equal((0.25f, "hit"), (_skeleton.Time, _heard.Single()));
        // Time that was held back is dropped when another animation starts.
        SkeletonClock.IsHeld = true;
        _skeleton.Advance(0.1f);
        _skeleton.Play("hit");
        SkeletonClock.IsHeld = false;
        _skeleton.Advance(0.05f);
        Assert.Equal(0.05f, _skeleton.Time);
    }

    [Fact]
    public void Mixing_turns_the_shorter_way_and_fades()
    {
        var post = _skeleton.FindBone("post")!;
        _skeleton.Play("swing");
        _skeleton.Advance(0);
        Assert.Equal(-100, Round(post.Turn));
        _skeleton.Play("lean", mix: 1);
        Assert.Equal(-100, Round(post.Turn));
        _skeleton.Advance(0.5f);
        // From 260 to −80 degrees lies 20 further on, not 340 back.
        Assert.Equal(-90, Round(post.Turn));
        Assert.Equal(64u, Corners()[0].Color >> 24);
        _skeleton.Advance(0.5f);
        Assert.Equal(["pole", "lamp"], Drawn());
    }

    [Fact]
    public void A_slot_can_stand_in_front_of_another_and_take_a_colour()
    {
        _skeleton.Play("swing");
        _skeleton.Advance(0.25f);
        Assert.Equal(["out", "pole", "lamp"], Drawn());
        _skeleton.Advance(0.25f);
        Assert.Equal(["pole", "out", "lamp"], Drawn());
        Assert.Equal(0x80808080u, Corners()[4].Color);
    }

    [Fact]
    public void A_held_slot_keeps_its_part_until_it_is_released()
    {
        _skeleton.Play("hit");
        Assert.True(_skeleton.HoldPart("lamp", "pole"));
        Assert.False(_skeleton.HoldPart("lamp", "out") || _skeleton.SetPart("lamp", "out") || _skeleton.SetPart("face", "out"));
        _skeleton.Advance(0.2f);
        Assert.Equal(["out", "pole", "pole"], Drawn());
        _skeleton.ReleasePart("lamp");
        Assert.Equal(["out", "pole", "out"], Drawn());
        _skeleton.SetPart("pole", null);
        Assert.Equal(["out", "out"], Drawn());
    }

    [Fact]
    public void Skins_swap_parts_slot_by_slot()
    {
        var own = new Skin("custom");
        own.Add(_data.DefaultSkin);
        _skeleton.Skin = own;
        Assert.Equal(["out", "pole", "lamp"], Drawn());
        own.Add(_data.FindSkin("night")!);
        Assert.Equal(["out", "pole", "out"], Drawn());
        own.Remove(_data.FindSkin("night")!);
        Assert.Equal(["out", "pole", "lamp"], Drawn());
        own.Set(_data.FindSlot("back"), "out", _pictures["pole"]);
        Assert.Equal(["pole", "pole", "lamp"], Drawn());
        Assert.Equal([(0, "out"), (1, "pole"), (2, "out")], own.Pictures.Select(picture => (picture.Slot, picture.Part)).Order());
    }

    [Theory]
    [InlineData("\"bone\": \"post\"", "\"bone\": \"past\"", "figure, slot 'pole': there is no 'past'")]
    [InlineData("[0.1, 35]", "[0.1]", "figure, animation 'hit', bone 'lamp': [0.1] is no key")]
    [InlineData("[0.1, \"out\"], [0.4", "[0.5, \"out\"], [0.4", "figure, animation 'hit', slot 'lamp': the key at 0.4 follows one at 0.5")]
    [InlineData("\"later\": 1,", "\"later\": 1", "line 2: it is damaged")]
    [InlineData("\"slots\": [", "\"slits\": [", "figure: there is no 'slots'")]
    public void A_damaged_figure_says_where(string good, string bad, string message) =>
        Assert.Equal(message, Assert.Throws<InvalidDataException>(() => SkeletonData.Read(Lamp.Replace(good, bad), "lamp", _pictures.GetValueOrDefault)).Message);

    [Fact]
    public void A_renderer_shows_the_figure_mirrored_and_a_copy_stays_behind()
    {
        var owner = new SceneObject { LocalScale = new(-1, 1, 1), LocalPosition = new(1, 0, 0) };
        var renderer = owner.Add<SkeletonRenderer>();
        (renderer.Scale, renderer.IsAutomatic, renderer.StartAnimation, renderer.Skin, renderer.Data) = (0.1f, true, "swing", "night", _data);
        Assert.Same(_data.FindSkin("night"), renderer.Skeleton!.Skin);
        var bone = renderer.Skeleton.FindBone("post")!;
        Assert.Equal(new Vector3(0, 0, 0), renderer.PlaceOf(bone));
        var mesh = renderer.CopyMesh();
        GameLoop.RunFor(0.25);
        Assert.Equal(0.25f, renderer.Skeleton.Time, 0.001f);
        var ghost = new SceneObject().Add<PosedMeshRenderer>();
        (ghost.Mesh, ghost.Color) = (mesh, new(1, 1, 1, 0.5f));
        var list = new DrawList();
        ghost.Draw(list);
        Assert.Equal((12, 18, 64), (list.VertexCount, list.IndexCount, (int)(list.Vertices[0].Color >> 24)));
        list.Clear();
        renderer.OutlineWidth = 0.1f;
        renderer.Draw(list);
        Assert.Equal(9 * 12, list.VertexCount);
        _pictures["lamp"].Texture.Unload();
        list.Clear();
        ghost.Draw(list);
        renderer.Draw(list);
        Assert.Equal(0, list.VertexCount);
    }

    [Fact]
    public void Steady_playing_allocates_nothing()
    {
        var list = new DrawList();
        _skeleton.Completed += () => { };
        _skeleton.Play("hit", loop: true);
        _heard.Capacity = 1000;
        Play();
        var before = GC.GetAllocatedBytesForCurrentThread();
        Play();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void Play()
        {
            for (var step = 0; step < 100; step++)
            {
                _skeleton.Advance(Clock.Step);
                list.Clear();
                _skeleton.Draw(list, System.Numerics.Matrix4x4.Identity, Color.White);
            }
        }
    }

    private static float Round(float value) => MathF.Round(value, 2);

    private Vertex[] Corners()
    {
        var list = new DrawList();
        _skeleton.Draw(list, System.Numerics.Matrix4x4.Identity, Color.White);
        return list.Vertices.ToArray();
    }

    // The pictures in drawing order, told apart by their place on the texture.
    private string[] Drawn() => [.. Corners().Where((_, index) => index % 4 == 0).Select(corner => _pictures.Values.Single(picture => picture.TextureArea.x == corner.U).Name)];

    [Fact]
    public void A_figure_in_the_world_takes_the_tints_of_its_renderer()
    {
        var figure = new SceneObject("figure").Add<SkeletonRenderer>();
        figure.Data = _data;
        figure.Values.Set("_Color", new Color(1, 0, 0));
        var list = new DrawList();
        figure.Draw(list);
        Assert.Equal(0u, list.Vertices[0].Color & 0x00ffff00);
        Assert.NotEqual(0u, list.Vertices[0].Color & 0xff);
    }
}
