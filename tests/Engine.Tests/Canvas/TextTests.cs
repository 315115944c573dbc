namespace Engine.Tests.Canvas;

public class TextTests : EngineTest
{
    private static string[] Lines(string text, float width, int room = 0)
    {
        var layout = new TextLayout();
        layout.Set(text, new(20, false, true, 1, width, room), _ => null);
        var lines = new string[layout.Lines.Count];
        for (var index = 0; index < lines.Length; index++)
            foreach (var letter in layout.Letters.Slice(layout.Lines[index].First, layout.Lines[index].Count))
                lines[index] += letter.Letter.Value == '\n' ? "|" : letter.Letter;
        return lines;
    }

    [Theory]
    [InlineData("one two three", 90, "one two ", "three")]
    [InlineData("one\ntwo\n", 900, "one|", "two|", null)]
    [InlineData("灯光照亮", 45, "灯光", "照亮")]
    [InlineData("灯光照？（海）", 65, "灯光", "照？", "（海）")]
    [InlineData("灯光照亮了。", 85, "灯光照", "亮了。")]
    [InlineData("灯亮了，雾就散。", 145, "灯亮了，", "雾就散。")]
    [InlineData("灯亮，雾就会慢慢散。", 185, "灯亮，雾就会慢", "慢散。")]
    [InlineData("灯亮了。雾散了，猫也醒了。", 185, "灯亮了。", "雾散了，猫也醒了。")]
    [InlineData("敌人着火、结霜或发麻。", 125, "敌人着火、", "结霜或发麻。")]
    [InlineData("灯光照亮雾里的铁轨。", 185, "灯光照亮雾里的", "铁轨。")]
    [InlineData("雾里还有 12 盏灯", 145, "雾里还有 ", "12 盏灯")]
    [InlineData("灯光照亮了，", 110, "灯光照亮了，")]
    [InlineData("Oh…", 900, "Oh…")]
    [InlineData("灯……亮", 65, "灯⋯⋯", "亮")]
    [InlineData("<b>a</b><color=#f00>b</color><color=orange>c</color><x>", 900, "abc<x>")]
    [InlineData("mmmmmm", 40, "mm", "mm", "mm")]
    public void Lines_end_at_spaces_and_beside_Chinese_letters(string text, float width, params string?[] lines) =>
        Assert.Equal(lines, Lines(text, width));

    [Theory]
    [InlineData(125, 0, "灯亮了，雾散", "了，猫醒了。")]
    [InlineData(125, 3, "灯亮了，", "雾散了，", "猫醒了。")]
    [InlineData(160, 0, "Lamps burn. Fog ", "goes.")]
    [InlineData(160, 2, "Lamps burn. ", "Fog goes.")]
    public void Clauses_get_lines_of_their_own_where_there_is_room(float width, int room, params string[] lines) =>
        Assert.Equal(lines, Lines(string.Concat(lines), width, room));

    [Fact]
    public void Tags_change_size_and_colour_and_keep_the_written_places()
    {
        var layout = new TextLayout();
        var icon = new Sprite(new(32, 32, new byte[32 * 32 * 4]));
        layout.Set("a<size=40>b</size><sprite=star>c", new(20, false, true, 1, 900), name => name == "star" ? icon : null);
        var letters = layout.Letters;
        Assert.Equal([0, 10, 18, 31], [letters[0].Index, letters[1].Index, letters[2].Index, letters[3].Index]);
        Assert.Equal((40, 20, 24), (letters[1].Size, letters[3].Size, letters[2].Width));
        Assert.Equal(letters[3].X + letters[3].Width, layout.Size.x);
        Assert.Equal(54, layout.Size.y, 0.01f);
    }

    [Fact]
    public void Typed_letters_appear_where_they_stay()
    {
        var label = new SceneObject("text", new SceneObject("Canvas").Add<Engine.Canvas>().Owner).Add<Label>();
        label.Rect.Size = new(120, 80);
        (label.Text, label.Size, label.Align) = ("The lamp <b>burns</b> lower", 20, TextAlign.Middle);
        var places = label.Layout.Letters.ToArray().Select(letter => letter.X).ToArray();
        var all = Drawn(label);
        label.Type(label.Text, 1);
        var last = 0;
        for (var frame = 0; frame < 61; frame++)
        {
            GameLoop.Frame(Clock.Step);
            Assert.Equal(places, label.Layout.Letters.ToArray().Select(letter => letter.X));
            Assert.InRange(Drawn(label), last, all);
            last = Drawn(label);
            if (frame == 30)
                Assert.InRange(label.Text.Length, 8, 20);
        }
        Assert.Equal(all, last);
        label.Text = "Out.";
        Assert.Equal(4, label.Layout.Letters.Length);
    }

    private static int Drawn(Label label)
    {
        var pen = new CanvasPen { List = new(), Place = System.Numerics.Matrix4x4.Identity, ToPixels = System.Numerics.Matrix4x4.Identity, Alpha = 1 };
        label.Paint(pen);
        return pen.List.VertexCount;
    }

    [Fact]
    public void A_long_text_becomes_smaller_until_it_fits()
    {
        var label = new SceneObject("text").Add<Label>();
        label.Rect.Size = new(100, 40);
        (label.Text, label.Size) = ("lantern lantern lantern", 30);
        Assert.True(label.Layout.Size.y > 40);
        label.SmallestSize = 8;
        Assert.InRange(label.Layout.Size.y, 10, 40);
        label.Text = "!";
        Assert.Equal(30, label.Layout.Letters[0].Size);
        // A word isn't broken if it fits in a smaller size, even where there is room for more lines.
        label.Rect.Size = new(100, 200);
        label.Text = "lanternline";
        Assert.Single(label.Layout.Lines);
    }

    [Fact]
    public void Letters_stand_as_close_as_their_shapes_want()
    {
        static float Width(string text)
        {
            var layout = new TextLayout();
            layout.Set(text, new(100, false, true, 1, float.PositiveInfinity), _ => null);
            return layout.Size.x;
        }
        Assert.InRange(Width("AV"), Width("A") + Width("V") - 20, Width("A") + Width("V") - 1);
        Assert.Equal(Width("fi"), Width("f") + Width("i"), 5f);
    }

    [Fact]
    public void A_text_in_the_world_has_its_size_in_units_and_lies_as_it_is_aligned()
    {
        var text = new SceneObject("sign") { Position = new(5, 0, 0) }.Add<TextRenderer>();
        (text.Text, text.Size, text.Align) = ("灯光", 0.5f, TextAlign.TopRight);
        var (min, max) = (text.Bounds.Min - new Vector3(4, -0.675f, 0), text.Bounds.Max - new Vector3(5, 0, 0));
        Assert.True(min.Length < 0.001f && max.Length < 0.001f, $"{min} {max}");
        text.Width = 0.6f;
        Assert.Equal(2, text.Layout.Lines.Count);
    }
}
