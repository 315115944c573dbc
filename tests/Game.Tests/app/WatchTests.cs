using Fights;
using Plume;

namespace Game.Tests.app;

/// <summary>A fight that the player watches again.</summary>
public class WatchTests : StartedGameTest
{
    private const string Sheet = "UI/BattleResult/BattleResult";

    [Fact]
    public void A_fight_seen_again_goes_as_it_went_and_pays_nothing()
    {
        const string owned = "return Json.encode(PlayerData.ServerData)";
        var fought = Follow(static () => BeginFight(), 700);
        var before = Lua(owned);
        for (var round = 0; round < 2; round++)
        {
            // The discard button is pressed at another time, and changes nothing.
            var seen = Follow(Watch, 900);
            Assert.Equal(fought, seen);
            Assert.Equal(before, Lua(owned));
            Assert.Contains(Partner.Manager<SoundManager>().Music!.ca.idCN, new[] { "journey", "hush" });
        }
        AssertNothingFailed();
    }

    [Fact]
    public void A_foes_trick_is_told_where_it_is_first_seen_and_changes_nothing()
    {
        var fought = Follow(static () => Lua("PlayerData.Enter('Hazel') PlayerData.ServerData.won = { ['20100001'] = 'won' } Battles.Start(20100001)"), 700);
        Assert.InRange(CountTold(), 1, 6);
        Lua("PlayerData.ServerData.seen = {}");
        Assert.Equal(fought, Follow(Watch, 700));
        Assert.Equal(0, CountTold());
        AssertNothingFailed();
    }

    private static int CountTold() => Convert.ToInt32(Lua("""
        local told = 0
        for _, page in ipairs(Records('LogFactory')) do
          if page.onceLessonId > 0 and not PlayerData.IsNew(page.onceLessonId) then told = told + 1 end
        end
        return told
        """));

    private static void Watch() => Panels.GetPanel(Sheet)!.Owner.Find("Group_Paper/Btn_Watch")!.Get<UIBtn>()!.BtnClick();

    /// <summary>Goes through a fight up to its sheet, and presses the discard button in one of its frames. Gives a number for the state in each frame.</summary>
    private static List<ulong> Follow(Action begin, int discardFrame)
    {
        var last = Partner.ManagerOrNone<BattleControlManager>();
        begin();
        BattleControlManager? battle = null;
        RunUntil(() => (battle = Partner.ManagerOrNone<BattleControlManager>()) is not null && battle != last);
        var log = new FrameLog(battle!);
        battle!.Moving += () =>
        {
            if (log.Frames.Count == discardFrame)
                Partner.Manager<BattleUIManager>().battleUI!.BtnDiscardClick();
        };
        GameSetting.Instance.processSpeed = 10;
        RunUntil(() =>
        {
            ReadLesson();
            return Panels.IsPanelOpened(Sheet);
        });
        log.End();
        Assert.True(log.Frames.Count > discardFrame);
        return log.Frames;
    }

    private static void ReadLesson()
    {
        if (OEF.Instance.isSysPause && Panels.GetPanel("UI/Battle/Tutorial/Battle_tutorial") is { Owner: { Active: true } lesson })
            lesson.Find("Group_Paper/Btn_Next")!.Get<UIBtn>()!.BtnClick();
    }

    private static void RunUntil(Func<bool> isDone)
    {
        for (var steps = 0; !isDone(); steps++)
        {
            Assert.True(steps < 60 * 60, "Nothing came of it.");
            GameLoop.RunFor(Clock.Step);
        }
    }
}
