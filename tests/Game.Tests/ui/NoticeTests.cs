using System.Text;
using System.Text.RegularExpressions;

namespace Game.Tests.ui;

public class NoticeTests : StartedGameTest
{
    private static NoticeManager Board => Partner.Manager<NoticeManager>();

    [Fact]
    public void Without_an_address_the_board_shows_what_came_with_the_game()
    {
        var count = -1;
        Board.GetNoticeHtml(found => count = found);
        GameLoop.RunFor(0.1);
        Assert.Equal(4, count);
        var notice = Lua("return Json.decode(CS.CBus.Instance:GetManager('NoticeManager'):GetNoticeData(0)).left_titile");
        Assert.Equal("Bring a second scarf", notice);
        Assert.Equal("", Board.GetNoticeData(4));
        Panels.Open("UI/Notices/Notices");
        GameLoop.RunFor(0.1);
        var texts = Panels.GetPanel("UI/Notices/Notices")!.Owner.GetAllBelow<Label>().Select(label => label.Text).ToArray();
        Assert.Equal(2, texts.Count(text => text.Equals(notice)));
        Assert.Contains(texts, text => text.StartsWith("The signalman reports"));
        AssertNothingFailed();
    }

    [Fact]
    public void A_game_without_notices_has_an_empty_board()
    {
        Partner.Factory<NoticeFactory>().GetFactoryData().dataDic.Clear();
        var count = -1;
        Board.GetNoticeHtml(found => count = found);
        GameLoop.RunFor(0.1);
        Assert.Equal(0, count);
        AssertNothingFailed();
    }

    [Fact]
    public void Links_lead_only_to_places_that_the_game_knows()
    {
        // On the title screen no player is signed in, so the link is left out.
        Assert.Equal("To the shop.", Lua("return (Notices.WithLinks('To <a href=shop>the shop</a>.', print))"));
        Lua("""
            PlayerData.Enter('')
            words, actions = Notices.WithLinks('To <a href=Deepcut>Deepcut</a>, <a href=http://elsewhere/>elsewhere</a> or <a href=shop>the shop</a>.', function() hasLeft = true end)
            actions[2]()
            """);
        var words = (string)Lua("return words")!;
        Assert.Equal(["0", "1"], Regex.Matches(words, "<a href=(.+?)>").Select(link => link.Groups[1].Value));
        Assert.Contains(", elsewhere or ", words);
        Assert.Equal((true, true), (Lua("return hasLeft"), Panels.IsPanelOpened("UI/Shop/Shop")));
        AssertNothingFailed();
    }

    [Fact]
    public void Two_reads_at_once_do_not_mix_and_damaged_fields_stay_empty()
    {
        const string page = """
            <font color="#fff" size="30">Storm</font>{,,,}icons/
            wave{,,,}<FONT color="a" size="1">3.6</FONT>{,,,}{,,,}no font{,,,}<font color="#2b2440" size="large">Bring a
             scarf.</font>{,,,}more{###}<font size="30" color="#fff">Order</font>
            """;
        using var server = new WebServer { Files = { ["notice.html"] = Encoding.UTF8.GetBytes(page.ReplaceLineEndings("\r\n")) } };
        GameSetting.Instance.noticePage = server.Address + "notice.html";
        Logged.Clear();
        var counts = new List<int>();
        Board.GetNoticeHtml(counts.Add);
        Board.GetNoticeHtml(counts.Add);
        for (var tries = 0; tries < 1000 && counts.Count < 2; tries++)
        {
            Thread.Sleep(10);
            GameLoop.RunFor(0.05);
        }
        Assert.Equal([2, 2], counts);
        Assert.Equal(
            """{"title":"Storm","color":"#fff","size":30,"img":"icons/wave","time":"3.6","img_titile":"","left_titile":"","content":"Bring a scarf.","color_des":"2b2440","size_des":0}""",
            Board.GetNoticeData(0));
        Assert.Equal("", Board.NoticeList[1].title);
        Assert.Equal(4, Logged.Count(line => line == "Error: No matching element found."));
    }
}
