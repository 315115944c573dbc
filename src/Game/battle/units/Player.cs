/// <summary>A unit with a character's growth, equipment and cards: one of the crew, or a foe like them.</summary>
public class Player : Unit
{
    public new PlayerCA ca = null!;
    public int card1Num;
    public int card2Num;
    public int card3Num;
    public Dictionary<int, int> cardSkillChangeDic = [];
    public List<TalentParamChangeFVO> skillParamsChangeList = [];

    public Player(PlayerCA ca) : base(ca) { }

    public void InitPlayer(Replay.UnitInfo unitInfo) { }

    public void HandleTalentParamChange() { }

    public void AddTagGrowth(int lv) { }

    public void AddEquipmentSkill(SkillPassiveCA? skillCA, long valueSN) { }
}
