public partial class UnitFactory
{
    /// <summary>
    /// Names of mods joined by commas, the form in which a ModSchema is told whom its properties
    /// are for.
    /// </summary>
    private const string Characters = $"{Crew},{Foe}";
    /// <summary>
    /// Foe is left out, so a foe gets no line, subLine or costRestore_SN from RegNumbers, though it
    /// shares PlayerCA with the crew.
    /// </summary>
    private const string Placed = $"{Basic},{Crew},{Called},{System}";

    public override void RegProperties()
    {
        base.RegProperties();
        // The two schemas differ only in whether their properties are exported. A helper below
        // registers through whichever it is given, so moving a property from one to the other
        // changes what is exported and not what the editor offers.
        var all = new ModSchema(this, "", isExported: false);
        var exported = new ModSchema(this, "");
        exported.Translated("name", "名称");
        all.Translated("EnglishName", "英文名称");
        exported.Reference("viewId", "默认皮肤", nameof(UnitViewFactory));
        RegLooks(new ModSchema(this, Characters));
        all.Reference("sideId", "阵营id", nameof(TagFactory), "阵营");
        RegControl(all);
        RegTags(all, new ModSchema(this, Characters, isExported: false));
        RegNumbers(all);
        // Characters need both kinds: the display texts for the special ability aren't exported,
        // while the quality and the lists of cards and equipment are.
        RegCharacter(new ModSchema(this, Characters, isExported: false), new ModSchema(this, Characters));
        RegGrowth(new ModSchema(this, Characters));
        all.Line("重复获得角色转化材料");
        RegRewards(new ModSchema(this, Characters));
        RegActions(all);
        // These flags are fields of UnitCA, yet only basic units and summoned helpers get them as
        // properties.
        RegImmunities(new ModSchema(this, $"{Basic},{Called}", isExported: false));
        RegSummon(new ModSchema(this, Called, isExported: false));
        RegHitArea(all);
    }

    private static void RegLooks(ModSchema schema)
    {
        // What is registered between List and End describes a row, here UnitSkinFVO, and no longer
        // the unit. Each List therefore needs its End before the next property of the unit.
        schema.List<UnitSkinFVO>("skinList", "皮肤列表");
        // The row's field stays unitViewId in C#, while the Python side knows the column as id.
        schema.Reference("unitViewId", "视图", nameof(UnitViewFactory)).SetPythonName("id");
        schema.End();
    }

    private static void RegControl(ModSchema schema)
    {
        schema.Reference("controllerId", "控制器", nameof(ControllerFactory));
        schema.List<BulletControllerFVO>("bulletControllerList", "子弹控制器列表");
        // The name is used a second time without a clash, because it now belongs to a row of
        // BulletControllerFVO. It also points to a different factory than the unit's own
        // controllerId.
        schema.Reference("controllerId", "子弹控制器", nameof(BulletControllerFactory)).SetPythonName("id");
        schema.End();
        schema.Flag("isBoss", "是否是BOSS");
        schema.Flag("isDeadNotDisappear", "死亡不消失|可以用在BOSS上");
        schema.Flag("isFly", "飞行单位");
        schema.Exact("originFlyYSN", "飞行高度|飞行单位有效");
        schema.Exact("randomOffsetFlyYSN", "飞行高度偏移范围|飞行单位有效");
        schema.Flag("flyOnStraight", "沿直线飞行|飞行单位有效");
    }

    /// <summary>
    /// Takes two schemas because the tags for a character's role are for characters only, while the
    /// general tags go to the wider schema. Both lists use the same row type, UnitTagFVO.
    /// </summary>
    private void RegTags(ModSchema schema, ModSchema characters)
    {
        characters.List<UnitTagFVO>("classifyTagList", "定位标签列表");
        characters.Reference("tagId", "标签", nameof(TagFactory));
        characters.End();
        schema.List<UnitTagFVO>("tagList", "标签列表");
        schema.Reference("tagId", "标签", nameof(TagFactory));
        schema.End();
        // Neither argument covers this group, so it gets its own schema: every mod but the system
        // unit can have passive skills.
        var fighters = new ModSchema(this, $"{Basic},{Called},{Characters}", isExported: false);
        fighters.List<UnitPassiveSkillFVO>("passiveSkillList", "被动技能列表");
        fighters.Reference("skillId", "技能", nameof(SkillFactory)).SetPythonName("id");
        fighters.End();
    }

    private void RegNumbers(ModSchema schema)
    {
        // The range is for the editor.
        schema.Exact("hp_SN", "血量|这是对血量的描述", "1000").arg1 = "500~2000:2";
        schema.Exact("def_SN", "防御");
        schema.Exact("atk_SN", "攻击", "10");
        // This default is text for the record. The field in UnitCA takes its own starting value
        // from GameSetting, so the two have to be kept in agreement by hand.
        schema.Exact("atkSpeed_SN", "急速，普攻速度", "100").SetIsDarken(true);
        schema.Exact("luck_SN", "幸运值").SetIsDarken(true);
        var placed = new ModSchema(this, Placed, isExported: false);
        placed.Whole("line", "站位[0,3]", "0");
        placed.Whole("subLine", "二级站位|同一排角色根据这个序号排序", "0");
        // Only the crew can replace the battle's general rate of restoring cost with their own.
        // The flag chooses between that rate and the number below it.
        var crew = new ModSchema(this, Crew, isExported: false);
        crew.Flag("isUseCustomCostRestore", "自定义费用回复|勾上使用下面的配置，不勾使用战斗配置中的数据");
        crew.Exact("costRestorePerFrame_SN", "每帧费用回复").SetIsDarken(true);
        // The handler turns this into the amount for a frame. That second property is registered
        // for the crew alone, and the handler leaves a record without it untouched.
        placed.Exact("costRestore_SN", "每秒费用回复").SetOnEdit(OnCostRestoreEdit);
    }

    private static void RegCharacter(ModSchema schema, ModSchema exported)
    {
        schema.Translated("spName", "特殊能力名称，纯显示");
        schema.Translated("specialGiftDes", "特殊能力描述，纯显示");
        exported.Choice<Enum_Unit.Quality>("quality", "品质，星级");
        // The last argument names columns of the row, separated by #. This list also holds derived
        // cards, which the character's detail screen needs, so it is wider than skillList.
        exported.List<UnitCardFVO>("allSkillList", "全卡列表|包含衍生卡，角色详情需要使用", "skillId#isDerivative");
        exported.Reference("skillId", "技能", nameof(SkillFactory));
        exported.Flag("isDerivative", "衍生卡");
        exported.End();
        // The order of the rows carries meaning: the label asks for the same order as the skills
        // in the potentials. Sorting this list would break that match.
        exported.List<UnitCardFVO>("skillList", "卡牌数量列表|顺序和潜能中技能顺序相同", "skillId#num");
        exported.Reference("skillId", "技能", nameof(SkillFactory));
        exported.Whole("num", "数量", "1");
        exported.End();
        exported.List<UnitNoupgradeSkillFVO>("noUpgradeSkillList", "不可升级技能列表", "num#skillId");
        exported.Reference("skillId", "技能", nameof(SkillFactory)).SetPythonName("id");
        exported.End();
        exported.List<UnitEquipmentSlotFVO>("equipmentSlotList", "装备槽", "tagID");
        // The column is spelled tagID, like the field in UnitEquipmentSlotFVO, and not tagId as in
        // UnitTagFVO.
        exported.Reference("tagID", "装备类型", nameof(TagFactory)).SetPythonName("id");
        exported.End();
    }

    private static void RegGrowth(ModSchema schema)
    {
        schema.Reference("growthId", "成长", nameof(GrowthFactory));
        schema.List<PlayerGrowthTagFVO>("growthTagList", "tag调整列表", "growthTagId");
        // Points to the same factory as growthId, but the last argument narrows the choice to the
        // tag kind of growth.
        schema.Reference("growthTagId", "tag调整", nameof(GrowthFactory), "Tag成长").SetPythonName("id");
        schema.End();
        schema.Line("技能升级相关");
        schema.List<PlayerSkillLvUpFVO>("skillLvUpList", "技能升级配置", "id");
        // The factory is given as a plain string, so the compiler won't notice if its name
        // changes.
        schema.Reference("id", "技能升级配置", "SkillLvUpFactory").SetPythonName("id");
        schema.End();
        schema.Line("突破");
        schema.List<PlayerBreakThroughFVO>("breakthroughList", "突破列表", "breakthroughId");
        schema.Reference("breakthroughId", "突破", nameof(BreakthroughFactory)).SetPythonName("id");
        schema.End();
        // The heading states a rule for the data: awakenings open one talent each, in order. The
        // sequence of rows in the awakening list therefore matters.
        schema.Line("觉醒按顺序开启一条天赋");
        schema.List<PlayerAwakeFVO>("awakeList", "觉醒列表", "awakeId");
        schema.Reference("awakeId", "觉醒", nameof(AwakeFactory)).SetPythonName("id");
        schema.End();
        schema.List<PlayerTalentFVO>("talentList", "天赋列表", "talentId");
        schema.Reference("talentId", "天赋", nameof(TalentFactory)).SetPythonName("id");
        schema.End();
    }

    private static void RegRewards(ModSchema schema)
    {
        // What a character turns into when drawn again. UnitFactory.RewardShowDetail reads the
        // same id and num from a row to show it as text.
        schema.List<PlayerRewardFVO>("rewardList", "重复抽取转化道具", "id#num");
        schema.Reference("id", "材料", nameof(SourceMaterialFactory));
        schema.Whole("num", "数量", "0");
        schema.End();
    }

    private static void RegActions(ModSchema schema)
    {
        schema.Line("基础动作");
        // These eight names must match the fields of UnitCA, whose GetBattleResPath preloads the
        // same eight actions.
        schema.Reference("actionStandID", "站立", nameof(UnitActionFactory));
        schema.Reference("actionMoveID", "走路", nameof(UnitActionFactory));
        schema.Reference("actionAttackedID", "受击鞠躬", nameof(UnitActionFactory));
        schema.Reference("actionAttackedBackID", "受击后仰", nameof(UnitActionFactory));
        schema.Reference("actionKnockUpID", "击飞", nameof(UnitActionFactory));
        schema.Reference("actionStunID", "昏迷", nameof(UnitActionFactory));
        schema.Reference("actionDeadID", "死亡", nameof(UnitActionFactory));
        schema.Reference("actionVictoryID", "胜利庆祝", nameof(UnitActionFactory));
    }

    private static void RegImmunities(ModSchema schema)
    {
        schema.Flag("isNeutral", "中立生物");
        // The labels tell the next three apart: the first blocks enemies' aim and area effects,
        // the other two block only being chosen as a target.
        schema.Flag("isCantBeHit", "不能被敌人上BUFF|不会被敌人选中，不会被敌人AOE，可以被友军击中");
        schema.Flag("isImmuneAlly", "不被友军选中|不会被友军选为目标，可以被AOE");
        schema.Flag("isImmuneEnemy", "不被敌人选中|不会被敌人选为目标，可以被AOE");
    }

    private static void RegSummon(ModSchema schema)
    {
        // The last argument limits the choice to one kind of buff record. SummonCA preloads all
        // three.
        schema.Reference("ownerDeadAddBuffID", "召唤者死亡添加buff", nameof(BuffFactory), "BUFF树");
        schema.Reference("deadAddBuffToOwner", "死亡给召唤者添加buff", nameof(BuffFactory), "BUFF树");
        schema.Reference("fightEndBuffId", "战斗结束执行的Buff", nameof(BuffFactory), "BUFF树");
    }

    private static void RegHitArea(ModSchema schema)
    {
        schema.Line("碰撞区");
        // The point where hits land is separate from the area that follows, which is given by its
        // centre and half its size on each axis.
        schema.Exact("hitPointX_SN", "受击点X");
        schema.Exact("hitPointY_SN", "受击点Y");
        schema.Exact("hitAreaX_SN", "碰撞区中心X");
        schema.Exact("hitAreaY_SN", "碰撞区中心Y");
        schema.Exact("hitAreaHalfWidth_SN", "碰撞区半宽");
        schema.Exact("hitAreaHalfHeight_SN", "碰撞区半高");
    }
}
