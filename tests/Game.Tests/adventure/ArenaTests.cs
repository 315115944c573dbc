using Adv;

namespace Game.Tests.adventure;

/// <summary>The arena with its real content: a run as a player meets it.</summary>
public class ArenaTests : StartedGameTest
{
    public ArenaTests()
    {
        Lua("PlayerData.Enter('') PlayerData.See 'wood' CS.CBus.Instance:ChangeScene('endless')");
        for (var tenths = 0; !Alive(EndlessManager.Inst) || !Alive(Arena.c_player); tenths++)
        {
            Assert.True(tenths < 100, "The arena never opens.");
            GameLoop.RunFor(0.1f);
        }
        AssertNothingFailed();
    }

    private static EndlessManager Run => EndlessManager.Inst!;
    private static GameManager Arena => GameManager.Inst!;
    private static AdvPlayer Player => Arena.c_player!;
    private static SkillPart Skills => Player.attackMode.skillPart;

    [Fact]
    public void A_run_begins_with_an_offer_that_holds_the_time()
    {
        Assert.Equal((1, 0, 10, "Experience 0/10"), (Run.lv, Run.cur, Run.cntMax, Run.lbl_exp!.Text));
        Assert.True(OEF.Instance.isSysPause);
        Assert.Equal(3, Run.randomSkill!.resultSkill.Count);
        Assert.False(IsHeard("level_up"));

        var height = Player.Owner.Position.y;
        ChooseSkill();
        Assert.False(OEF.Instance.isSysPause);
        Assert.Single(Skills.skills);
        GameLoop.RunFor(1);
        Assert.Equal(height, Player.Owner.Position.y, 2);
        Assert.True(Player.agent!.IsOnGround);
        Assert.NotEmpty(Arena.enemiesList);
        // Blows could push others off it for good.
        Assert.All(Arena.enemiesList, static unit => Assert.True(unit.ctrl!.movePart!.agent!.IsOnGround));

        Run.GetExp(15);
        Assert.Equal((2, 0, 20), (Run.lv, Run.cur, Run.expMax));
        Assert.True(OEF.Instance.isSysPause);
        GameLoop.RunFor(0.1f);
        Assert.True(IsHeard("level_up"));

        // Foes that stood before the offer don't glide afterwards.
        ChooseSkill();
        Assert.True(IsHeard("click"));
        GameLoop.RunFor(0.1f);
        Assert.All(Arena.enemiesList, static unit => Assert.Equal(unit.ctrl!.ani!.StateName == "move", unit.ctrl.movePart!.agent!.Velocity != Vector3.Zero));
        AssertNothingFailed();
    }

    [Fact]
    public void A_foe_under_fast_fire_flashes_at_most_three_times_a_second()
    {
        ChooseSkill();
        GameLoop.RunFor(1);
        var (mire, flashes, wasWhite) = (Foe("泥怪"), 0, false);
        var figure = mire.Owner.GetAllBelow<SkeletonRenderer>()[0];
        for (var frame = 0; frame < 60; frame++)
        {
            if (frame % 8 == 0)
                mire.Hit(1, enHitType.remote);
            GameLoop.RunFor(Clock.Step);
            var isWhite = figure.Values.GetColor("_Black") != Color.Black;
            flashes += isWhite && !wasWhite ? 1 : 0;
            wasWhite = isWhite;
        }
        Assert.Equal(3, flashes);
    }

    [Fact]
    public void Cards_that_add_to_others_are_offered_once_the_player_has_one_of_those()
    {
        var cards = Run.randomSkill!.config!.ca.advSkilCardList;
        bool IsOffered(string card) => cards.Exists(row => row.id.id == CardId(card));
        Assert.Equal(["绕灯"], new[] { "绕灯", "添灯", "火花", "热茶" }.Where(IsOffered));
        Learn("绕灯", 1);
        ChooseSkill();
        Player.hp -= 20;
        Run.GetExp(10);
        Assert.Equal(["绕灯", "添灯", "火花", "热茶", "透镜"], new[] { "绕灯", "添灯", "火花", "热茶", "尖刺", "透镜" }.Where(IsOffered));

        // Light that goes through trees needs no gaps.
        ChooseSkill();
        Assert.True(IsOffered("弹回"));
        Learn("透镜", 1);
        Run.GetExp(20);
        Assert.False(IsOffered("弹回"));

        // Bellows fire no shots, and coal bursts where it falls.
        foreach (var (tool, hasRelay, hasSides) in new[] { ("风箱", false, false), ("煤铲", false, true), ("劈柴斧", true, true) })
        {
            ChooseSkill();
            Learn(tool, 1);
            Run.GetExp(Run.expMax);
            Assert.Equal((tool, hasRelay, hasSides), (tool, IsOffered("接力"), IsOffered("侧灯")));
        }

        Arena.ChangeScene();
        GameLoop.RunFor(0.1f);
        Assert.Equal((true, false), (IsOffered("绕灯"), IsOffered("添灯")));
        Assert.All(Run.randomSkill!.resultSkill, card => Assert.Contains(cards, row => row.id.id == card));
        Assert.Equal(cards.Count, cards.DistinctBy(row => row.id.id).Count());

        // A beam has no side lamps, so it would hurt less than the lantern.
        ChooseSkill();
        Learn("侧灯", 1);
        Run.GetExp(Run.expMax);
        Assert.Equal((false, false, true), (IsOffered("信号灯"), IsOffered("风箱"), IsOffered("劈柴斧")));
        AssertNothingFailed();
    }

    [Fact]
    public void On_the_first_outing_the_boss_comes_late()
    {
        bool HasBossAfter(float seconds)
        {
            ChooseSkill();
            Player.attackMode.isInvincible = true;
            GameLoop.RunFor(seconds);
            return Arena.enemiesList.Exists(static unit => unit.ca.idCN == "敲钟人");
        }
        void BeginAgain()
        {
            Arena.ChangeScene();
            GameLoop.RunFor(0.5f);
        }
        Lua("PlayerData.ServerData.seen.wood = nil CS.Engine.Preferences.Set('MapName', 'Test1')");
        BeginAgain();
        // Whoever leaves at once still has his first outing, in the clearing that its hints are about.
        BeginAgain();
        Assert.Equal("Test1", Preferences.GetText("MapName"));
        Assert.False(HasBossAfter(175));
        GameLoop.RunFor(10);
        Assert.NotNull(Foe("敲钟人"));
        Run.GetExp(10);
        Assert.Equal("Mere", Preferences.GetText("MapName"));
        BeginAgain();
        Assert.True(HasBossAfter(1));
        AssertNothingFailed();
    }

    [Fact]
    public void Whoever_stands_still_is_in_danger_after_a_minute()
    {
        KX.Basic.Random.Repeat(1);
        ChooseSkill();
        Skills.skills.Clear();
        GameLoop.RunFor(50);
        Assert.True(Player.hp > Player.hpMax * 0.9f);
        GameLoop.RunFor(25);
        Assert.True(Player.hp < Player.hpMax * 0.6f, $"The player still has {Player.hp}.");
        AssertNothingFailed();
    }

    [Fact]
    public void Shots_of_moths_reach_whoever_stands_still()
    {
        ChooseSkill();
        GameLoop.RunFor(0.5f);
        Skills.skills.Clear();
        Player.attackMode.ChangeWeaon(null);
        Player.Owner.Position = Foe("灰蛾").Owner.Position + new Vector3(3, 0, 0);
        GameLoop.RunFor(4);
        Assert.True(Player.hp < Player.hpMax);
        AssertNothingFailed();
    }

    [Fact]
    public void A_burn_hurts_once_for_each_of_its_seconds()
    {
        ChooseSkill();
        GameLoop.RunFor(0.5f);
        Skills.skills.Clear();
        var mire = Foe("泥怪");
        mire.buffPart!.Add(enBuffType.fire);
        GameLoop.RunFor(4);
        Assert.Equal(mire.hpMax - 3 * 3, mire.hp);

        // Fire that is renewed after one of them burns for three more.
        mire.buffPart.Add(enBuffType.fire);
        GameLoop.RunFor(1.5f);
        mire.buffPart.Add(enBuffType.fire);
        GameLoop.RunFor(4);
        Assert.Equal(mire.hpMax - 7 * 3, mire.hp);
    }

    [Fact]
    public void A_foe_that_has_fallen_bites_no_more()
    {
        ChooseSkill();
        GameLoop.RunFor(0.5f);
        Skills.skills.Clear();
        var hound = Foe("荆犬");
        hound.weaponPart!.weapon!.Attack();
        GameLoop.RunFor(0.1f);
        hound.Hit(1000, enHitType.buff);
        GameLoop.RunFor(0.5f);
        Assert.Equal(Player.hpMax, Player.hp);
    }

    // Bites land wherever the player is.
    [Fact]
    public void Foes_that_bite_come_near_first() => Assert.Equal("", Lua("""
        local far = {}
        for _, phase in ipairs(Records "EnemyStatusFactory") do
          for _, row in ipairs(phase.weaponid) do
            if GetCA(row.id).mod == "近战武器模型" and phase.atkRange > 2 then far[#far + 1] = phase.idCN end
          end
        end
        return table.concat(far, " ")
        """));

    [Fact]
    public void Frost_slows_a_foe_down_for_two_seconds_each_time()
    {
        ChooseSkill();
        GameLoop.RunFor(0.5f);
        Skills.skills.Clear();
        var mire = Foe("泥怪");
        var pace = mire.movePart!.agent!.Speed;
        for (var time = 0; time < 2; time++)
        {
            mire.buffPart!.Add(enBuffType.freeze);
            Assert.InRange(mire.movePart.agent.Speed, 0.1f, pace * 0.6f);
            GameLoop.RunFor(2.1f);
            Assert.Equal(pace, mire.movePart.agent.Speed);
        }
    }

    [Fact]
    public void A_tool_takes_the_lanterns_place_in_the_hand()
    {
        ChooseSkill();
        GameLoop.RunFor(0.2f);
        var figure = Player.Owner.GetBelow<SkeletonRenderer>()!;
        float Width() => figure.Skeleton!.Bounds.width;
        var withLantern = Width();
        Learn("劈柴斧", 1);
        GameLoop.RunFor(0.1f);
        Learn("风箱", 1);
        GameLoop.RunFor(0.1f);
        var tool = Assert.Single(Player.Owner.GetAllBelow<HeldTool>());
        Assert.True(Width() < withLantern - 20);
        Assert.True(Vector3.Distance(figure.PlaceOf(figure.Skeleton!.FindBone("hand_l")!), tool.Owner.Position) < 0.01f);

        Player.ChangeMode(enModeType.creature);
        GameLoop.RunFor(0.1f);
        Assert.Equal(withLantern, Width(), 5f);
        AssertNothingFailed();
    }

    [Fact]
    public void A_tool_that_is_chosen_while_fishing_waits_until_the_rod_is_put_away()
    {
        ChooseSkill();
        Player.ChangeMode(enModeType.fish);
        GameLoop.RunFor(0.2f);
        var (tools, moves) = (Player.Owner.GetAllBelow<HeldTool>(), Player.ani!.Source);
        Learn("劈柴斧", 1);
        GameLoop.RunFor(0.1f);
        Assert.Equal(tools, Player.Owner.GetAllBelow<HeldTool>());
        Assert.Same(moves, Player.ani.Source);

        Player.ChangeMode(enModeType.attack);
        GameLoop.RunFor(0.1f);
        Assert.DoesNotContain(Assert.Single(Player.Owner.GetAllBelow<HeldTool>()), tools);
        Assert.NotSame(moves, Player.ani.Source);
        AssertNothingFailed();
    }

    [Fact]
    public void A_beam_goes_out_when_its_lamp_is_put_away_or_the_player_falls()
    {
        ChooseSkill();
        Learn("信号灯", 1);
        Skills.skills.Clear();
        Player.attackMode.atkTime = 2;
        Player.attackMode.AttackLogic();
        Player.ChangeMode(enModeType.fish);
        GameLoop.RunFor(2);
        Assert.Null(World.FindFirst<LaserBullet>());

        Player.ChangeMode(enModeType.attack);
        Player.attackMode.AttackLogic();
        Assert.NotNull(World.FindFirst<LaserBullet>());
        Player.Hit(10000, enHitType.remote);
        Assert.Null(World.FindFirst<LaserBullet>());
    }

    [Fact]
    public void Nothing_of_the_last_run_is_left_in_the_new_one()
    {
        var first = Running();
        ChooseSkill();
        Learn("绕灯", 1);
        GameLoop.RunFor(0.5f);
        Player.attackMode.isInvincible = true;
        Player.Owner.Position = Foe("敲钟人").Owner.Position + new Vector3(0, 0, 3);
        GameLoop.RunFor(3);
        Assert.NotEqual(first, Running());

        Arena.ChangeScene();
        GameLoop.RunFor(0.1f);
        Assert.Equal((1, 0), (Run.lv, Run.cur));
        Assert.Equal(first, Running());
        AssertNothingFailed();
    }

    [Fact]
    public void Behind_a_question_everybody_stands_still()
    {
        ChooseSkill();
        Learn("发条蜂", 1);
        Input.SetKey(Key.W, true);
        GameLoop.RunFor(1);
        Lua("Arena.AskToLeave()");
        GameLoop.RunFor(0.05f);
        var bee = World.FindFirst<Aliy>()!;
        Animator[] figures = [Player.ani!, bee.ani!, .. Arena.enemiesList.Select(static foe => foe.ctrl!.ani!)];
        var drawings = World.FindAll<SkeletonRenderer>().ToArray();
        float[] Moments() => [.. figures.Select(static figure => figure.NormalizedTime), .. drawings.Select(static drawing => drawing.Skeleton!.Time)];
        var places = (Player.Owner.Position, bee.Owner.Position);
        var moments = Moments();
        GameLoop.RunFor(1);
        Assert.Equal(moments, Moments());
        Assert.Equal(places, (Player.Owner.Position, bee.Owner.Position));
        Hand.Tap(Key.Escape);
        GameLoop.RunFor(1);
        Assert.All(Moments().Zip(moments), static pair => Assert.NotEqual(pair.First, pair.Second));
        AssertNothingFailed();
    }

    [Fact]
    public void Steps_are_heard_only_while_the_player_walks()
    {
        Input.SetKey(Key.W, true);
        GameLoop.RunFor(0.5f);
        Assert.False(IsHeard("steps_gravel"));
        ChooseSkill();
        GameLoop.RunFor(0.5f);
        Assert.True(IsHeard("steps_gravel"));
        // They still come with the feet after a while.
        GameLoop.RunFor(2);
        var isDown = false;
        Player.Owner.GetBelow<SkeletonRenderer>()!.Skeleton!.Reached += _ => isDown = true;
        while (!isDown)
            GameLoop.RunFor(Clock.Step);
        GameLoop.RunFor(0.05f);
        Assert.InRange(CBus.Instance.mainGO!.Children.Where(static child => child.Name.StartsWith("steps_gravel")).Min(static child => child.Get<AudioSource>()!.Time), 0, 0.08f);
        Input.SetKey(Key.W, false);
        GameLoop.RunFor(0.5f);
        Assert.False(IsHeard("steps_gravel"));
    }

    [Fact]
    public void A_player_who_stops_before_a_foe_doesnt_walk_on_the_spot()
    {
        ChooseSkill();
        Learn("测量弓", 1);
        GameLoop.RunFor(0.5f);
        Player.attackMode.isInvincible = true;
        Player.Owner.Position = Foe("泥怪").Owner.Position + new Vector3(4, 0, 0);
        WalkUp();
        Assert.NotEqual("move", Player.ani!.StateName);
    }

    [Fact]
    public void A_question_fades_also_above_an_offer()
    {
        // One is asked during the first offer, the other one just before the next.
        foreach (var experience in new[] { 0, 10 })
        {
            Lua("Arena.AskToLeave()");
            GameLoop.RunFor(0.1f);
            Run.GetExp(experience);
            GameLoop.RunFor(1);
            var question = Panels.GetPanel("UI/Common/Prompt")!;
            Assert.Equal(1, question.Owner.Get<CanvasGroup>()!.Alpha);
            Hand.Tap(Key.Escape);
            GameLoop.RunFor(1);
            Assert.False(question.Owner.Active);
            ChooseSkill();
            GameLoop.RunFor(0.5f);
        }
        Assert.False(OEF.Instance.isSysPause);
        AssertNothingFailed();
    }

    [Fact]
    public void The_lamp_fells_a_foe_that_comes_near_and_leaves_experience()
    {
        ChooseSkill();
        GameLoop.RunFor(0.5f);
        var mote = Foe("灰蛾");
        Player.Owner.Position = mote.Owner.Position + new Vector3(2, 0, 0);
        for (var tenths = 0; !mote.isDeath; tenths++)
        {
            Assert.True(tenths < 80, $"It still has {mote.hp}.");
            GameLoop.RunFor(0.1f);
        }
        Assert.NotEmpty(World.FindAll<Adv.Item>());
        Assert.True(IsHeard("dissolve"));
        GameLoop.RunFor(4);
        Assert.DoesNotContain(Arena.enemiesList, unit => unit.ctrl == mote);
        AssertNothingFailed();
    }

    [Fact]
    public void A_foe_that_was_hit_still_comes_to_a_player_who_stands()
    {
        ChooseSkill();
        GameLoop.RunFor(0.5f);
        Player.attackMode.ChangeWeaon(null);
        var hound = Foe("荆犬");
        Player.Owner.Position = hound.Owner.Position + new Vector3(0, 0, 4);
        hound.Hit(1, enHitType.remote);
        var pack = hound.master!.group!.advEnemyProducts;
        Assert.Equal((true, true), (pack.Count > 1, pack.TrueForAll(static one => one.ctrl!.enemyStatus == EnemyStatus.attack)));
        GameLoop.RunFor(0.3f);
        hound.Hit(1, enHitType.remote);
        GameLoop.RunFor(4);
        Assert.True(Player.hp < Player.hpMax);

        // It gives up far from its post, and recovers on the way back.
        Player.Owner.Position += new Vector3(0, 0, 60);
        GameLoop.RunFor(12);
        Assert.Equal((EnemyStatus.idle, hound.hpMax), (hound.enemyStatus, hound.hp));
        AssertNothingFailed();
    }

    [Fact]
    public void A_pack_that_comes_again_is_as_fresh_as_the_first_and_worth_as_much()
    {
        ChooseSkill();
        GameLoop.RunFor(0.5f);
        Skills.skills.Clear();
        Player.attackMode.isInvincible = true;
        Player.attackMode.ChangeWeaon(null);
        Run.expMax = 100;
        var pack = Foe("荆犬").master!.group!;
        string? first = null;
        for (var wave = 0; wave < 3; wave++)
        {
            var seen = string.Join('\n', pack.advEnemyProducts.Select(static unit => unit.ctrl!).Select(static foe =>
                $"{foe.hp} {foe.enemyStatus} {foe.movePart!.agent!.Speed} {foe.ani!.Speed} {foe.norColor} {foe.Owner.LocalScale} {foe.Enabled} {foe.collider!.Enabled} {foe.hpControl!.Owner.Active}"));
            Run.cur = 0;
            foreach (var unit in pack.advEnemyProducts)
            {
                // Some are frozen when they die, others by the deadly touch itself.
                if (wave > 0)
                    unit.ctrl!.buffPart!.Add(enBuffType.freeze);
                unit.ctrl!.Hit(1000, enHitType.remote);
                unit.ctrl.buffPart!.Add(enBuffType.freeze);
            }
            GameLoop.RunFor(4);
            foreach (var light in World.FindAll<Adv.Item>())
            {
                Player.Owner.Position = light.Owner.Position;
                GameLoop.RunFor(0.1f);
            }
            seen += $"\n{Run.cur} lights";
            Assert.Equal(first ??= seen, seen);
            Player.Owner.Position += new Vector3(0, 0, 60);
            pack.cdTime = 0;
            GameLoop.RunFor(1.1f);
        }
        Assert.DoesNotContain("\n0 lights", first);
        AssertNothingFailed();
    }

    [Fact]
    public void A_spare_wick_relights_the_player_as_often_as_it_says()
    {
        ChooseSkill();
        GameLoop.RunFor(0.1f);
        Learn("备用灯芯", 1);
        for (var times = Skills.skills.OfType<RebornSkill>().Single().reborn; times >= 0; times--)
        {
            Assert.False(Player.isDeath);
            Player.Hit(10000, enHitType.remote);
        }
        Assert.True(Player.isDeath);
    }

    [Fact]
    public void The_night_watch_saves_the_player_once_and_for_a_moment()
    {
        ChooseSkill();
        GameLoop.RunFor(0.1f);
        Learn("守夜人", 1);
        var moment = Skills.skills.OfType<GuardianSkill>().Single().time;
        foreach (var (isDead, pause) in new[] { (false, 0.5f), (false, moment), (true, 0) })
        {
            Player.Hit(10000, enHitType.remote);
            Assert.Equal(isDead, Player.isDeath);
            // The watch also heals, but nobody gets more than he can have.
            Assert.InRange(Player.hp, 0, Player.hpMax);
            GameLoop.RunFor(pause);
        }
    }

    [Fact]
    public void A_cloak_hides_the_player_for_its_time()
    {
        ChooseSkill();
        Player.attackMode.ChangeWeaon(null);
        Learn("斗篷", 1);
        // Hides him as well, but only for a moment.
        Learn("遮光", 1);
        GameLoop.RunFor(2);
        Assert.False(Player.attackMode.isSelectable);
        GameLoop.RunFor(Skills.skills.OfType<StealthSkill>().Single().time);
        Assert.True(Player.attackMode.isSelectable);
        Skills.CastSkillByID(42, null!);
        Assert.False(Player.attackMode.isSelectable);
        GameLoop.RunFor(1.1f);
        Assert.True(Player.attackMode.isSelectable);
    }

    [Fact]
    public void Foes_dont_notice_whoever_wears_a_cloak()
    {
        ChooseSkill();
        GameLoop.RunFor(0.5f);
        Player.attackMode.ChangeWeaon(null);
        Learn("斗篷", 1);
        Player.Owner.Position = Foe("荆犬").Owner.Position + new Vector3(3, 0, 0);
        GameLoop.RunFor(5);
        Assert.Equal(Player.hpMax, Player.hp);
        GameLoop.RunFor(15);
        Assert.True(Player.hp < Player.hpMax);
    }

    [Theory]
    [InlineData(EnemyStatus.idle, true, false)]
    [InlineData(EnemyStatus.idle, false, true)]
    [InlineData(EnemyStatus.attack, true, true)]
    [InlineData(EnemyStatus.attack, true, false)]
    public void A_foe_that_has_lost_the_player_doesnt_run_on_the_spot(EnemyStatus status, bool isAway, bool isHidden)
    {
        ChooseSkill();
        GameLoop.RunFor(0.5f);
        Player.attackMode.ChangeWeaon(null);
        var (foe, start) = (Foe("荆犬"), Player.Owner.Position);
        Player.Owner.Position = foe.Owner.Position + new Vector3(5, 0, 0);
        foe.ChangeStatus(status);
        GameLoop.RunFor(0.3f);
        Assert.Equal("move", foe.ani!.StateName);
        if (isHidden)
            Learn("斗篷", 1);
        if (isAway)
            Player.Owner.Position = start;
        GameLoop.RunFor(12);
        Assert.Equal("idle", foe.ani.StateName);
    }

    [Fact]
    public void A_foe_walks_on_after_a_hit_and_stands_up_when_it_comes_again()
    {
        ChooseSkill();
        GameLoop.RunFor(0.5f);
        Player.attackMode.ChangeWeaon(null);
        var foe = Foe("荆犬");
        Player.Owner.Position = foe.Owner.Position + new Vector3(5, 0, 0);
        foe.Hit(1, enHitType.remote);
        Assert.Equal("hitted", foe.ani!.StateName);
        GameLoop.RunFor((float)foe.ca!.idleTime + 0.05f);
        Assert.Equal("move", foe.ani.StateName);

        foe.Dead();
        GameLoop.RunFor(4);
        Assert.Same(foe, ((AdvUnit)Partner.Factory<AdvUnitFactory>().Produce(foe.ca.id)!).ctrl);
        Assert.Equal("idle", foe.ani.StateName);
    }

    [Theory]
    [InlineData("泥怪", EnemyStatus.attack)]
    [InlineData("荆犬", EnemyStatus.idle)]
    public void A_foe_that_has_come_near_enough_stands_still(string name, EnemyStatus status)
    {
        ChooseSkill();
        GameLoop.RunFor(0.5f);
        Player.attackMode.ChangeWeaon(null);
        var (foe, shown) = (Foe(name), new List<string?>());
        Player.Owner.Position = foe.Owner.Position + new Vector3(5, 0, 0);
        foe.ChangeStatus(status);
        for (var frame = 0; frame < 100; frame++)
        {
            GameLoop.RunFor(Clock.Step);
            if (shown.Count == 0 || shown[^1] != foe.ani!.StateName)
                shown.Add(foe.ani!.StateName);
        }
        Assert.Equal(["move", "idle"], shown);
    }

    [Fact]
    public void Whoever_has_struck_straightens_up_without_a_jerk()
    {
        ChooseSkill();
        GameLoop.RunFor(0.5f);
        var bellman = Foe("敲钟人");
        var eyes = bellman.Owner.GetBelow<SkeletonRenderer>()!.Skeleton!.FindBone("eyes")!;
        bellman.Attack();
        var (before, most) = (eyes.Position, 0f);
        for (var frame = 0; frame < 60; frame++)
        {
            GameLoop.RunFor(Clock.Step);
            most = MathF.Max(most, (eyes.Position - before).Length);
            before = eyes.Position;
        }
        Assert.InRange(most, 10, 150);
    }

    [Fact]
    public void Shots_that_rise_from_the_ground_are_seen_whole()
    {
        ChooseSkill();
        GameLoop.RunFor(0.5f);
        var bellman = Foe("敲钟人");
        bellman.weaponPart!.ChangeWeapon(71200008);
        bellman.weaponPart.Attack();
        GameLoop.RunFor(0.5f);
        var shots = World.FindAll<Bullet>().Where(static shot => !shot.player).ToList();
        Assert.NotEmpty(shots);
        Assert.All(shots, shot => Assert.True(shot.Owner.Position.y > bellman.Owner.Position.y + 0.5f));
    }

    [Fact]
    public void A_foe_that_dies_while_its_mud_flies_stays_down()
    {
        ChooseSkill();
        GameLoop.RunFor(0.5f);
        Player.attackMode.ChangeWeaon(null);
        var foe = Foe("泥怪");
        Player.Owner.Position = foe.Owner.Position + new Vector3(4, 0, 0);
        foe.Attack();
        foe.Dead();
        GameLoop.RunFor(2);
        Assert.Equal("death", foe.ani!.StateName);
    }

    [Fact]
    public void A_weapon_that_lets_its_foe_walk_on_shows_the_whole_blow()
    {
        ChooseSkill();
        GameLoop.RunFor(0.5f);
        Player.attackMode.ChangeWeaon(null);
        var (foe, shown) = (Foe("荆犬"), 0);
        Player.Owner.Position = foe.Owner.Position + new Vector3(5, 0, 0);
        foe.ChangeStatus(EnemyStatus.attack);
        var weapon = foe.weaponPart!.weapon!.ca;
        weapon.isAtkStopMove = false;
        for (var wait = 300; wait > 0 && (shown == 0 || foe.ani!.StateName == "atk"); wait--)
        {
            GameLoop.RunFor(Clock.Step);
            shown += foe.ani!.StateName == "atk" ? 1 : 0;
        }
        weapon.isAtkStopMove = true;
        Assert.InRange(shown, 30, 40);
    }

    [Fact]
    public void A_thing_stays_in_the_bag_as_long_as_it_can_be_used()
    {
        ChooseSkill();
        Learn("煤气罐", 1);
        // Has the same trigger.
        Learn("闪光", 1);
        var button = Assert.Single(Arena.itemList);
        for (var uses = Skills.skills.OfType<BlastItemSkill>().Single().useTime; uses > 0; uses--)
        {
            Assert.True(Alive(button));
            button.OnClick();
            GameLoop.RunFor(0.1f);
        }
        Assert.False(Alive(button));
        Assert.False(Skills.skills.OfType<ShockShotSkill>().Single().go_bullet!.Active, "Only copies of the flash are seen.");
    }

    [Fact]
    public void What_is_used_up_or_put_away_can_be_had_again()
    {
        ChooseSkill();
        Learn("煤气罐", 1);
        for (var uses = Skills.skills.OfType<BlastItemSkill>().Single().useTime; uses > 0; uses--)
            Arena.UseItem(41);
        Learn("煤气罐", 1);
        Assert.Equal(1, Skills.CheckSkillLevel(CardId("煤气罐")));
        Assert.False(Arena.UseItem(41));

        Learn("煤铲", 1);
        Learn("劈柴斧", 1);
        Learn("煤铲", 1);
        Assert.IsType<Howitzer>(Player.attackMode.weapon);

        // Nobody needs a second one of what he has.
        Run.GetExp(10);
        Assert.DoesNotContain(Run.randomSkill!.config!.ca.advSkilCardList, row => row.id.id == CardId("煤铲") || row.id.id == CardId("煤气罐"));
        Assert.Contains(Run.randomSkill.config.ca.advSkilCardList, row => row.id.id == CardId("劈柴斧"));
        AssertNothingFailed();
    }

    [Fact]
    public void A_deadly_hit_ends_the_run_once()
    {
        ChooseSkill();
        GameLoop.RunFor(0.1f);
        // A coat keeps out what is weaker, and heals nobody.
        Player.attackMode.defand = 10;
        var hp = Player.hp -= 20;
        Player.Hit(5, enHitType.remote);
        Assert.Equal(hp, Player.hp);
        Player.attackMode.defand = 0;
        Player.Hit(10000, enHitType.remote);
        Player.Hit(10000, enHitType.remote);
        Assert.True(Player.isDeath);
        // The fall is seen before the result, and nothing can be pressed meanwhile.
        var result = World.Find("ResultPanel")!;
        GameLoop.RunFor(0.4f);
        Hand.Tap(Key.Escape);
        Hand.Tap(Key.Return);
        Assert.True(PointerEvents.AtMiddleOf(World.Find("Leave")!)?.IsUnder(result));
        Assert.Equal((0, false), (result.Get<CanvasGroup>()!.Alpha, PlayerDataManager.Inst is null));
        GameLoop.RunFor(0.6f);
        Assert.Equal(1, result.Get<CanvasGroup>()!.Alpha);
        Hand.Tap(Key.Return);
        GameLoop.RunFor(5);
        Assert.Equal("Main", CBus.Instance.currentScene);
        AssertNothingFailed();
    }

    [Fact]
    public void A_boss_goes_to_the_phase_that_its_health_has_come_to()
    {
        ChooseSkill();
        GameLoop.RunFor(0.5f);
        var bellman = Foe("敲钟人");
        Assert.Equal("敲钟人", bellman.statusPart!.curSta!.idCN);
        bellman.Hit(bellman.hpMax / 2, enHitType.buff);
        Assert.Equal("敲钟人发怒", bellman.statusPart.curSta.idCN);
        bellman.Hit(-1000, enHitType.buff);
        Assert.Equal((bellman.hpMax, $"{bellman.hpMax}/{bellman.hpMax}"), (bellman.hp, Run.lbl_enemyhp!.Text));

        // The boss continues from its place, calls other foes, and finally throws its wheel.
        Player.attackMode.isInvincible = true;
        Player.attackMode.ChangeWeaon(null);
        Player.Owner.Position = bellman.Owner.Position + new Vector3(0, 0, 3);
        var before = bellman.master!.group!.advEnemyProducts.Count;
        GameLoop.RunFor(3);
        Assert.Equal(before + 2, bellman.master.group.advEnemyProducts.Count);
        bellman.Hit(bellman.hpMax * 0.8f, enHitType.buff);
        Player.Owner.Position = bellman.Owner.Position + new Vector3(0, 0, 2);
        GameLoop.RunFor(2);
        Assert.Equal(3, Assert.IsType<EnemyLoopRangeWeapon>(bellman.weaponPart!.weapon).bullets.Count);
        Lua("Arena.Leave()");
        GameLoop.RunFor(5);
        AssertNothingFailed();
    }

    [Fact]
    public void A_mine_offers_itself_and_is_dug_out()
    {
        ChooseSkill();
        GameLoop.RunFor(0.5f);
        var mine = World.FindFirst<Crystal>()!;
        Player.Owner.Position = mine.Owner.Position + new Vector3(1, 1, 0);
        GameLoop.RunFor(1);
        Assert.True(Player.curMine?.mineCnt == 3);
        Assert.True(Arena.go_mine!.Active);
        // A rod can be used there, too.
        Player.ChangeMode(enModeType.fish);
        GameLoop.RunFor(0.1f);
        var cast = Arena.go_modeui[(int)enModeType.fish];
        Assert.Same(cast, PointerEvents.AtMiddleOf(cast)?.GetAbove<Button>()?.Owner);
        Player.ChangeMode(enModeType.attack);
        Player.Owner.Position += new Vector3(0, 0, 8);
        GameLoop.RunFor(0.1f);
        Assert.False(Arena.go_mine.Active);
        Player.Owner.Position = mine.Owner.Position + new Vector3(1, 1, 0);
        GameLoop.RunFor(1);

        // A player who gives up at once can run.
        var start = Player.Owner.Position;
        Arena.SetMineMode();
        GameLoop.RunFor(0.05f);
        Player.ChangeMode(enModeType.attack);
        WalkUp();
        Assert.True(Vector3.Distance(start, Player.Owner.Position) > 1.2f);
        Player.Owner.Position = start;
        GameLoop.RunFor(1);

        // Something stands on his side of the mine. He is still walking away, and presses twice.
        var (ways, right) = (Arena.mapCreator!.builder!, new Vector3(1, 0, 1));
        mine.Owner.Position = Arena.mapCreator.tileDic.Keys.First(place => ways.HasRoomAt(place) && !ways.HasRoomAt(place - right) && ways.HasRoomAt(place + right));
        Player.Owner.Position = mine.Owner.Position + Vector3.Up - right * 0.2f;
        Input.SetKey(Key.W, true);
        GameLoop.RunFor(0.15f);
        Hand.Tap(Key.E);
        Hand.Tap(Key.E);
        Input.SetKey(Key.W, false);
        Assert.IsType<MineMode>(Player.curMode);
        GameLoop.RunFor(1);
        Assert.NotEqual("move", Player.ani!.StateName);
        // The player stands to its left or right on the screen, where the strokes go.
        var away = Player.Owner.Position - mine.Owner.Position;
        Assert.Equal(0.99f, away.x, 0.01f);
        Assert.Equal(0.99f, away.z, 0.01f);
        GameLoop.RunFor(2.5f);
        Assert.IsType<AttackMode>(Player.curMode);
        Assert.False(mine.Owner.Active);
        AssertNothingFailed();
    }

    [Fact]
    public void Fish_bite_at_the_water_and_get_away_from_whoever_is_slow()
    {
        ChooseSkill();
        GameLoop.RunFor(0.5f);
        Player.attackMode.isInvincible = true;
        var water = Arena.mapCreator!.tileDic.First(tile => tile.Value.tileType == TileType.Water).Key;
        Player.ChangeMode(enModeType.fish);
        Arena.FishButton();
        GameLoop.RunFor(0.1f);
        Assert.Equal((enFishMode.idle, true), (Player.fishMode.curMode, Arena.go_modeui[(int)enModeType.fish].Active));

        Player.Owner.Position = water + Vector3.Up;
        Arena.FishButton();
        GameLoop.RunFor(0.1f);
        // The float follows the swing of the rod.
        Assert.Equal((true, false, null), (IsHeard("shovel_swing"), IsHeard("notice"), World.Find("Float(Clone)")));
        WaitFor(enFishMode.catchFish);
        GameLoop.RunFor(0.1f);
        Assert.Equal((true, true), (IsHeard("notice"), World.Find("Float(Clone)/Ring") is not null));
        WaitFor(enFishMode.fail);
        GameLoop.RunFor(0.1f);
        Assert.NotNull(World.Find("Float(Clone)"));
        WaitFor(enFishMode.idle);
        Assert.Null(World.Find("Float(Clone)"));
        // Nor does one bite at once.
        Arena.FishButton();
        Arena.FishButton();
        WaitFor(enFishMode.idle);
        Assert.Equal(0, Run.found[1]);

        // On the hook it waits for the answer to a question.
        Arena.FishButton();
        WaitFor(enFishMode.catchFish);
        Lua("Arena.AskToLeave()");
        GameLoop.RunFor(3);
        Hand.Tap(Key.Escape);
        GameLoop.RunFor(0.1f);
        Arena.FishButton();
        GameLoop.RunFor(0.1f);
        Assert.Equal((1, 1L), (Run.found[1], Lua("return PlayerData.Num(11400016)")));
        WaitFor(enFishMode.idle);
        AssertNothingFailed();
    }

    [Fact]
    public void A_jar_catches_fireflies_where_it_lands_and_comes_back()
    {
        ChooseSkill();
        GameLoop.RunFor(0.5f);
        Player.attackMode.isInvincible = true;
        Player.ChangeMode(enModeType.creature);
        Arena.OnClickThrow();
        Arena.OnReleaseThrow();
        GameLoop.RunFor(0.1f);
        Assert.True(IsHeard("shovel_swing"));
        Assert.False(Player.captureMode.go_ball!.Active);
        for (var tenths = 0; World.FindFirst<CreatureNet>() is null; tenths++)
        {
            Assert.True(tenths < 30, "The jar never lands.");
            GameLoop.RunFor(0.1f);
        }
        var firefly = World.FindFirst<Creature>()!;
        firefly.Owner.Position = World.FindFirst<CreatureNet>()!.Owner.Position;
        GameLoop.RunFor(1.5f);
        Assert.False(Alive(firefly));
        Assert.True(Run.found[2] > 0);

        GameLoop.RunFor(3);
        Assert.Same(Player.captureMode.go_ball, Assert.Single(World.FindAll<CaptureBall>(includeInactive: true)).Owner);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(enModeType.fish)]
    [InlineData(enModeType.creature)]
    public void Whoever_stops_while_changing_tools_stands_still(enModeType tool)
    {
        ChooseSkill();
        Player.ChangeMode(tool);
        Player.ChangeMode(enModeType.attack);
        Input.SetKey(Key.W, true);
        GameLoop.RunFor(0.2f);
        Assert.Equal("move", Player.ani!.StateName);
        Player.ChangeMode(tool);
        Input.SetKey(Key.W, false);
        GameLoop.RunFor(0.1f);
        Assert.Equal("idle", Player.ani.StateName);
    }

    [Fact]
    public void Whoever_holds_the_jar_walks_as_always_and_throws_at_the_nearest_firefly()
    {
        ChooseSkill();
        GameLoop.RunFor(0.5f);
        Player.attackMode.isInvincible = true;
        var withLamp = WalkUp();
        Player.ChangeMode(enModeType.creature);
        Arena.SetCaptureMode();
        Player.Owner.LookAt(Player.Owner.Position + Vector3.Forward);
        Assert.True(Vector3.Distance(withLamp, WalkUp()) < 0.2f);

        if (JarAim.From(Player.Owner.Position) is null)
            World.FindFirst<Creature>()!.Owner.Position = Player.Owner.Position + new Vector3(0, 0, -3);
        GameLoop.RunFor(0.3f);
        var firefly = JarAim.From(Player.Owner.Position)!;
        // One that is caught already disappears into its jar.
        firefly.Owner.LocalScale = Vector3.One * 0.5f;
        Assert.NotSame(firefly, JarAim.From(Player.Owner.Position));
        firefly.Owner.LocalScale = Vector3.One;
        Arena.OnClickThrow();
        Arena.OnReleaseThrow();
        GameLoop.RunFor(1.5f);
        Assert.False(Alive(firefly));
        AssertNothingFailed();
    }

    [Fact]
    public void Whoever_fights_the_boss_sees_him_from_hat_to_hem()
    {
        ChooseSkill();
        GameLoop.RunFor(0.5f);
        Player.attackMode.isInvincible = true;
        var boss = Foe("敲钟人");
        Player.Owner.Position = boss.Owner.Position + new Vector3(-5.5f, 0, 5.5f);
        GameLoop.RunFor(3);
        var camera = World.Find("Camera")!.Get<Camera>()!;
        var hat = boss.Owner.Position + Vector3.Up * 3.7f;
        Assert.All([Player.Owner.Position, boss.Owner.Position, hat], place => Assert.InRange(camera.WorldToScreen(place).y / Screen.Height, 0.1f, 1));
    }

    [Fact]
    public void The_way_out_opens_when_the_boss_has_fallen()
    {
        ChooseSkill();
        GameLoop.RunFor(0.5f);
        var firstStart = Arena.mapCreator!.playerPos;
        Lua("noted = 0 local note = CommonTips.Note function CommonTips.Note(words) noted = noted + 1 note(words) end");
        Foe("敲钟人").Hit(1000, enHitType.buff);
        GameLoop.RunFor(0.1f);
        // Shots may still be on their way, and lights lie about.
        Player.Hit(1000, enHitType.remote);
        Run.GetExp(Run.expMax);
        GameLoop.RunFor(1.4f);
        Assert.Equal((true, 3, 1), (Arena.door!.Active, Run.found[2], Run.lv));
        // The hint waits until she can leave.
        Player.Owner.Position += new Vector3(2, 0, 0);
        GameLoop.RunFor(1.5f);
        Assert.Null(World.Find("Txt_Gate"));
        GameLoop.RunFor(33.5f);
        Assert.NotNull(World.Find("Txt_Gate"));
        Assert.Empty(Arena.enemiesList);
        Assert.False(Player.isDeath);
        Player.Owner.Position = Arena.door.Position;
        GameLoop.RunFor(0.2f);
        Assert.Equal(1, World.Find("ResultPanel")!.Get<CanvasGroup>()!.Alpha);

        Arena.ChangeScene();
        GameLoop.RunFor(0.5f);
        Assert.Equal((1, 0), (Run.lv, Run.cur));
        Assert.NotEqual(firstStart, Arena.mapCreator!.playerPos);
        // The first find of each run is named.
        Run.TakeRes(2, 1);
        Assert.Equal(2, Convert.ToInt32(Lua("return noted")));

        // Whoever stands where the way out opens sees it first.
        ChooseSkill();
        GameLoop.RunFor(0.5f);
        var health = Player.hp;
        Player.Hit(20, enHitType.remote);
        Assert.True(Player.hp < health);
        Player.Owner.Position = Arena.door!.Position;
        Foe("敲钟人").Hit(1000, enHitType.buff);
        GameLoop.RunFor(3);
        Assert.False(Player.levelManager!.isResultShown);
        GameLoop.RunFor(1);
        Assert.True(Player.levelManager.isResultShown);
        AssertNothingFailed();
    }

    [Fact]
    public void Whoever_plays_well_learns_something_within_half_a_minute()
    {
        KX.Basic.Random.Repeat(1);
        var hand = new Fights.WoodHand();
        for (var end = Clock.RealNow + 30; Run.lv < 2; hand.Play())
            Assert.True(Clock.RealNow < end, $"It took only {Run.cur} lights.");
        Assert.False(Run.go_enemyhp!.Active);
        Player.Owner.Position = Foe("敲钟人").Owner.Position + new Vector3(0, 0, 5);
        ChooseSkill();
        GameLoop.RunFor(0.1f);
        Assert.True(Run.go_enemyhp.Active);
        Foe("敲钟人").Hit(1000, enHitType.buff);
        GameLoop.RunFor(0.1f);
        Assert.False(Run.go_enemyhp.Active);
        AssertNothingFailed();
    }

    [Fact]
    public void The_offer_gives_way_to_a_loading_screen()
    {
        Lua("Travel('Main', 'Wood', 'Saltlamp')");
        GameLoop.RunFor(8);
        Assert.Equal("Main", CBus.Instance.currentScene);
        AssertNothingFailed();
    }

    [Fact]
    public void Behind_the_result_nobody_fights_on_and_nothing_is_offered()
    {
        ChooseSkill();
        GameLoop.RunFor(0.5f);
        var bellman = Foe("敲钟人");
        Run.GetExp(9);
        Lua("CS.EndlessManager.Inst.gameManager.c_player.levelManager:ShowResult()");
        bellman.Hit(1000, enHitType.buff);
        Run.GetExp(10);
        GameLoop.RunFor(2);
        Assert.Equal((false, false), (bellman.isDeath, Run.randomSkill!.Owner.Active));

        // A prompt may still be open above the arena.
        Lua("CommonTips.Ask { text = 'Well?', yes = 'Yes', no = 'No' }");
        GameLoop.RunFor(0.5f);
        Hand.Tap(Key.Escape);
        GameLoop.RunFor(0.5f);
        Assert.Equal("endless", CBus.Instance.currentScene);
        Assert.False(Panels.IsPanelOpened("UI/Common/Prompt"));
        Hand.Tap(Key.Escape);
        GameLoop.RunFor(5);
        Assert.Equal("Main", CBus.Instance.currentScene);
        AssertNothingFailed();
    }

    [Fact]
    public void Whoever_leaves_may_still_stay()
    {
        ChooseSkill();
        GameLoop.RunFor(0.2f);
        var level = Player.levelManager!;
        level.CountDownRevival();
        GameLoop.RunFor(1.5f);
        Assert.Equal("0", level.textCountRevival!.Text);
        level.CloseRevival();
        GameLoop.RunFor(2);
        Assert.Equal("endless", CBus.Instance.currentScene);

        // In slow frames, several steps pass between two checks of an arena that is closing.
        level.CountDownRevival();
        for (var frame = 0; frame < 40; frame++)
        {
            Engine.Background.Settle();
            GameLoop.Frame(0.25);
        }
        Assert.Equal("Main", CBus.Instance.currentScene);
        AssertNothingFailed();
    }

    [Fact]
    public void Every_card_on_offer_can_be_learned_and_grow()
    {
        ChooseSkill();
        GameLoop.RunFor(0.5f);
        foreach (var row in Run.randomSkill!.config!.ca.advSkilCardList)
        {
            Skills.AddSkill(row.id.id);
            Skills.AddSkill(row.id.id);
            GameLoop.RunFor(0.1f);
        }
        GameLoop.RunFor(3);
        AssertNothingFailed();
    }

    [Fact]
    public void Cards_teach_skills_and_make_them_stronger()
    {
        Skills.skills.Clear();
        Learn("侧灯", 2);
        Assert.Equal((2, 1), (Player.sideCnt, Skills.skills.Count));
        Assert.Equal("侧灯:2|", Skills.GetAllSkill().Replace("Side Lamps", "侧灯"));
        var shots = CBus.Instance.GetFactory(nameof(AdvBulletFactory))!.Products;
        var before = shots.Count();
        Player.attackMode.weapon!.Attack();
        // One straight ahead, and two on each side
        Assert.Equal(before + 5, shots.Count());

        Learn("快手", 3);
        Assert.Equal(0.13f, Player.attackMode.cdDown, 3);

        Learn("绕灯", 1);
        Learn("添灯", 1);
        var balls = (BallSkill)Skills.skills.Find(skill => skill is BallSkill)!;
        Assert.Equal([0, 180], balls.ballList.Select(ball => (int)MathF.Round(ball.go_fx!.LocalEulerAngles.y)));
        ChooseSkill();
        GameLoop.RunFor(0.5f);
        Assert.InRange(balls.ballList[0].go_fx!.LocalEulerAngles.y, 10, 170);
        AssertNothingFailed();
    }

    [Fact]
    public void Each_card_that_is_chosen_helps_at_once_and_is_offered_as_long_as_it_does()
    {
        bool Choose(string card)
        {
            Run.GetExp(Run.expMax);
            var isOffered = Run.randomSkill!.config!.ca.advSkilCardList.Exists(row => row.id.id == CardId(card));
            Run.randomSkill.resultSkill[0] = CardId(card);
            ChooseSkill();
            return isOffered;
        }
        ChooseSkill();
        Skills.skills.Clear();
        foreach (var (card, damage) in new[] { ("刺灯", 4), ("刺灯", 8), ("尖刺", 14), ("旺火", 18) })
        {
            Choose(card);
            var lights = Skills.skills.OfType<SpikeBallSkill>().Single().ballList;
            Assert.Equal((card, damage), (card, lights.Sum(static light => (int)light.go_fx!.GetBelow<Bullet>()!.damage)));
        }

        Player.hp = 1;
        foreach (var (card, times) in new[] { ("添灯", 1), ("火星", 1), ("铁皮围裙", 1), ("饼干", 1), ("膏药", 2), ("擦灯", 3) })
            Assert.Equal((card, times), (card, Enumerable.Range(0, 5).TakeWhile(_ => Choose(card)).Count()));
        AssertNothingFailed();
    }

    [Fact]
    public void An_ally_that_is_hit_shows_it_for_a_moment()
    {
        ChooseSkill();
        Learn("发条蜂", 1);
        GameLoop.RunFor(0.1f);
        World.FindFirst<Aliy>()!.Hit(5, enHitType.meetle);
        Assert.NotNull(World.Find("hitted(Clone)"));
        GameLoop.RunFor(0.3f);
        Assert.Null(World.Find("hitted(Clone)"));
        AssertNothingFailed();
    }

    [Fact]
    public void The_apron_needs_a_rest_before_and_after_it_helps()
    {
        ChooseSkill();
        Skills.skills.Clear();
        Learn("铁皮围裙", 1);
        Player.attackMode.isInvincible = true;
        var apron = (BlockSkill)Skills.skills[0];
        Assert.Equal([0, 1, 1, 0, 0, 1], new[] { 2.8f, 0.3f, 0.8f, 0.3f, 2.8f, 0.3f }.Select(seconds =>
        {
            GameLoop.RunFor(seconds);
            apron.Cast();
            return Player.attackMode.defandPercent;
        }));
        apron.Cancel();
        Assert.Null(World.Find("Halo(Clone)"));
    }

    [Theory]
    [InlineData("煤铲", typeof(Howitzer), "fall", 0.8f)]
    [InlineData("煤铲", typeof(Howitzer), "fall", 5.8f)]
    [InlineData("测量弓", typeof(Snipe), "bow_loose")]
    [InlineData("信号灯", typeof(LaserGun), "lamp_flare")]
    [InlineData("风箱", typeof(Flamethrower), "steam")]
    // From beyond the reach of a mote
    [InlineData("风箱", typeof(Flamethrower), "steam", 5.5f)]
    [InlineData("劈柴斧", typeof(FlyAxe), "shovel_swing")]
    public void What_the_crew_lends_is_heard_and_hurts_whoever_is_near(string card, Type weapon, string sound, float distance = 2)
    {
        ChooseSkill();
        GameLoop.RunFor(0.5f);
        Skills.skills.Clear();
        Learn(card, 1);
        Assert.IsType(weapon, Player.attackMode.weapon);
        Player.attackMode.isInvincible = true;
        var (mire, isHeard) = (Foe("泥怪"), false);
        for (var tenths = 0; mire.hp > mire.ca!.hp - 10 || !isHeard; tenths++)
        {
            Assert.True(tenths < 80, $"It still has {mire.hp}, and {sound} was {(isHeard ? "" : "not ")}heard.");
            Player.Owner.Position = mire.Owner.Position + new Vector3(distance, 0, 0);
            GameLoop.RunFor(0.1f);
            isHeard |= IsHeard(sound);
        }
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("风箱", 2)]
    // Out of the range of the lamp
    [InlineData("野火", 9)]
    public void Fire_hurts_as_much_at_half_the_frame_rate(string card, float distance)
    {
        ChooseSkill();
        GameLoop.RunFor(0.5f);
        Skills.skills.Clear();
        Learn(card, 1);
        Player.attackMode.isInvincible = true;
        var mire = Foe("泥怪");
        var place = mire.Owner.Position;
        Arena.enemiesList.RemoveAll(unit => unit.ctrl != mire);
        float Burn(int rate)
        {
            mire.hp = 10_000;
            for (var frame = 0; frame < 20 * rate; frame++)
            {
                (mire.Owner.Position, Player.Owner.Position) = (place, place + new Vector3(distance, 0, 0));
                GameLoop.Frame(1.0 / rate);
            }
            return 10_000 - mire.hp;
        }
        // The first flames take a while to come.
        Burn(60);
        var usual = Burn(60);
        Assert.InRange(Burn(30), usual * 0.8f, usual * 1.2f);
    }

    [Fact]
    public void A_burst_pauses_after_each_round()
    {
        ChooseSkill();
        GameLoop.RunFor(0.5f);
        var weapon = new EnemyNormalWeapon(new EnemyNormalWeaponCA
        {
            shootType = "Fan",
            shootAngle = 30,
            shootDeltaTime = 2,
            bulletCountEvery = 3,
            bulletMax = 6,
            clipMax = 1,
            bulletid = new() { id = 71000101 },
        })
        { master = Foe("敲钟人") };
        Assert.Equal([-15, 5, 25], Enumerable.Range(0, 3).Select(bullet => (int)weapon.AngleOf(bullet)!));

        Assert.True(weapon.Attack());
        var shots = new List<int>();
        for (var step = 1; weapon.isAttackMode; step++)
        {
            var left = weapon.curBullet;
            OEF.Instance.Update();
            shots.Add(weapon.curBullet < left || !weapon.isAttackMode ? step : 0);
        }
        Assert.Equal([3, 6, 9, 15, 18, 21, 27], shots.Where(step => step > 0));
        Assert.False(weapon.CheckClip());
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(2)]
    // Mud that bursts at the glass
    [InlineData(1.25f)]
    public void A_glass_shield_sends_shots_back_from_every_side(float distance)
    {
        ChooseSkill();
        Skills.skills.Clear();
        Learn("灯罩", 1);
        GameLoop.RunFor(7.5f);
        Player.attackMode.isInvincible = false;
        // Beside a tree, which shots may touch in the same frame
        var tree = World.FindAll<Collider>().First(static collider => collider.Owner.Tag == "Wall").Owner;
        Player.Owner.Position = tree.Position + new Vector3(0.7f, 0, 0.7f);
        foreach (var unit in Arena.enemiesList)
            unit.view!.Position = new(500, 1, 500);
        var hp = Player.hp;
        for (var turn = 0; turn < 360; turn += 30)
        {
            var from = Quaternion.AngleAxis(turn, Vector3.Up) * Vector3.Forward;
            var shot = (AdvBullet)Partner.Factory<AdvBulletFactory>().Produce(71000101)!;
            shot.view!.SetParent(null);
            shot.view.Position = Player.Owner.Position + new Vector3(0, 0.5f, 0) + from * distance;
            shot.view.Rotation = Quaternion.LookRotation(-from);
            shot.SetBulletData(1);
        }
        for (var frame = 0; frame < 12; frame++)
            GameLoop.Frame(1 / 12.0);
        Assert.Equal(hp, Player.hp);
    }

    /// <summary>What factories have made and what runs with the steps. Music comes and goes, and mines are chosen at random.</summary>
    private static string Running() => string.Join('\n',
        CBus.Instance.FactoryDic.Values.Where(factory => factory is not SoundFactory).SelectMany(factory => factory.Products).Concat(OEF.Instance.Owners)
            .Where(one => one is not (Sound or MineEvent)).GroupBy(one => (one as Product)?.GetDebugInfo() ?? one.GetType().Name)
            .Select(group => $"{group.Count()} {group.Key}").Order());

    private static void WaitFor(enFishMode mode)
    {
        for (var tenths = 0; Player.fishMode.curMode != mode; tenths++)
        {
            Assert.True(tenths < 80, $"It stays at {Player.fishMode.curMode}.");
            GameLoop.RunFor(0.1f);
        }
    }

    private static Vector3 WalkUp()
    {
        var start = Player.Owner.Position;
        Input.SetKey(Key.W, true);
        GameLoop.RunFor(0.5f);
        Input.SetKey(Key.W, false);
        GameLoop.RunFor(0.1f);
        return (Player.Owner.Position - start).Normalized;
    }

    private static void ChooseSkill() => Run.randomSkill!.skills[0].btn!.Click();

    private static void Learn(string card, int times)
    {
        for (var time = 0; time < times; time++)
            Skills.AddSkill(CardId(card));
    }

    private static int CardId(string card) => CBus.Instance.GetFactory(nameof(AdvSkillCardFactory))!.GetCA(card, false)!.id;

    private static Enemy Foe(string name) => Arena.enemiesList.Find(unit => unit.ca.idCN == name)!.ctrl!;
}
