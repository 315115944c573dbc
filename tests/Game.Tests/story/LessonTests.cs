using Game.Tests.battle;

namespace Game.Tests.story;

/// <summary>Lessons of a battle, in a fight without a view.</summary>
public sealed class LessonTests : CardTest
{
    private readonly List<string> _lessons = [];
    private readonly List<string> _conditions = [];
    private readonly List<string> _orders = [];

    private static GuildanceManager Lessons => Partner.Manager<GuildanceManager>();

    private static int Id(int head, int index) => head * 100000 + 900 + index;

    /// <summary>A lesson with conditions and orders by their numbers.</summary>
    private int Lesson(int[] waitsFor, params int[] does)
    {
        var id = Id(203, _lessons.Count + 1);
        static string Rows(string key, int head, int[] numbers) => string.Concat(numbers.Select(number => $"<_item><{key}>{Id(head, number)}</{key}></_item>"));
        _lessons.Add($"<item id='{id}' idCN='{id}'><mod>引导</mod><conditionList>{Rows("conditionID", 204, waitsFor)}</conditionList><orderList>{Rows("orderID", 205, does)}</orderList></item>");
        return id;
    }

    private int Condition(string mod, string values = "") => Add(_conditions, 204, mod, values);

    private int Order(string mod, string values = "") => Add(_orders, 205, mod, values);

    private static int Add(List<string> records, int head, string mod, string values)
    {
        var number = records.Count + 1;
        records.Add($"<item id='{Id(head, number)}' idCN='{number}'><mod>{mod}</mod>{values}</item>");
        return number;
    }

    private void BeginFight()
    {
        WriteConfig("GuildanceFactory", string.Concat(_lessons));
        WriteConfig("GuildanceConditionFactory", string.Concat(_conditions));
        WriteConfig("GuildanceOrderFactory", string.Concat(_orders));
        BeginCards();
        Use(new GuildanceConditionFactory());
        Use(new GuildanceOrderFactory());
        Use(new GuildanceFactory());
        var manager = new GuildanceManager();
        CBus.Instance.RegManager(nameof(GuildanceManager), manager, Enum_System.OperationType.Clear);
        manager.Init();
        manager.InitParams();
    }

    private static void Use(FactoryBase factory)
    {
        CBus.Instance.RegFactory(factory.GetType().Name, factory, Enum_System.OperationType.Clear);
        factory.InitRegProperty();
        factory.Init();
        factory.InitParams();
    }

    private static void Start(Action? onComplete, params int[] ids) =>
        Lessons.CreateStageStartGuildance([.. ids.Select(id => new LevelGuildanceFVO { guildanceID = new() { id = id } })], onComplete);

    [Fact]
    public void Orders_run_one_each_step_even_while_the_battle_stands_still()
    {
        var lesson = Lesson([], Order("暂停游戏"), Order("加费用", "<cost_SN>10000</cost_SN>"), Order("取消暂停"));
        BeginFight();
        var ends = 0;
        var energy = Battle.GetCurAllCostSN(1);
        Start(() => ends++, lesson);
        Assert.True(OEF.Instance.isSysPause);
        Step(1);
        Assert.Equal((energy + One, true, 0), (Battle.GetCurAllCostSN(1), OEF.Instance.isSysPause, ends));
        Step(2);
        Assert.Equal((false, 1), (OEF.Instance.isSysPause, ends));
        Assert.Equal([lesson], Lessons.excutedGuildanceID);
    }

    [Fact]
    public void A_level_waits_for_all_its_lessons_and_never_for_none()
    {
        var soon = Lesson([Condition("运行时间", "<frame>3</frame>")], Order("重置技能CD"));
        var later = Lesson([Condition("执行过某引导", $"<guildanceID>{soon}</guildanceID>")], Order("重置技能CD"));
        var never = Lesson([Condition("基础条件")]);
        var alone = Lesson([], Order("移除自身外all引导"));
        var during = Lesson([], Order("重置技能CD"));
        BeginFight();
        var ends = 0;
        Start(() => ends++, soon, later);
        Step(2);
        Assert.Equal((0, 0), (Lessons.excutedGuildanceID.Count, ends));
        Step(4);
        Assert.Equal([soon, later], Lessons.excutedGuildanceID);
        Assert.Equal(1, ends);
        Lessons.CreateGuildance(during);
        Step(2);
        Assert.Equal((during, 1), (Lessons.excutedGuildanceID[^1], ends));
        Start(() => ends++, never, alone);
        Step(3);
        Assert.Equal(2, ends);
        Start(() => ends++);
        Start(() => ends++, 0);
        Assert.Equal(4, ends);
    }

    [Fact]
    public void Playing_the_right_card_begins_a_lesson()
    {
        var cards = $"<cardList><_item><cardID>{CardOf(Blow)}</cardID></_item></cardList>";
        var right = Lesson([Condition("使用卡牌", cards)], Order("重置技能CD"));
        var other = Lesson([Condition("使用卡牌", cards + "<isNot>True</isNot>")], Order("重置技能CD"));
        BeginFight();
        Start(null, right, other);
        Events.Broadcast(Enum_Event.GuildanceCondition_UseCard, Cards.GetCardPropertyByHandIndex(0)!);
        Step(2);
        Assert.Equal([right], Lessons.excutedGuildanceID);
        // Next time, the card has to be played again.
        Start(null, right);
        Step(2);
        Assert.Equal([right], Lessons.excutedGuildanceID);
    }

    [Fact]
    public void What_a_lesson_has_locked_or_cant_show_holds_nobody_up()
    {
        var place = Lesson([Condition("指定区域使用卡牌", "<half_width>1</half_width>")], Order("重置技能CD"));
        var pictures = Lesson([], Order("图片教程"));
        BeginFight();
        Start(null, place);
        Events.Broadcast(Enum_Event.GuildanceCondition_CardArea, new Vector3(99, 0, 0));
        Assert.False(Battle.useSuccess);
        Start(null, pictures);
        Assert.True(Battle.useSuccess);
        Step(1);
        Assert.Equal([pictures], Lessons.excutedGuildanceID);
    }

    [Fact]
    public void A_lesson_that_the_battle_cuts_off_neither_holds_it_nor_goes_on_after_its_end()
    {
        var lesson = Lesson([], Order("暂停游戏"), Order("取消暂停"));
        var later = Lesson([Condition("运行时间", "<frame>3</frame><cantPause>True</cantPause>")], Order("暂停游戏"));
        BeginFight();
        Start(null, lesson);
        Start(null, later);
        Assert.False(OEF.Instance.isSysPause);
        Partner.Manager<LevelManager>().GameOver(false, false);
        Step(5);
        Assert.False(OEF.Instance.isSysPause);
    }

    [Fact]
    public void Lessons_give_cards_and_take_them_away()
    {
        var give = Lesson([], Order("生成指定卡牌", $"<unit>{First}</unit><list><_item><skill>{Tool}</skill></_item></list>"));
        var change = Lesson([], Order("指定位置替换卡牌", $"<cardIndex>1</cardIndex><unitID>{First}</unitID><skillID>{Tool}</skillID><skillLv>3</skillLv>"));
        var take = Lesson([], Order("移除引导卡牌"));
        BeginFight();
        var count = Cards.GetHandCardNum();
        Start(null, give);
        Assert.Equal(count + 1, Cards.GetHandCardNum());
        Start(null, take);
        Assert.Equal(count, Cards.GetHandCardNum());
        Start(null, change);
        var changed = Cards.GetCardPropertyByHandIndex(0)!;
        Assert.Equal((CardOf(Tool), 3), (changed.card!.ca.id, changed.GetCardLv()));
    }
}
