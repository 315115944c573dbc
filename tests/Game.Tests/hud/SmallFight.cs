using System.Xml;

namespace Game.Tests.hud;

/// <summary>A fight of two against one that stands still. Its records and rules are its own, so that changes to the game's content don't change it.</summary>
internal static class SmallFight
{
    public const int Boss = 10000953, Hit = 10400950, Heal = 10400951, Threat = 10400952, Tag = 12600950, Zone = 50000950;

    private const int Level = 20100950, Place = 20000950, Wave = 21100950, Wren = 10000950, Joan = 10000951, Mote = 10000952;
    private const int Look = 11000950, Mind = 10300950, FoesMind = 10300951, Charge = 10800950, Stand = 10100950, Walk = 10100951, Fall = 10100952;
    private const int Actions = 10100960, Skills = 12300950, Cards = 10600950;

    /// <summary>Begins the fight, with the game on the title screen.</summary>
    public static void Begin()
    {
        WriteRecords();
        var rules = DataManager.Current.battleConfig!.ca;
        (rules.startCost, rules.maxCost, rules.costRestorePerFrame_SN, rules.leaderCardBaseCDFrame) = (4, 60000, 0, 60);
        (rules.handCardStartNum, rules.handCardNumMax, rules.autoDrawCardInterval, rules.discardBtnCooldownFrame, rules.discardBtnDrawCardNum) = (3, 5, 180, 300, 4);
        rules.buffCountList.Add(new() { buffId = new() { id = Threat }, tagId = new() { id = Tag } });
        // The player doesn't want to be asked before each new hand.
        Preferences.Set(Partner.Manager<LuaManager>().GetPid!() + "DiscardState", 1);
        var replays = Partner.Manager<ReplayManager>();
        replays.InitBattle(Level, 1, 1, true, false, 1, 0, 1, -1, 0, 0, null, -1, 0, null, 0, 0, 0, "");
        replays.replay.unitInfoListTeam1.AddRange(new[] { Wren, Joan }.Select(static id => Replay.UnitInfo.Plain(id, 1, 0, 0) with { card1Num = -1, card2Num = -1, card3Num = -1 }));
        CBus.Instance.ChangeScene("Battle");
    }

    private static void WriteRecords()
    {
        Write("BackgroundFactory", Place, "基础场景", "");
        Write("LevelFactory", Level, "基础关卡", $"<bgIdList><_item><id>{Place}</id></_item></bgIdList><enemyWaveList><_item><enemyWaveId>{Wave}</enemyWaveId></_item></enemyWaveList>");
        Write("EnemyWaveFactory", Wave, "基础波次", $"<enemyList><_item><id>{Mote}</id><x_SN>40000</x_SN></_item></enemyList>");
        Write("ControllerFactory", Mind, "卡牌AI", "");
        Write("ControllerFactory", FoesMind, "基础AI", "");
        Write("TagFactory", Tag, "标签", "<tagName>Light</tagName><tagNameRichText>Light</tagNameRichText><icon>icons/fog</icon><isShowDetail>True</isShowDetail><detail>Ends a threat.</detail>");
        Write("BuffFactory", Hit, "伤害", "<type>Real</type><source>FixedValue</source><skillRateFactorSN>1230000</skillRateFactorSN>");
        Write("BuffFactory", Heal, "伤害", "<type>Recover</type><source>FixedValue</source><skillRateFactorSN>450000</skillRateFactorSN>");
        Write("BuffFactory", Threat, "持续效果", $"<durationFrame>1000</durationFrame><answerTagId>{Tag}</answerTagId>");
        Write("WeatherFactory", Zone, "基础环境", "<isTipTrigger>True</isTipTrigger><environName>Pool</environName><environDetail>It is dark.</environDetail><environIconPath>icons/fog</environIconPath>");
        Write("LeaderCardConditionFactory", Charge, "等待秒数", "<progressMax>600</progressMax>");
        WriteAction(Stand, "Stand");
        WriteAction(Walk, "Move");
        WriteAction(Fall, "System");
        WriteCard(0, "Blow", "Red", 2, "Direction", "Enemy", "AttackTest");
        WriteCard(1, "Poke", "Purple", 1, "Single", "Enemy", "AttackTest", $"<tagList><_item><tagId>{Tag}</tagId></_item></tagList>");
        WriteCard(2, "Lead", "Yellow", 1, "Self", "Self", "HealTest", "<isCutIn>True</isCutIn>");
        WriteCard(3, "Mend", "Green", 1, "AllAlly", "Ally", "HealTest");
        Write("UnitViewFactory", Look, "Skel", "<resDir>skeletons/wren</resDir><roleListResUrl>faces/wren</roleListResUrl><face>faces/wren</face><hpBarOffsetY>2.5</hpBarOffsetY>", "Figure");
        WriteUnit(Wren, "玩家角色", "Wren", Mind, Deck((0, 4), (1, 3), (2, 0)));
        WriteUnit(Joan, "玩家角色", "Joan", Mind, Deck((3, 5)));
        WriteUnit(Mote, "敌方角色", "Mote", FoesMind, "");
        WriteUnit(Boss, "敌方角色", "Boss", FoesMind, "<isBoss>True</isBoss>");

        static string Deck(params (int Card, int Number)[] rows) =>
            $"<skillList>{string.Concat(rows.Select(static row => $"<_item><skillId>{Skills + row.Card}</skillId><num>{row.Number}</num></_item>"))}</skillList>";
    }

    private static void WriteCard(int index, string name, string colour, int cost, string area, string aim, string mark, string more = "")
    {
        WriteAction(Actions + index, "NormalSkill",
            $"<isSkill>True</isSkill><targetType>{aim}</targetType><isUseTargetFilter>True</isUseTargetFilter><halfWidth_SN>100000</halfWidth_SN><radius_SN>50000</radius_SN><distance_SN>60000</distance_SN>");
        Write("SkillFactory", Skills + index, "主动技能",
            $"<name>{name}</name><cardID>{Cards + index}</cardID><description>{name} somebody.</description><leaderCardConditionList><_item><leaderCardConditionFO>{Charge}</leaderCardConditionFO></_item></leaderCardConditionList>");
        Write("CardFactory", Cards + index, "基础卡牌",
            $"<name>{name}</name><actionId>{Actions + index}</actionId><color>{colour}</color><cost_SN>{cost}0000</cost_SN><iconPath>cards/art_full_shovel</iconPath><atkAreaType>{area}</atkAreaType><targetColor>{mark}</targetColor>{more}");
    }

    private static void WriteAction(int id, string level, string more = "")
    {
        Write("UnitActionFactory", id, "基础动作", $"<actionLevel>{level}</actionLevel><stateIdList><_item><stateId>{id + 100000}</stateId></_item></stateIdList>{more}");
        Write("UnitStateFactory", id + 100000, "基础状态", $"<actionLevel>{level}</actionLevel><aniName>stand</aniName><totalFrame>30</totalFrame><speed_SN>{(level == "Move" ? 500 : 0)}</speed_SN>");
    }

    private static void WriteUnit(int id, string kind, string name, int mind, string more) => Write("UnitFactory", id, kind,
        $"<name>{name}</name><EnglishName>{name}</EnglishName><viewId>{Look}</viewId><controllerId>{mind}</controllerId><hp_SN>10000000</hp_SN><atk_SN>1000000</atk_SN>"
        + "<hitAreaY_SN>10000</hitAreaY_SN><hitAreaHalfWidth_SN>5000</hitAreaHalfWidth_SN><hitAreaHalfHeight_SN>10000</hitAreaHalfHeight_SN>"
        + $"<actionStandID>{Stand}</actionStandID><actionMoveID>{Walk}</actionMoveID><actionDeadID>{Fall}</actionDeadID>{more}");

    public static void Write(string factory, int id, string kind, string more, string? name = null)
    {
        var document = new XmlDocument();
        document.LoadXml($"<item id='{id}' idCN='{name ?? $"{id}"}'><mod>{kind}</mod>{more}</item>");
        CBus.Instance.GetFactory(factory)!.TakeRow(id, document.DocumentElement!);
    }
}
