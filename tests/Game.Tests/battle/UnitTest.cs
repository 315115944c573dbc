namespace Game.Tests.battle;

/// <summary>A test with an empty battlefield, and with records of units to place there.</summary>
public abstract class UnitTest : BattleTest
{
    protected const int Fighter = 10000900;
    protected const int Flier = 10000901;
    protected const int Stand = 10100900;
    protected const int Walk = 10100901;
    protected const int Attack = 10100902;
    protected const int Die = 10100903;
    protected const int Skill = 10100904;
    protected const int Stunned = 10100905;
    protected const int Hit = 10400900;
    protected const int Lasting = 10400901;

    private readonly List<string> _buffs = [];

    protected static UnitManager Units => Partner.Manager<UnitManager>();

    /// <summary>Begins a fight without units.</summary>
    protected void BeginFight(string moreUnits = "", string moreActions = "", string moreStates = "", string moreEvents = "", string moreBuffs = "")
    {
        WriteLevel(delays: [0]);
        WriteUnits(moreUnits);
        WriteActions(moreActions, moreStates);
        WriteConfig("FrameEventFactory", $"<item id='10500900' idCN='blow'><mod>攻击事件</mod><buffId>{Hit}</buffId></item>" + moreEvents);
        WriteConfig("BuffFactory",
            $"<item id='{Hit}' idCN='hit'><mod>伤害</mod><type>Real</type><source>Atk</source></item>" +
            $"<item id='{Lasting}' idCN='lasting'><mod>持续效果</mod><durationFrame>100</durationFrame><level>2</level><levelMax>3</levelMax></item>" +
            string.Concat(_buffs) + moreBuffs);
        Begin();
        StepTo(BattleControlManager.State.Fight);
    }

    /// <summary>Writes the record of a buff for the fight: its properties as "name=value", and lists as <see cref="Rows"/>.</summary>
    protected int Buff(string kind, string values = "", params string[] lists)
    {
        var id = Lasting + 1 + _buffs.Count;
        _buffs.Add($"<item id='{id}' idCN='{id}'><mod>{kind}</mod>{Elements(values)}{string.Concat(lists)}</item>");
        return id;
    }

    protected static string Rows(string list, params string[] rows) => $"<{list}>{string.Concat(rows.Select(row => $"<_item>{Elements(row)}</_item>"))}</{list}>";

    protected static Unit Place(int x, Enum_Unit.Side side = Enum_Unit.Side.Team1, int id = Fighter) =>
        Units.CreateUnit(id, side, SafeMath.IntToSafeNumber(x), 0, 0, -1);

    protected static void Step(int frames)
    {
        for (var frame = 0; frame < frames; frame++)
            OEF.Instance.Update();
    }

    /// <summary>A lasting buff that only has an effect type.</summary>
    protected static BuffSustain Give(Unit unit, string effectType)
    {
        var buff = (BuffSustain)Partner.Factory<BuffFactory>().Produce(Lasting, unit, unit.property.snapshot, null, unit, default, false, 0, -1)!;
        buff.effectType = effectType;
        unit.AddBuff(buff);
        return buff;
    }

    private static string Elements(string values) =>
        string.Concat(values.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(pair => pair.Split('=')).Select(pair => $"<{pair[0]}>{pair[1]}</{pair[0]}>"));

    private void WriteUnits(string more)
    {
        const string body = "<atk_SN>1000000</atk_SN><hp_SN>5000000</hp_SN><hitAreaY_SN>10000</hitAreaY_SN><hitAreaHalfWidth_SN>5000</hitAreaHalfWidth_SN><hitAreaHalfHeight_SN>10000</hitAreaHalfHeight_SN>";
        var actions = $"<actionStandID>{Stand}</actionStandID><actionMoveID>{Walk}</actionMoveID><actionDeadID>{Die}</actionDeadID><actionStunID>{Stunned}</actionStunID>";
        WriteConfig("UnitFactory",
            "<item id='10000190' idCN='system'><mod>系统单位</mod><controllerId>10300900</controllerId></item>" +
            $"<item id='{Fighter}' idCN='fighter'><mod>基础单位</mod><controllerId>10300900</controllerId>{body}{actions}</item>" +
            $"<item id='{Flier}' idCN='flier'><mod>基础单位</mod><controllerId>10300900</controllerId><isFly>True</isFly><originFlyYSN>30000</originFlyYSN>{body}{actions}</item>" + more);
        WriteConfig("ControllerFactory", $"<item id='10300900' idCN='mind'><mod>基础AI</mod><actionList><_item><actionID>{Attack}</actionID></_item></actionList></item>" +
            "<item id='10300909' idCN='hand'><mod>卡牌AI</mod></item>");
    }

    private void WriteActions(string moreActions, string moreStates)
    {
        WriteConfig("UnitActionFactory",
            Action(Stand, "Stand") + Action(Walk, "Move") + Action(Attack, "NormalAttack", "<targetType>Enemy</targetType>") + Action(Die, "System")
            + Action(Skill, "NormalSkill") + Action(Stunned, "Hit") + moreActions);
        WriteConfig("UnitStateFactory",
            State(Stand, "Stand", 30) + State(Walk, "Move", 30, "<speed_SN>500</speed_SN>") + State(Attack, "NormalAttack", 20, BlowAt(10))
            + State(Die, "System", 10) + State(Skill, "NormalSkill", 40) + State(Stunned, "Hit", 30) + moreStates);
    }

    /// <summary>An action of one state, which has the same index.</summary>
    protected static string Action(int id, string level, string more = "") =>
        $"<item id='{id}' idCN='{id}'><mod>基础动作</mod><actionLevel>{level}</actionLevel><stateIdList><_item><stateId>{id + 100000}</stateId></_item></stateIdList>{more}</item>";

    protected static string State(int actionId, string level, int frames, string more = "") =>
        $"<item id='{actionId + 100000}' idCN='{actionId}'><mod>基础状态</mod><actionLevel>{level}</actionLevel><totalFrame>{frames}</totalFrame>{more}</item>";

    protected static string BlowAt(int frame) =>
        $"<frameEventList><_item><triggerFrame>{frame}</triggerFrame><frameEventId>10500900</frameEventId><x_SN>10000</x_SN><y_SN>10000</y_SN><wHalf_SN>10000</wHalf_SN><hHalf_SN>10000</hHalf_SN></_item></frameEventList>";
}
