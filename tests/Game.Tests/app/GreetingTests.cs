namespace Game.Tests.app;

/// <summary>What a new conductor owns, and how Wren greets.</summary>
public class GreetingTests : StartedGameTest
{
    public GreetingTests() => Lua("PlayerData.Enter('')");

    [Fact]
    public void Wren_never_says_the_same_line_twice_in_a_row_not_even_to_a_returning_player()
    {
        Assert.Null(Lua("""
            PlayerData.Enter 'Hazel'
            local last = Greetings.Next()
            for round = 1, 200 do
              if round % 50 == 0 then
                PlayerData.Save()
                PlayerData.Enter 'Hazel'
              end
              local line = Greetings.Next()
              if line == '' or line == last then return line end
              last = line
            end
            """));
        AssertNothingFailed();
    }

    [Fact]
    public void Wren_says_all_that_she_has_to_say_before_she_repeats_herself_also_on_other_days() => Assert.Null(Lua("""
        local heard = {}
        for _ = 1, 12 do
          PlayerData.Enter 'Hazel'
          local line = Greetings.Next()
          if heard[line] then return line end
          heard[line] = true
        end
        """));

    [Fact]
    public void A_fight_is_spoken_about_once()
    {
        Lua("Battles.level, Battles.result = 20100001, { isWin = false } Greetings.Next() lost = PlayerData.ServerData.greeted Greetings.Next()");
        Assert.StartsWith("Wren/Lost/", (string)Lua("return GetCA(lost).idCN")!);
        Assert.DoesNotContain("/Lost/", (string)Lua("return GetCA(PlayerData.ServerData.greeted).idCN")!);
        Lua("Battles.level, Battles.result = 20100101, { isWin = true } Greetings.Next()");
        Assert.StartsWith("Wren/NightWon/", (string)Lua("return GetCA(PlayerData.ServerData.greeted).idCN")!);
    }

    [Fact]
    public void Wren_does_not_ask_for_a_reward_that_has_been_collected()
    {
        Lua("PlayerData.ServerData.errand.num = PlayerData.Errand().num Travel('Main', 'Saltlamp', 'Saltlamp')");
        GameLoop.RunFor(8);
        Lua("PlayerData.ServerData.greeted = FindRecord('TextFactory', 'Wren/Errand/1') CommonTips.Errand()");
        GameLoop.RunFor(0.1);
        Assert.Equal(false, Lua("return Greetings.IsAbout 'Errand'"));
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_few_lines_are_enough(int count)
    {
        Lua($$"""
            local find = FindRecord
            function FindRecord(factory, name)
              local number = name:match '^Wren/Lost/(%d+)'
              return not (number and tonumber(number) > {{count}}) and find(factory, name) or nil
            end
            Battles.level = 20100001
            for _ = 1, 2 do
              Battles.result = { isWin = false }
              line = Greetings.Next()
            end
            """);
        Assert.Equal(count == 1, Lua("return GetCA(PlayerData.ServerData.greeted).idCN == 'Wren/Lost/1'"));
        Assert.NotEqual("", Lua("return line"));
    }

    [Fact]
    public void A_new_bag_is_small_and_all_else_is_to_be_had()
    {
        Assert.Equal(3, Convert.ToInt32(Lua("local kinds = 0 for _ in pairs(PlayerData.ServerData.items) do kinds = kinds + 1 end return kinds")));
        // Gloves lie in the coaches, the cushion comes from the inspector, and the pocket only exists in a fight.
        Assert.Equal("左手手套 猫的坐垫 口袋", Lua("""
            local found = {}
            local function Take(rows, key)
              for _, row in ipairs(rows or {}) do found[row[key]] = true end
            end
            for _, level in ipairs(Records "LevelFactory") do
              for _, list in ipairs { "firstPassAward", "perfectAward", "dropListNew" } do Take(level[list], "itemId") end
            end
            for _, errand in ipairs(Records "QuestFactory") do Take(errand.rewardList, "itemId") end
            for _, pin in ipairs(Records "MapNeedleFactory") do Take(pin.needleAward, "id") end
            for _, ware in ipairs(Records "CommodityFactory") do Take(ware.commodityItemList, "id") end
            for _, gift in ipairs(Records "ListFactory") do found[gift.itemId or 0] = true end
            local missing = {}
            for _, factory in ipairs { "ItemFactory", "SourceMaterialFactory", "EquipmentFactory" } do
              for _, item in ipairs(Records(factory)) do
                if not found[item.id] then missing[#missing + 1] = item.idCN end
              end
            end
            return table.concat(missing, " ")
            """));
    }
}
