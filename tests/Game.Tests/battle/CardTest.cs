namespace Game.Tests.battle;

/// <summary>A test with a crew of two, whose skills and cards it writes itself.</summary>
public abstract class CardTest : UnitTest
{
    protected const int First = 10000910;
    protected const int Second = 10000911;
    protected const int Blow = 12300901;
    protected const int Tool = 12300902;
    protected const int Leader = 12300903;
    protected const long One = 10000;

    private readonly List<string> skills = [];
    private readonly List<string> cards = [];

    protected override Replay.UnitInfo[] Fighters =>
        [.. new[] { First, Second }.Select(id => Replay.UnitInfo.Plain(id, 1, 0, 0) with { card1Num = -1, card2Num = -1, card3Num = -1 })];

    protected static TeamData Team => Battle.GetTeamData(1)!;

    protected static CardSystem Cards => Team.cardSystem;

    protected static Unit Owner => Team.roleList[0];

    protected static EventManager Events => Partner.Manager<EventManager>();

    /// <summary>A skill, and a card of the same index that plays it.</summary>
    protected void Write(int skill, string card = "", string kind = "基础卡牌", string moreSkill = "")
    {
        skills.Add($"<item id='{skill}' idCN='{skill}'><mod>主动技能</mod><cardID>{CardOf(skill)}</cardID>{moreSkill}</item>");
        cards.Add($"<item id='{CardOf(skill)}' idCN='{skill}'><mod>{kind}</mod><color>Red</color>{card}</item>");
    }

    /// <summary>Begins a fight of the crew. The first member brings the given numbers of cards of two skills and leads with the third; the second member brings none.</summary>
    protected void BeginCards(int blows = 6, int tools = 0, string conditions = "", string more = "")
    {
        if (!skills.Exists(skill => skill.Contains($"'{Blow}'")))
            Write(Blow, $"<actionId>{Skill}</actionId><cost_SN>20000</cost_SN><atkAreaType>Self</atkAreaType>");
        if (!skills.Exists(skill => skill.Contains($"'{Tool}'")))
            Write(Tool);
        Write(Leader, moreSkill: conditions == "" ? "" : $"<leaderCardConditionList>{conditions}</leaderCardConditionList>");
        WriteConfig("SkillFactory", string.Concat(skills) + more);
        WriteConfig("CardFactory", string.Concat(cards));
        BeginFight(moreUnits: Member(First, $"<skillList>{Row(Blow, blows)}{Row(Tool, tools)}{Row(Leader, 0)}</skillList>") + Member(Second, ""));
        foreach (var role in Team.roleList)
            role.controller!.SetOrder(ControllerBase.Order.Null, 0, 0);

        static string Row(int skill, int num) => $"<_item><skillId>{skill}</skillId><num>{num}</num></_item>";
    }

    protected static int CardOf(int skill) => skill - 12300000 + 10600000;

    /// <summary>Makes a card that is in no pile.</summary>
    protected static CardProperty Make(int skill, Unit? owner = null)
    {
        var factory = Partner.Factory<CardFactory>();
        return factory.ProduceCardProperty(factory.ProduceCard(Partner.Factory<SkillFactory>().GetCA<SkillActiveCA>(skill)!, owner ?? Owner)!);
    }

    protected static CardProperty Draw(int skill)
    {
        var card = Make(skill);
        Cards.DealNewCard(card, Enum_Cards.CardPositionType.Hand, false);
        return card;
    }

    protected static List<CardProperty> In(LinkHead<CardProperty> pile)
    {
        var cards = new List<CardProperty>();
        for (var node = pile.first; node is not null; node = node.next)
            cards.Add(node.item!);
        return cards;
    }

    private static string Member(int id, string more) =>
        $"<item id='{id}' idCN='{id}'><mod>玩家角色</mod><controllerId>10300909</controllerId><atk_SN>1000000</atk_SN><hp_SN>5000000</hp_SN>" +
        $"<hitAreaY_SN>10000</hitAreaY_SN><hitAreaHalfWidth_SN>5000</hitAreaHalfWidth_SN><hitAreaHalfHeight_SN>10000</hitAreaHalfHeight_SN>" +
        $"<actionStandID>{Stand}</actionStandID><actionMoveID>{Walk}</actionMoveID><actionDeadID>{Die}</actionDeadID>{more}</item>";
}
