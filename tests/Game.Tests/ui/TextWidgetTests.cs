using Plume;

namespace Game.Tests.ui;

public class TextWidgetTests : StartedGameTest
{
    [Fact]
    public void Codes_in_a_text_become_pictures()
    {
        var label = new SceneObject("TextIcon_Cost").Add<TextIcon>();
        var text = label.Owner.Add<UITextIcon>();
        text.SetText("a{energy}b\\n{nothing}");
        var letters = label.Layout.Letters;
        Assert.True(letters[1].Icon is { IsUsable: true, Size: { x: > 28 and < 32 } });
        Assert.Equal("a b\n%%", string.Concat(letters.ToArray().Select(letter => letter.Letter)));
        AssertNothingFailed();
    }

    [Fact]
    public void A_link_stays_whole_where_the_text_wraps()
    {
        var label = new SceneObject("Txt_Notice").Add<HyperlinkText>();
        label.Rect.Width = 190;
        label.Owner.Add<UITxt>().SetText("Ask <a href=0>Wren</a> or <a href=1>Tam</a>.");
        Assert.Equal("Ask Wren or Tam.", string.Concat(label.Layout.Letters.ToArray().Select(letter => letter.Letter)));
    }

    [Fact]
    public void A_line_that_never_wraps_is_not_broken_before_a_sign()
    {
        var label = new SceneObject("Txt_Words").Add<Label>();
        (label.Size, label.Rect.Width, label.Wraps) = (20, 164, false);
        label.Owner.Add<UITxt>().SetText("First-class bench · Lamp oil ×420");
        Assert.Single(label.Layout.Lines);
    }

    [Fact]
    public void Costs_are_written_in_digits_of_their_own()
    {
        var label = new SceneObject("CardCost_1").Add<Label>();
        var cost = label.Owner.Add<UICardCost>();
        foreach (var (number, text) in new[] { (7, "7"), (42, "42"), (105, "105"), (1234, "234"), (0, "0") })
        {
            cost.SetNum(number);
            Assert.Equal(string.Concat(text.Select(digit => $"<sprite={digit}>")), label.Text);
            Assert.Equal(text.Length, label.Layout.Letters.Length);
            Assert.All(label.Layout.Letters.ToArray(), letter => Assert.True(letter.Icon is { IsUsable: true }));
        }
        label.Text = "";
        cost.SetNum(0);
        Assert.Equal("", label.Text);
        cost.SetNum(0, true);
        Assert.NotEqual("", label.Text);
    }

    [Fact]
    public void A_damaged_line_costs_one_icon()
    {
        var data = Partner.Manager<DataManager>();
        data.ReadTextIcons("code\tname\tx\ty\tsize\n{a}\ta\t0\t0.5\t0.25\n\n{b}\tb\t0\n{c}\tc\t0\tx\t1\n{a}\ta\t1\t1\t1\n{d}\td\t0\t0\t1\n");
        Assert.Equal(["{a}", "{d}"], data.textIconConfig.Keys);
        Assert.Equal((0.5f, 0.25f), (data.textIconConfig["{a}"].y, data.textIconConfig["{a}"].size));
        Assert.Equal(3, Logged.Count(line => line.Contains("Icon_Data")));
    }
}
