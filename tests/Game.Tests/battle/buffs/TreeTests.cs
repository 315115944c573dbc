namespace Game.Tests.battle.buffs;

public sealed class TreeTests : BuffTest
{
    // 1 and 2 are marks, Y and N are questions that are met or not. Brackets hold branches; "!" is for the owner.
    [Theory]
    [InlineData("1(1 2(1))", 3, 1)]
    [InlineData("Y(1 2 2)", 1, 0)]
    [InlineData("N(1 2 1)", 0, 1)]
    [InlineData("N(1)", 0, 0)]
    [InlineData("1(N(1 Y(2 1)) 2)", 1, 2)]
    [InlineData("0(1 2)", 1, 1)]
    [InlineData("!1(2)", 0, 1)]
    public void A_tree_goes_where_its_questions_lead(string nodes, int first, int second)
    {
        var other = Buff("持续效果", "bForever=True levelMax=99 overlayType=NotChange");
        var (yes, no) = (Buff("判断阵营", "teamType=Enemy"), Buff("判断阵营", "teamType=Ally"));
        var tree = WriteTree(nodes, new() { ['1'] = Mark, ['2'] = other, ['Y'] = yes, ['N'] = no, ['0'] = -1 });
        BeginWithBuffs();
        Assert.Equal(0, Give(tree, Foe));
        Assert.Equal((first, second), (Marks(Foe), Foe.buffSystem.GetBuffLevel(other)));
        Assert.Equal(nodes[0] == '!' ? 1 : 0, Marks(Hero));
    }

    [Fact]
    public void A_branch_for_a_dead_owner_ends()
    {
        var tree = WriteTree("0(!1(1) 1)", new() { ['0'] = -1, ['1'] = Mark });
        BeginWithBuffs();
        Hero.isAlive = false;
        Give(tree, Foe);
        Assert.Equal(1, Marks(Foe));
        Foe.AddBuff(Partner.Factory<BuffFactory>().Produce(tree, null, Values, null, Foe, default, false, 1, -1)!);
        Assert.Equal(2, Marks(Foe));
    }

    [Fact]
    public void An_immune_holder_of_a_question_takes_both_branches()
    {
        var question = Buff("判断暴击", "baseEffect=NegativeEffect");
        var tree = WriteTree("Q(1 1)", new() { ['Q'] = question, ['1'] = Mark });
        var immunity = Buff("免疫效果", "bForever=True immuneEffect=NegativeEffect");
        BeginWithBuffs();
        Give(tree, Foe);
        Assert.Equal(1, Marks(Foe));
        Give(immunity, Foe);
        Give(tree, Foe);
        Assert.Equal(3, Marks(Foe));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 2)]
    public void Extra_attacks_follow_when_a_hit_has_asked_for_them(long active, int marks)
    {
        var hit = Buff("计算自定义数据", "formulaStr=1");
        var extra = WriteTree("1", new() { ['1'] = Mark });
        var tree = WriteTree("H(1)", new() { ['H'] = hit, ['1'] = Mark });
        BeginWithBuffs();
        Values.AddAdditionalBuffID(extra, -1, 1);
        Values.AddAdditionalBuffID(Mark, -1, 1);
        Events.AddListener<BuffBase>(Enum_Event.OnBuffTrigger, buff =>
        {
            if (buff.ca.id == hit)
                buff.snapshot!.SetAttributeBase(active, "ExtraAttackActive", "Number");
        });
        Give(tree, Foe);
        Assert.Equal(marks, Marks(Foe));
    }

    private int WriteTree(string nodes, Dictionary<char, int> ids)
    {
        var text = new System.Text.StringBuilder("<treeRoot>");
        var isOwner = false;
        for (var index = 0; index < nodes.Length; index++)
        {
            var letter = nodes[index];
            if (letter == '!')
                isOwner = true;
            else if (letter == ')')
                text.Append("<_item/>");
            else if (ids.TryGetValue(letter, out var id))
            {
                text.Append($"<_item><targetType>{(isOwner ? "Owner" : "Target")}</targetType><buffId>{id}</buffId></_item>");
                isOwner = false;
                if (index + 1 == nodes.Length || nodes[index + 1] != '(')
                    text.Append("<_item/>");
            }
        }
        return Buff("BUFF树", "", text.Append("</treeRoot>").ToString());
    }

    [Fact]
    public void Extra_attacks_end_with_the_buff_that_adds_them()
    {
        var attack = Buff("附加攻击", "bForever=True", Rows("additionalBuffList", $"additionalBuffId={Mark}"));
        BeginWithBuffs();
        Give(attack, Hero);
        Values.SetSkillRateSN(null, 5);
        Give(attack, Hero);
        Hero.DispelAll();
        StepBuffs(Hero);
        Assert.Empty(Hero.property.snapshot.additionalBuffIDs);
    }
}
