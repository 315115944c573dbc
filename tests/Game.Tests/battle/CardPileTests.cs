using Pile = Enum_Cards.CardViewState;
using Position = Enum_Cards.CardPositionType;

namespace Game.Tests.battle;

public sealed class CardPileTests : CardTest
{
    [Fact]
    public void A_card_comes_by_itself_whenever_the_time_is_over_and_the_hand_has_room()
    {
        BeginCards(blows: 20);
        var interval = SafeMath.SafeNumberToInt(Team.property.GetValueSN("AutoDrawInterval"));
        Cards.DiscardAllHandCards(true, false, false, null);
        Cards.SetAutoDrawCardIndex(0);
        Update(interval);
        Assert.Equal((0, 0f), (Cards.GetHandCardNum(), Cards.GetAutoDrawCardPercent()));
        Update(1);
        Assert.Equal((1, 1f), (Cards.GetHandCardNum(), Cards.GetAutoDrawCardPercent()));
        // Lessons stop the automatic draw, and its time starts again.
        Update(interval);
        Cards.isBanDrawCard = true;
        Update(1);
        Cards.isBanDrawCard = false;
        Update(interval);
        Assert.Equal(1, Cards.GetHandCardNum());
        Team.property.SetAttributeBase(2 * One, "HandCardMax", "Number");
        Update(5 * interval);
        Assert.Equal((2, 0), (Cards.GetHandCardNum(), Cards.GetHandCardNumLeft()));
    }

    [Fact]
    public void What_was_played_becomes_the_deck_once_in_a_frame()
    {
        BeginCards(blows: 4);
        Cards.InitCards();
        Team.property.SetAttributeBase(9 * One, "HandCardMax", "Number");
        var shuffles = 0;
        Events.AddListener(Enum_Event.CardShuffle, () => shuffles++);
        Update(1);
        Cards.DrawCard(4, false, true);
        Cards.DiscardAllHandCards(true, false, false, null);
        Assert.Equal((0, 0, 4), (Cards.GetDeckCardNum(), Cards.GetHandCardNum(), Cards.GetGraveCardNum()));
        // The first draw shuffles; after the second one the deck stays empty.
        Assert.Equal(0, Cards.DrawCard(4, null, false, true, false, false));
        Cards.DiscardAllHandCards(true, false, false, null);
        Assert.Equal((2, 1), (Cards.DrawCard(2, null, false, true, false, false), shuffles));
        Update(1);
        // A draw that is limited to the present deck stops before a shuffle.
        Assert.Equal((2, 2), (Cards.DrawCard(2, null, false, true, true, false), shuffles));
    }

    [Fact]
    public void Each_place_of_a_shuffled_deck_takes_one_number()
    {
        BeginCards(blows: 5, tools: 5);
        Cards.InitCards();
        var before = In(Cards.deck);
        SafeMath.SetRandomSeed(3);
        Cards.ShuffleCards(false);
        var next = SafeMath.RandomSN();
        SafeMath.SetRandomSeed(3);
        for (var index = 0; index < 10; index++)
        {
            var other = index + SafeMath.SafeNumberToInt(SafeMath.RandomSN() * (10 - index));
            (before[index], before[other]) = (before[other], before[index]);
        }
        Assert.Equal(next, SafeMath.RandomSN());
        Assert.Equal(before, In(Cards.deck));
    }

    [Fact]
    public void After_a_draw_that_failed_new_cards_still_have_their_effects()
    {
        Write(Tool, $"<inhandOverBuffId>{Hit}</inhandOverBuffId>", "无动作卡");
        BeginCards();
        var isFailing = true;
        Events.AddListener<CardProperty>(Enum_Event.GetCardInHand_AnyWay, _ =>
        {
            if (isFailing)
                throw new InvalidOperationException();
        });
        Assert.Throws<InvalidOperationException>(static () => Cards.DrawCard(1, false, true));
        isFailing = false;
        Step(1);
        var hp = Owner.property.GetValueSN("CurrentHp");
        Cards.AddCardToLibrary(Make(Tool), false);
        Cards.DrawCard(1, false, true);
        Assert.True(Owner.property.GetValueSN("CurrentHp") < hp);
    }

    [Fact]
    public void A_card_that_draws_others_doesnt_take_the_effects_of_those_drawn_with_it()
    {
        Write(Tool, $"<inhandOverBuffId>{Hit}</inhandOverBuffId>", "无动作卡");
        BeginCards();
        for (var card = 0; card < 3; card++)
            Cards.AddCardToLibrary(Make(Tool), false);
        var hits = 0;
        Events.AddListener<Unit>(Enum_Event.GuildanceCondition_HP, _ =>
        {
            if (++hits == 1)
                Cards.DrawCard(1, false, true);
        });
        Cards.DrawCard(2, false, true);
        Assert.Equal(3, hits);
    }

    [Fact]
    public void A_full_hand_lets_cards_pass_by()
    {
        BeginCards(blows: 6);
        Cards.InitCards();
        Team.property.SetAttributeBase(2 * One, "HandCardMax", "Number");
        var reached = new List<CardProperty>();
        Cards.DrawCard(3, reached.Add, false, true, false, false);
        Assert.Equal((2, 2, 4), (reached.Count, Cards.GetHandCardNum(), Cards.GetDeckCardNum()));
        Cards.DealCard(false);
        Assert.Equal((2, 1, 3), (Cards.GetHandCardNum(), Cards.GetGraveCardNum(), Cards.GetDeckCardNum()));
        // A card that the player chooses also goes to the discard pile.
        var second = In(Cards.deck)[1];
        Cards.ChoseDeckCard(1);
        Assert.Same(second, Cards.graveyard.first!.item);
        Cards.ChoseDeckCard(7);
        Assert.Equal(2, Cards.GetDeckCardNum());
    }

    [Theory]
    [InlineData("", Position.Deck, Pile.InDeck)]
    [InlineData("", Position.Grave, Pile.InGrave)]
    [InlineData("", Position.DeckTop, Pile.InDeck)]
    [InlineData("Derive", Position.Hand, Pile.InHand)]
    [InlineData("Derive", Position.Deck, Pile.Destroy)]
    [InlineData("Derive", Position.Grave, Pile.Destroy)]
    [InlineData("", Position.LeaderCard, Pile.OutHand)]
    public void New_cards_go_where_they_can_be(string type, Position place, Pile state)
    {
        Write(Tool, $"<cardType>{type}</cardType>");
        BeginCards(blows: 3);
        var card = Make(Tool);
        Cards.DealNewCard(card, place, false);
        Assert.Equal(state, card.state);
    }

    [Fact]
    public void There_are_never_more_than_two_hundred_cards_nor_a_new_one_below_the_last()
    {
        BeginCards(blows: 3);
        Cards.InitCards();
        var bottom = Cards.deck.last!.item;
        for (var left = 200; left > 0; left--)
            Cards.DealNewCard(Make(Tool), Position.Deck, false);
        Assert.Equal(200, Cards.GetDeckCardNum());
        Assert.Same(bottom, Cards.deck.last!.item);
    }

    [Fact]
    public void Cards_that_come_together_are_told_once_when_all_are_there()
    {
        BeginCards(blows: 6);
        Cards.InitCards();
        var (came, told) = (new List<int>(), new List<int>());
        Events.AddListener<CardProperty>(Enum_Event.GetCardInHand_AnyWay, card => came.Add(card.cardUniqueId));
        Events.AddListener<CardProperty>(Enum_Event.ExiledCard, card => told.Add(card.cardUniqueId));
        Cards.InHandStart();
        Cards.DealCard(false);
        // A further card arrives in the same operation.
        Cards.DrawCard(1, false, true);
        foreach (var card in In(Cards.hand))
            Mark(card);
        Assert.Empty(told);
        Cards.InHandOver();
        Assert.Equal((came.Count, 0), (told.Count, Cards.GetHandCardNum()));

        static void Mark(CardProperty card)
        {
            var buff = new BuffDestroyCardInHand(new BuffDestroyCardInHandCA { factory = Partner.Factory<BuffFactory>() }) { effectType = "DestroyCardInHand", levelMax = 1 };
            card.AddBuff(buff);
        }
    }

    [Fact]
    public void A_lesson_takes_back_only_the_cards_that_it_gave()
    {
        Write(Tool);
        BeginCards(blows: 0);
        Cards.GuildanceDrawCard([new() { skill = new() { id = Tool } }, new() { skill = new() { id = Tool } }], Owner);
        var (gone, kept) = (In(Cards.hand)[0], In(Cards.hand)[1]);
        gone.card!.Banished(true);
        Step(2);
        // The pool gives the used up card's object to another one.
        var others = Enumerable.Range(0, 5).Select(_ => Draw(Tool)).ToList();
        Assert.Contains(gone, others);
        Cards.GuildanceBanishedCard();
        Assert.Equal(others, In(Cards.hand));
        Assert.DoesNotContain(kept, others);
    }

    [Fact]
    public void Equal_cards_are_one_row_of_the_report()
    {
        BeginCards(blows: 2, tools: 1);
        Cards.InitCards();
        Cards.ChangeDeckCardRank([new OrderChangeDeckCardFVO { card = new() { id = CardOf(Tool) } }]);
        Assert.Equal(
            $$"""[{"cardId":{{CardOf(Tool)}},"skillId":{{Tool}},"roleId":{{First}},"skillLv":1,"isLeaderCard":false,"num":1},""" +
            $$"""{"cardId":{{CardOf(Blow)}},"skillId":{{Blow}},"roleId":{{First}},"skillLv":1,"isLeaderCard":false,"num":2}]""",
            Cards.GetDeck());
        Assert.Equal("[]", Cards.GetGraveYard());
        Cards.TopDeckCard(CardOf(Blow), 5);
        Assert.Equal((CardOf(Blow), 5), (Cards.GetNextCard()!.card!.ca.id, Cards.GetNextCard()!.appearEffectID));
    }

    [Fact]
    public void Used_cards_come_back_by_their_tags()
    {
        BeginCards();
        var (card, other) = (Make(Blow).card!, Make(Tool).card!);
        List<CardTagFVO> Tags(int id) => [new() { tagId = new() { id = id } }];
        card.CloneCardTag(Tags(5));
        other.CloneCardTag(Tags(6));
        Cards.StorageCard(Enum_Cards.CardType.UseOnce, card, Blow, 2);
        Cards.StorageCard(Enum_Cards.CardType.UseOnce, other, Tool, 3);
        Assert.Equal((Blow, 2), Found(5));
        Assert.Equal((Tool, 3), Found(6));
        Assert.Equal((-1, -1), Found(7));
        for (var left = 101; left > 0; left--)
            Cards.StorageCard(Enum_Cards.CardType.UseOnce, other, Tool, 3);
        Assert.Equal((-1, -1), Found(5));

        (int, int) Found(int tag)
        {
            var found = Cards.GetStorageCard(Enum_Cards.CardType.UseOnce, Tags(tag), "Or");
            return (found.skillId, found.skillLv);
        }
    }

    // The card system's own frames, without those of the battle around it.
    private static void Update(int frames)
    {
        for (; frames > 0; frames--)
            Cards.Update();
    }
}
