namespace Game.Tests.hud;

public sealed class CardTextTests : StartedGameTest
{
    [Theory]
    [InlineData("en")]
    [InlineData("zh")]
    public void Every_card_has_room_for_its_words_and_breaks_none(string language)
    {
        Lua($"Manager('LanguageManager'):ChangeLanguage('{language}')");
        var skills = Partner.Factory<SkillFactory>();
        // Those with which somebody leads have less room.
        var leading = All(Partner.Factory<UnitFactory>()).OfType<PlayerCA>().Select(static unit => unit.skillList.ElementAtOrDefault(2)?.skillId.id).ToHashSet();
        var texts = (
            from skill in All(skills).OfType<SkillActiveCA>()
            where skill.cardID.id > 0
            from level in skill.skillParamList.DefaultIfEmpty(new())
            select (skill.id, Words: skills.GetSkillDes(skill.id, SkillParamFVO.Tags.ToDictionary(static tag => tag, tag => level[tag]))))
            .ToLookup(text => leading.Contains(text.id), static text => text.Words);
        Check(texts[false], "UI/Common/Card", "Txt_Words");
        Check(texts[false], "UI/Common/Card/Card", "Group_Front/Txt_Words");
        Check(texts[true], "UI/Common/LeaderCard", "Txt_Words");
        Check(texts[true], "UI/Battle/Leader", "MoveArea/Txt_Words");
    }

    [Theory]
    [InlineData(20100001)]
    [InlineData(20100104)]
    public void The_deck_and_the_crews_page_say_what_the_cards_do_in_a_fight(int level)
    {
        Lua($"PlayerData.Enter('') {Experienced}for _, role in pairs(PlayerData.ServerData.roles) do role.step, role.talents = 3, 3 end function Told.Story(_, go) go() end Battles.Start({level})");
        for (var seconds = 0; seconds < 30 && Partner.ManagerOrNone<BattleControlManager>()?.currentState != BattleControlManager.State.Fight; seconds++)
            GameLoop.RunFor(1);
        var (team, cards) = (Partner.Manager<BattleControlManager>().currentPlayerTeamData!, Partner.Factory<CardFactory>());
        // The crew's own cards go with a fallen fighter, but others may stay.
        var fallen = team.roleList[1];
        fallen.Dead();
        GameLoop.RunFor(1);
        var found = cards.ProduceCard(Partner.Factory<SkillFactory>().GetCA<SkillActiveCA>("迷路的信")!, fallen)!;
        team.cardSystem.DealNewCard(cards.ProduceCardProperty(found), Enum_Cards.CardPositionType.DeckTop, false);
        Panels.Open("UI/CardYardOnBattle/CardYard");
        GameLoop.RunFor(0.3);

        var deck = CardPick.Of(team.cardSystem.deck).ToArray();
        var shown = Panels.GetPanel("UI/CardYardOnBattle/CardYard")!.Owner.GetAllBelow<Label>().Where(static label => label.Owner.Name == "Txt_Words").Select(static label => label.Text);
        Assert.NotEmpty(shown);
        Assert.Empty(shown.Except(deck.Select(static card => card.GetCardDes())));
        foreach (var card in deck.Select(static card => card.card!).Where(static card => Lua($"return Crew.Role({card.owner!.ca.id})") is not null))
            Assert.Equal(card.cardProperty!.GetCardDes(), Lua($"return (SkillWords({card.skillCA!.id}, {card.owner!.ca.id}))"));
        AssertNothingFailed();
    }

    private static IEnumerable<CABase> All(FactoryBase factory) => factory.GetFactoryData().dataDic.Keys.Select(id => factory.GetCA(id, false)!);

    private static void Check(IEnumerable<string> texts, string card, string node)
    {
        var label = Partner.Manager<ResManager>().GetRes<Template>(card)!.Instantiate().Find(node)!.Get<Label>()!;
        Assert.NotEmpty(texts);
        Assert.All(texts, text =>
        {
            label.Text = text;
            var layout = label.Layout;
            Assert.InRange(layout.Size.y, 1, label.Rect.Height);
            foreach (var line in layout.Lines.SkipLast(1))
                Assert.Contains((char)layout.Letters[line.First + line.Count - 1].Letter.Value, " ，。：的");
        });
    }

    [Theory]
    [InlineData("en")]
    [InlineData("zh")]
    public void Leaders_cards_that_charge_alike_say_so(string language)
    {
        Lua($"Manager('LanguageManager'):ChangeLanguage('{language}')");
        Assert.Equal("", Lua("""
            local words, wrong = {}, {}
            for _, skill in ipairs(Records 'SkillFactory') do
              for _, row in ipairs(skill.leaderCardConditionList or {}) do
                local first = words[row.leaderCardConditionFO] or skill.leaderCardConditionDesc
                words[row.leaderCardConditionFO] = first
                if skill.leaderCardConditionDesc ~= first then wrong[#wrong + 1] = skill.name end
              end
            end
            return table.concat(wrong, ' ')
            """));
    }
}
