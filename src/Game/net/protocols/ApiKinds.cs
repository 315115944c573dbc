namespace ServerConnect.Protocol;

/// <summary>Requests all data of the player.</summary>
public class ApiMainIndex(ProtocolCA ca) : Api(ca)
{
    public override string GetMethod() => "main.index";
}

/// <summary>Ends the player's stay.</summary>
public class ApiMainCancel(ProtocolCA ca) : Api(ca)
{
    public override string GetMethod() => "main.cancel";
}

public class ApiCharacterBreakThrough(ProtocolCA ca) : Api(ca)
{
    public string roleId { set => paramDic["roleId"] = value; }

    public override string GetMethod() => "hero.breakthrough";
}

public class ApiCharacterAwake(ProtocolCA ca) : Api(ca)
{
    public string roleId { set => paramDic["roleId"] = value; }

    public override string GetMethod() => "hero.awakening";
}

public class ApiCharacterChangeEquipment(ProtocolCA ca) : Api(ca)
{
    public int roleId { set => paramDic["roleId"] = value; }

    public List<string> equipUids { set => paramDic["equipUids"] = JoinToString(value, "&"); }

    public override string GetMethod() => "hero.set_equips";

    public override void CallBack(string text) { }
}

public class ApiItemUse(ProtocolCA ca) : Api(ca)
{
    public class Response;

    public int itemId { set => paramDic["itemId"] = value; }

    public int count { set => paramDic["count"] = value; }

    public int choice { set => paramDic["choice"] = value; }

    public override string GetMethod() => "item.use_items";

    public override void CallBack(string text) { }
}

public class ApiBattleSquad(ProtocolCA ca) : Api(ca)
{
    public int squadId { set => paramDic["squadId"] = value; }

    public string squadName { set => paramDic["squadName"] = value; }

    public List<int> roleId { set => paramDic["roleId"] = JoinToString(value, "&"); }

    public override string GetMethod() => "deck.set_deck";
}

/// <summary>Starts a battle; the answer contains its id.</summary>
public class ApiBattleStart(ProtocolCA ca) : Api(ca)
{
    private int _levelId;

    public class Response
    {
        public string levelUid = "";
    }

    public int levelId { set => paramDic["levelId"] = _levelId = value; }

    public List<int> roleIdList { set => paramDic["roleIdList"] = JoinToString(value, "&"); }

    public override string GetMethod() => "battle.start_battle";

    public override void CallBack(string text)
    {
        Partner.Manager<DataManager>().levelUid = JsonMapper.ToObject<Response>(text)!.levelUid;
        // Loads the level's record while the player is still waiting.
        Partner.Factory<LevelFactory>().GetCA(_levelId, false);
        base.CallBack(text);
    }
}

public class ApiBattleReward(ProtocolCA ca) : Api(ca)
{
    public string levelUid { set => paramDic["levelUid"] = value; }

    public int score { set => paramDic["score"] = value; }

    public override string GetMethod() => "battle.end_battle";
}
