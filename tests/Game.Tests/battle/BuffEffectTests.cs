namespace Game.Tests.battle;

/// <summary>What buffs do to units and sides.</summary>
public sealed class BuffEffectTests : CardTest
{
    private const int FirstBuff = 10401000;

    private readonly List<string> _buffs = [];

    private Unit _foe = null!;

    private static BuffFactory Buffs => Partner.Factory<BuffFactory>();

    private int Write(string mod, string values = "")
    {
        var id = FirstBuff + _buffs.Count;
        _buffs.Add($"<item id='{id}' idCN='{id}'><mod>{mod}</mod><durationFrame>100</durationFrame>{values}</item>");
        return id;
    }

    /// <summary>Begins a fight in which the buffs are known, with a foe in reach.</summary>
    private void Fight()
    {
        BeginCards();
        WriteConfig("BuffFactory", string.Concat(_buffs));
        var data = Partner.Manager<DataManager>();
        data.loadSingleFactoryXML(nameof(BuffFactory), false, null);
        Buffs.SetData(data.GetFactoryData(nameof(BuffFactory)));
        Buffs.ClearCADicCache();
        _foe = Place(2, Enum_Unit.Side.Team2);
    }

    /// <summary>Gives a buff with a unit as its sender.</summary>
    private static BuffBase Give(IBuffSystem holder, int id, Unit from)
    {
        var buff = Buffs.Produce(id, from, from.property.snapshot, from.currentAction, holder, default, false, 0, from.sid)!;
        holder.AddBuff(buff);
        return buff;
    }

    private static long Lost(Unit unit) => unit.property.GetLoseHP() / One;

    private int Blows(int points, string more = "") => Write("伤害", $"<type>Real</type><source>FixedValue</source><skillRateFactorSN>{points * One}</skillRateFactorSN>{more}");

    [Fact]
    public void Shields_take_hits_one_after_the_other()
    {
        string Points(int points) => $"<source>FixedValue</source><skillRateFactorSN>{points * One}</skillRateFactorSN>";
        var (small, large, hit) = (Write("护盾", Points(30)), Write("护盾", Points(50)), Blows(60));
        Fight();
        Give(_foe, small, _foe);
        Give(_foe, large, _foe);
        var held = _foe.CountShield(null);
        Give(_foe, hit, Owner);
        Assert.Equal((0, held - 60 * One), (Lost(_foe), _foe.CountShield(null)));
        Give(_foe, hit, Owner);
        Assert.Equal(60 - (held / One - 60), Lost(_foe));
    }

    [Fact]
    public void Hits_can_be_shared_taken_over_capped_and_sent_back()
    {
        var hit = Blows(100);
        var (share, cap, mirror) = (Write("受伤共享"), Write("单次最大伤害", $"<source>FixedValue</source><skillRateFactorSN>{20 * One}</skillRateFactorSN>"), Write("反伤", $"<buff>{Blows(7)}</buff>"));
        var (help, more) = (Write("承担伤害", "<takeDamagePercent_SN>6000</takeDamagePercent_SN>"), Write("承担伤害", "<takeDamagePercent_SN>3000</takeDamagePercent_SN>"));
        Fight();
        var other = Place(3, Enum_Unit.Side.Team2);
        Give(_foe, share, _foe);
        Give(other, share, other);
        Give(_foe, hit, Owner);
        Assert.Equal((50, 50), (Lost(_foe), Lost(other)));

        var alone = Place(4, Enum_Unit.Side.Team2);
        Give(alone, help, other);
        Give(alone, more, other);
        Give(alone, hit, Owner);
        Assert.Equal((10, 140), (Lost(alone), Lost(other)));
        Give(alone, cap, alone);
        Give(alone, mirror, alone);
        Give(alone, hit, Owner);
        Assert.Equal((10 + 2, 7), (Lost(alone), Lost(Owner)));
        other.Dead();
        Give(alone, hit, Owner);
        Give(_foe, hit, Owner);
        Assert.Equal((10 + 2 + 20, 50 + 100), (Lost(alone), Lost(_foe)));
    }

    [Fact]
    public void What_protects_ends_or_answers()
    {
        // The deadly one takes exactly what the first has left.
        var (hit, deadly) = (Blows(10), Blows(490));
        var once = Write("免疫伤害", "<isImmuneOnlyOne>True</isImmuneOnlyOne>");
        var (last, dodge) = (Write("免疫致命伤害"), Write("闪避"));
        Fight();
        Give(_foe, once, _foe);
        Give(_foe, hit, Owner);
        Step(1);
        Give(_foe, hit, Owner);
        Assert.Equal(10, Lost(_foe));
        Give(_foe, last, _foe);
        Give(_foe, deadly, Owner);
        Assert.True(_foe.isAlive);
        Give(_foe, dodge, _foe);
        Give(_foe, hit, Owner);
        Assert.Equal(10, Lost(_foe));
    }

    [Fact]
    public void Control_takes_abilities_away_for_a_while()
    {
        var (stun, armour, unseen, tossed) = (Write("昏迷"), Write("霸体"), Write("隐形"), Write("击飞", "<speedYSN>5000</speedYSN>"));
        Fight();
        Give(_foe, stun, Owner);
        Give(_foe, unseen, _foe);
        Assert.Equal((true, true), (_foe.IsStun(), _foe.isInvisible));
        Step(110);
        Assert.Equal((false, false), (_foe.IsStun(), _foe.isInvisible));
        Give(_foe, armour, _foe);
        Give(_foe, stun, Owner);
        Assert.False(_foe.IsStun());
        Give(_foe, tossed, Owner);
        Step(3);
        Assert.True(_foe.y_SN > 0);
    }

    [Fact]
    public void An_aura_reaches_foes_and_a_search_finds_them_once()
    {
        var hit = Blows(5);
        var area = $"<targetType>Enemy</targetType><radius_SN>{20 * One}</radius_SN><condition>All</condition><buffId>{hit}</buffId>";
        var (aura, search) = (Write("光环", area + "<intervalFrame>9</intervalFrame>"), Write("检索单位添加buff", area));
        Fight();
        _foe.SetCoordinate(Owner.x_SN + One, 0, 0, Enum_Unit.Direction.left);
        _foe.controller!.SetOrder(ControllerBase.Order.Stay, 0, 0);
        Give(Owner, search, Owner);
        Assert.Equal((5, 0), (Lost(_foe), Lost(Owner)));
        Give(Owner, aura, Owner);
        Step(31);
        Assert.Equal(20, Lost(_foe));
    }

    [Fact]
    public void Sides_gain_energy_and_cheaper_cards()
    {
        var (less, more) = (Write("小队调整手牌费用指定Index", "<cost_SN>-10000</cost_SN><handIndexStart>1</handIndexStart><handNum>1</handNum>"),
            Write("调整小队属性", "<adjustTeamAttribute><_item><attributeType>HandCardMax</attributeType><numberType>Number</numberType><value_SN>10000</value_SN></_item></adjustTeamAttribute>"));
        var gain = Write("战斗费用", "<costSource>FixedValue</costSource><costRate_SN>20000</costRate_SN>");
        Fight();
        var energy = Battle.GetCurAllCostSN(1);
        Give(Owner, gain, Owner);
        Assert.Equal(energy + 2 * One, Battle.GetCurAllCostSN(1));
        Draw(Blow);
        Draw(Blow);
        var (first, second) = (Cards.GetCardPropertyByHandIndex(0)!, Cards.GetCardPropertyByHandIndex(1)!);
        var room = Cards.GetHandCardNumLeft();
        Give(Team, less, Owner);
        Give(Team, more, Owner);
        Assert.Equal((One, 2 * One, room + 1), (first.GetCostSN(true), second.GetCostSN(true), Cards.GetHandCardNumLeft()));
        Step(110);
        Assert.Equal(room, Cards.GetHandCardNumLeft());
    }

    [Fact]
    public void Whoever_has_fallen_can_come_back()
    {
        var (end, back, half) = (Write("致死"), Write("复活", "<isReviveCondition>True</isReviveCondition>"), Write("设置血量", "<type>Percent</type><num_SN>5000</num_SN>"));
        Fight();
        Give(Owner, half, Owner);
        Assert.Equal(250, Lost(Owner));
        Give(Owner, end, _foe);
        Assert.False(Owner.isAlive);
        Give(Team.roleList[1], back, Team.roleList[1]);
        Assert.True(Owner.isAlive);
        // Whether a unit or its side holds the buff, a member of that side returns.
        Step(1);
        Give(Owner, end, _foe);
        Give(Team, back, Team.roleList[1]);
        Assert.True(Owner.isAlive);
    }

    [Theory]
    [InlineData("自身位置", 3)]
    [InlineData("目标位置", 5)]
    public void A_unit_is_set_down_beside_itself_or_its_target(string place, int x)
    {
        Fight();
        Owner.SetCoordinate(One, 0, 0, Enum_Unit.Direction.right);
        _foe.SetCoordinate(3 * One, 0, 0, Enum_Unit.Direction.left);
        var move = new BuffMove(new BuffMoveCA { id = 1, factory = Buffs, moveRef = place, offSetX_SN = 2 * One, offSetZ_SN = One });
        move.SetOwner(Owner);
        move.OnStart(_foe);
        Assert.Equal((x * One, One), (Owner.x_SN, Owner.z_SN));
    }

    [Fact]
    public void Cards_are_looked_for_thrown_away_made_and_ended()
    {
        var search = Write("抽指定卡", $"<skillId>{Tool}</skillId><cardNum_SN>{2 * One}</cardNum_SN><cardSource>OnlyGraveyard</cardSource><isReturnInHand>True</isReturnInHand>");
        var (discard, cheap) = (Write("随机弃掉手牌", "<cardNum>2</cardNum><tag>gone</tag>"), Write("弃除费用最低的手牌", "<count>1</count>"));
        var make = Write("印卡", $"<destination>Hand</destination><source>FixedValue</source><rateFactorSN>{2 * One}</rateFactorSN><drawCardId>{Tool}</drawCardId><cost_SN>-10000</cost_SN>");
        var end = Write("摧毁指定Tag卡牌", $"<isIncludeHand>True</isIncludeHand><cardNumRate_SN>{99 * One}</cardNumRate_SN><targetType>Everyone</targetType>");
        var endAll = Write("销毁指定费用卡牌", "<isIncludeHand>True</isIncludeHand><count>-1</count>");
        Fight();
        Give(Owner, end, Owner);
        Assert.Equal(0, Cards.GetHandCardNum());
        Draw(Blow);
        var cost = Cards.GetCardPropertyByHandIndex(0)!.GetCostSN(true);
        Give(Owner, make, Owner);
        Assert.Equal([Blow, Tool, Tool], In(Cards.hand).Select(card => card.card!.skillCA!.id));
        Assert.True(In(Cards.hand)[1].GetCostSN(true) < cost);
        Give(Owner, cheap, Owner);
        Assert.Equal((2, 1), (Cards.GetHandCardNum(), Cards.GetGraveCardNum()));
        Give(Owner, discard, Owner);
        Assert.Equal((0, 3), (Cards.GetHandCardNum(), Cards.GetGraveCardNum()));
        Cards.InHandStart();
        Give(Owner, search, Owner);
        Cards.InHandOver();
        Assert.Equal([Tool, Tool], In(Cards.hand).Select(card => card.card!.skillCA!.id));
        // All but the card found last, which is the action's own.
        Give(Owner, endAll, Owner);
        Assert.Equal(1, Cards.GetHandCardNum());
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 1)]
    public void A_buff_puts_tags_on_a_card_or_takes_them_off_and_its_end_does_the_reverse(bool isAdded, int left)
    {
        const string tags = "<tagList><_item><tagId>1</tagId></_item></tagList>";
        Write(Blow, tags);
        var buff = Write("设置卡牌标签", $"{tags}<isAdd>{isAdded}</isAdd>");
        Fight();
        var card = Make(Blow);
        Give(card, buff, Owner);
        Assert.Equal(1 - left, card.card!.TagList.Count);
        card.DispelAll();
        Assert.Equal(left, card.card.TagList.Count);
    }

    [Fact]
    public void Cards_can_hold_buffs_and_become_others()
    {
        var (locked, change) = (Write("锁定卡牌费用", $"<lockCost_SN>{5 * One}</lockCost_SN>"), Write("替换指定卡牌", $"<destinationCardID>{Tool}</destinationCardID>"));
        var one = Write("指定序列号手牌添加buff", $"<handIndex>0</handIndex><buffId>{locked}</buffId>");
        var pace = Write("设置自动发牌间隔", $"<frameSN>{60 * One}</frameSN>");
        Fight();
        var card = Draw(Blow);
        var place = card.handIndexLogical;
        Give(card, change, Owner);
        Assert.Equal((Tool, Blow, place), (card.card!.skillCA!.id, card.originalSkillID, card.handIndexLogical));
        Give(Owner, one, Owner);
        Assert.Equal(5 * One, Cards.GetCardPropertyByHandIndex(0)!.GetCostSN(true));
        var interval = Team.property.GetValueSN("AutoDrawInterval");
        Give(Team, pace, Owner);
        Assert.Equal(60 * One, Team.property.GetValueSN("AutoDrawInterval"));
        Step(110);
        Assert.Equal(interval, Team.property.GetValueSN("AutoDrawInterval"));
    }
}
