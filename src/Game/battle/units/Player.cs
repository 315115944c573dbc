/// <summary>A unit with a character's growth, equipment and cards: one of the crew, or a foe like them.</summary>
public partial class Player : Unit
{
    public new PlayerCA ca = null!;

    /// <summary>How many of the character's cards come into the deck; -1 for as many as the record says.</summary>
    public int card1Num;

    public int card2Num;
    public int card3Num;

    /// <summary>Skills of cards that breakthroughs and talents have replaced.</summary>
    public Dictionary<int, int> cardSkillChangeDic = null!;

    /// <summary>What breakthroughs and talents add to the parameters of skills.</summary>
    public List<TalentParamChangeFVO> skillParamsChangeList = null!;

    public Player(PlayerCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (PlayerCA)base.ca;
        cardSkillChangeDic = [];
        skillParamsChangeList = [];
        _tempPassiveSkill = [];
    }

    public override void InitParams()
    {
        base.InitParams();
        card1Num = card2Num = card3Num = 0;
        cardSkillChangeDic.Clear();
        skillParamsChangeList.Clear();
    }

    public override void Dead()
    {
        if (!isAlive)
            return;
        base.Dead();
        foreach (var row in ca.classifyTagList)
            Partner.Manager<EventManager>().Broadcast(Enum_Event.JobKilled, row.tagId.id);
        if (Side == Enum_Unit.Side.Team1)
            teamData?.battleData?.AddRoleData(ca.id, DataType.Dieacts, SafeMath.IntToSafeNumber(Partner.Manager<LevelManager>().currentEnemyWave));
    }

    /// <summary>Adds to the parameters of the skills, once the cards have brought theirs.</summary>
    public void HandleTalentParamChange()
    {
        foreach (var change in skillParamsChangeList)
            property.AddSkillParamSN(cardSkillChangeDic.GetValueOrDefault(change.skillId.id, change.skillId.id), change.tag, change.value_SN);
    }
}
