using tarn.home;

namespace Game.Tests.home;

/// <summary>A passenger in first class keeps the seat until the end of the ride, and does get off.</summary>
public class FirstClassTests : StartedGameTest
{
    private const int Bench = 81300053;

    [Fact]
    public void A_passenger_keeps_his_seat_until_he_gets_off()
    {
        KX.Basic.Random.Repeat(1);
        Lua($$"""
            PlayerData.Enter('')
            local home = Home.Data()
            home.guests = { ["1"] = 1, ["2"] = 1 }
            home.rooms[2].layout = Home.Layout { { id = {{Bench}}, ufid = "900", skin = 0, x = 12, y = 0, z = 0 } }
            Home.Enter()
            """);
        var people = Partner.Manager<HomeCharacterManager>();
        var (seated, longest, sat) = (new Dictionary<HomeCharacter, int>(), 0, new HashSet<HomeCharacter>());
        for (var second = 0; second < 600; second++)
        {
            GameLoop.RunFor(1);
            if (Partner.Manager<HomeManager>().GetFurnitureByUfid("900") is not { } bench)
                continue;
            foreach (var one in bench.user.Where(static one => one.IsIn(enCharacterStates.work) && one.tagPart!.IsHaveTag("乘客")))
            {
                sat.Add(one);
                longest = Math.Max(longest, seated[one] = seated.GetValueOrDefault(one) + 1);
            }
            Assert.InRange(people.curPassengerSitNum, 0, 2);
        }
        Assert.InRange(longest, 85, 100);
        Assert.Contains(sat, static one => one.isRecycled);
        AssertNothingFailed();
    }

    [Fact]
    public void A_passenger_still_sits_there_when_the_player_returns()
    {
        GameLoop.RunFor(100);
        Lua($$"""
            PlayerData.Enter('')
            local home = Home.Data()
            home.guests, home.sitting = { ["1"] = 1, ["2"] = 0 }, { ["1"] = "900" }
            home.rooms[2].layout = Home.Layout { { id = {{Bench}}, ufid = "900", skin = 0, x = 12, y = 0, z = 0 } }
            Home.Enter()
            """);
        GameLoop.RunFor(30);
        Assert.True(Partner.Manager<HomeCharacterManager>().GetPassenger("1")?.IsIn(enCharacterStates.work));
    }
}
