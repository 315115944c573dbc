using Newtonsoft.Json;

/// <summary>The result of a battle. Lua's result screens read these names from its JSON text.</summary>
public class BattleResult
{
    public bool isWin;

    /// <summary>In whole seconds.</summary>
    public int duration;

    public int survivor;
    public List<int> deadRoleList = [];
    public int mvpId;
    public int mvpIdTeam2;
    public int damageTotal;
    public int getHitTotal;
    public int healTotal;
    public string? cores;
    public string? enemy_ids;
    public int enemy_level_min;
    public int enemy_level;
    public int weather_id;
    public int second_weather_id;
    public int bgId;
    public bool isExitBattle;
    public int shuffle_times;
    public int card_abandon_times;
    public int card_take;
    public int card_use;
    public int energy_get;
    public int energy_cost;
    public int skill_dmg;
    public int shield;
    public int effective_shield;
    public int effective_heal;
    public int skill_card_get;
    public int skill_power_get;
    public List<RecordCardInfo> cardOrder = [];
    public Dictionary<int, BattleSkillInfo> battleSkillInfoDic = [];
    public OrderedDictionary<int, RoleInfo> roleInfoList = [];
    public OrderedDictionary<int, RoleInfo> roleInfoListTeam2 = [];

    public List<RoleInfo> GetRoleInfos => [.. roleInfoList.Values];

    public void Init()
    {
        roleInfoList.Clear();
        roleInfoListTeam2.Clear();
        deadRoleList.Clear();
        cardOrder = [];
        battleSkillInfoDic = [];
        isWin = isExitBattle = false;
        survivor = mvpId = mvpIdTeam2 = 0;
        ClearCounters();
    }

    public void Clear()
    {
        foreach (var role in roleInfoList.Values)
            role.Clear();
        foreach (var role in roleInfoListTeam2.Values)
            role.Clear();
        foreach (var skill in battleSkillInfoDic.Values)
            skill.Clear();
        cardOrder.Clear();
        cores = enemy_ids = "";
        ClearCounters();
    }

    public void Destroy() => Init();

    public string GetJson() => JsonConvert.SerializeObject(this, Formatting.Indented);

    private void ClearCounters()
    {
        duration = damageTotal = getHitTotal = healTotal = 0;
        shuffle_times = card_abandon_times = card_take = card_use = energy_get = energy_cost = 0;
        skill_dmg = shield = effective_shield = effective_heal = skill_card_get = skill_power_get = 0;
    }
}
