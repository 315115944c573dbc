namespace Engine.Tests.Templates;

public class TemplateTests : EngineTest
{
    private const string Post = """
        <Object name="Post" rect="right top 40 24 200 72">
          <Lantern label="old" glow="0.5" next="Hook/Lamp" hook="Hook" chain="Hook, Hook/Lamp" mood="bright" levels="1 2 3" flicker="0 0.5 1">
            <choices>
              <Choice text="Yes" colour="#ffcf73" shows="Hook/Lamp" />
              <LongChoice text="No" lines="2" />
            </choices>
            <best text="Both" />
          </Lantern>
          <Object name="Hook" position="3 4" rotation="90" scale="2">
            <Object name="Lamp" active="false">
              <Lantern size="12 8" picture="ui/lamp" next="/" wick="3" />
            </Object>
          </Object>
        </Object>
        """;

    private readonly Dictionary<string, Asset> _assets = new() { ["ui/lamp"] = new Sprite(new Texture(4, 4)) { Name = "lamp" } };

    public TemplateTests()
    {
        ComponentTypes.Register(typeof(Lantern).Assembly);
        Lantern.Heard.Clear();
    }

    private Template Read(string text, string file = "ui/post.xml") => Template.Read(text, file, (path, _) => _assets.GetValueOrDefault(path));

    private Template Unpack(string text) => Template.Read(Template.Pack(text), "ui/post.xml", (path, _) => _assets.GetValueOrDefault(path));

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_copy_has_every_setting_and_its_references_stay_inside(bool isPacked)
    {
        var template = isPacked ? Unpack(Post) : Read(Post);
        Assert.Empty(Lantern.Heard);
        Read(Post);
        for (var round = 0; round < 2; round++)
        {
            var copy = template.Instantiate();
            var (lantern, lamp) = (copy.Get<Lantern>()!, copy.Find("Hook/Lamp")!.Get<Lantern>()!);
            Assert.Equal("Post(Clone)", copy.Name);
            Assert.Equal(("old", 0.5f, Mood.Bright), (lantern.label, lantern.Glow, lantern.Mood));
            Assert.Same(lamp, lantern.Next);
            Assert.Same(lantern, lamp.Next);
            Assert.Equal([copy.Find("Hook")!, lamp.Owner], lantern.Chain);
            Assert.Equal(["Yes", "No"], lantern.Choices.Select(choice => choice.Text));
            Assert.Same(lamp, lantern.Choices[0].Shows);
            Assert.Equal(2, Assert.IsType<LongChoice>(lantern.Choices[1]).Lines);
            Assert.NotSame(template.Root.Get<Lantern>()!.Choices[0], lantern.Choices[0]);
            Assert.Equal("Both", lantern.Best.Text);
            Assert.Equal([0, 0.5f, 1], lantern.Flicker!.Values);
            Assert.Equal([1, 2, 3], lantern.Levels);
            Assert.Equal((new Vector2(12, 8), 3), (lamp.Size, lamp.Wick));
            Assert.Same(_assets["ui/lamp"], lamp.Picture);
            Assert.Equal((new Vector3(3, 4, 0), new Vector3(2, 2, 2)), (lantern.Hook!.LocalPosition, lantern.Hook.LocalScale));
            Assert.Equal(90, lantern.Hook.LocalEulerAngles.z, 3);
        }
    }

    [Fact]
    public void Callbacks_run_parents_first_when_everything_is_in_place()
    {
        var copy = Read(Post).Instantiate();
        Assert.Equal(["Post(Clone) created 1 Lamp", "Post(Clone) enabled"], Lantern.Heard);
        copy.Find("Hook/Lamp")!.SetActive(true);
        Assert.Equal(["Lamp created 0 Post(Clone)", "Lamp enabled"], Lantern.Heard[2..]);
    }

    [Fact]
    public void A_copy_shows_what_was_changed_in_the_template_and_not_the_other_way_round()
    {
        var template = Read(Post);
        var service = template.Root.Get<Lantern>()!.Service = new();
        template.Root.Get<Lantern>()!.Glow = 2;
        template.Root.SetActive(false);
        template.Root.SetActive(true);
        Assert.Empty(Lantern.Heard);
        var copy = template.Instantiate();
        Assert.Equal(2, copy.Get<Lantern>()!.Glow);
        Assert.Same(service, copy.Get<Lantern>()!.Service);
        copy.Get<Lantern>()!.Choices[0].Text = "Later";
        copy.Find("Hook")!.DestroyNow();
        Assert.Equal("Yes", template.Instantiate().Get<Lantern>()!.Choices[0].Text);
        template.Unload();
        Assert.Throws<InvalidOperationException>(() => template.Instantiate());
        Assert.True(Alive(copy));
    }

    [Fact]
    public void Another_template_is_used_with_changes()
    {
        _assets["ui/post"] = Read(Post);
        var copy = Read("""
            <Object name="Street">
              <Use template="ui/post" name="First" rect="left bottom 1 2 30 40">
                <Lantern glow="3" />
                <Object name="Hook/Lamp" active="true"><Lantern wick="9" /></Object>
                <Object name="Sign" />
                <Object name="Hook/Chain" />
              </Use>
              <Use template="ui/post" />
              <Object name="Bench" />
              <Object name="Bench" />
              <Use template="ui/post" name="Lamp" repeat="2" />
            </Object>
            """).Instantiate();
        Assert.Equal(["First", "Post", "Bench", "Bench", "Lamp_001", "Lamp_002"], copy.Children.Select(child => child.Name));
        var first = copy.Find("First")!;
        Assert.Equal((3, "old"), (first.Get<Lantern>()!.Glow, first.Get<Lantern>()!.label));
        Assert.Equal(["Hook", "Sign"], first.Children.Select(child => child.Name));
        Assert.Equal(["Lamp", "Chain"], first.Find("Hook")!.Children.Select(child => child.Name));
        Assert.Same(first.Get<Lantern>()!.Next, first.Find("Hook/Lamp")!.Get<Lantern>());
        Assert.Equal((9, "Lamp", true), (first.Get<Lantern>()!.Next!.Wick, first.Get<Lantern>()!.Next!.Name, first.Find("Hook/Lamp")!.Active));
        Assert.Equal(3, copy.Find("Post/Hook/Lamp")!.Get<Lantern>()!.Wick);
    }

    [Theory]
    [InlineData("left top 40 24 200 72", 40, 504, 200, 72)]
    [InlineData("right bottom 40 24 200 72", 760, 24, 200, 72)]
    [InlineData("center middle 10 20 200 100", 410, 270, 200, 100)]
    [InlineData("center 200 100", 400, 250, 200, 100)]
    [InlineData("stretch top 10 0 20 80", 10, 520, 970, 80)]
    [InlineData("fill 1 2 3 4", 1, 2, 996, 594)]
    [InlineData("fill", 0, 0, 1000, 600)]
    [InlineData("5 6 70 80", 5, 6, 70, 80)]
    public void A_rectangle_has_a_short_form(string text, float x, float y, float width, float height)
    {
        foreach (var pivot in new[] { "0.5 0.5", "0 1" })
        {
            var copy = Read($"""<Object rect="0 0 1000 600" pivot="0"><Object name="It" rect="{text}" pivot="{pivot}" /></Object>""").Instantiate();
            var rect = copy.Find("It")!.Rect!;
            var place = copy.Find("It")!.LocalPosition;
            Assert.Equal(new Rect(x, y, width, height), new Rect(place.x + rect.Local.x, place.y + rect.Local.y, rect.Width, rect.Height));
        }
    }

    [Theory]
    [InlineData("<Object><Object></Object>", "ui/x.xml, line 1")]
    [InlineData("<Object name='a'>\n<Lamp />\n</Object>", "ui/x.xml, line 2, a/Lamp: there is no component 'Lamp'")]
    [InlineData("<Object>\n<Lantern glow='much' />\n</Object>", "ui/x.xml, line 2, Object/Lantern/glow: 'much' is no Single")]
    [InlineData("<Object><Lantern heat='1' /></Object>", "ui/x.xml, line 1, Object/Lantern/heat: Lantern has no setting 'heat'")]
    [InlineData("<Object><Lantern next='Gone' /></Object>", "ui/x.xml, line 1, Object/Lantern/next: there is no object 'Gone'")]
    [InlineData("<Object rect='top 1' />", "ui/x.xml, line 1, Object/rect: 'top 1' is no rectangle")]
    [InlineData("<Use template='ui/gone' />", "ui/x.xml, line 1, Use: there is no template 'ui/gone'")]
    [InlineData("<Object><Object name='Gone/Lamp' /></Object>", "ui/x.xml, line 1, Object/Gone/Lamp: there is no object 'Gone'")]
    public void A_damaged_template_is_refused_with_a_line_that_says_where(string text, string message) =>
        Assert.StartsWith(message, Assert.Throws<InvalidDataException>(() => Read(text, "ui/x.xml")).Message, StringComparison.Ordinal);

    [Fact]
    public void A_missing_picture_is_named_and_the_rest_works()
    {
        Assert.Null(Read("<Object><Lantern picture='ui/gone' /></Object>").Instantiate().Get<Lantern>()!.Picture);
        Assert.Equal("Warning: ui/post.xml, line 1, Object/Lantern: there is no Sprite 'ui/gone'", Assert.Single(Logged));
    }

    [Fact]
    public void A_packed_template_names_the_same_lines()
    {
        var failure = Assert.Throws<InvalidDataException>(() => Unpack("<Object>\n<Lantern\nglow='much' />\n</Object>"));
        Assert.Equal("ui/post.xml, line 3, Object/Lantern/glow: 'much' is no Single", failure.Message);
    }
}
