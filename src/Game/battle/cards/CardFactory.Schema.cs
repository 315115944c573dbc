using System.Xml;

public partial class CardFactory
{
    private const string Basic = "基础卡牌";
    private const string Random = "随机动作卡牌";
    private const string Charged = "充能牌";
    private const string NoAction = "无动作卡";
    private const string Unset = "未配置";

    public override void RegMods()
    {
        base.RegMods();
        RegMod(Basic, typeof(Card), typeof(CardCA));
        RegMod(Random, typeof(CardRandomAction), typeof(CardRandomActionCA));
        RegMod(Charged, typeof(CardCharge), typeof(CardChargeCA));
        RegMod(NoAction, typeof(CardNoAction), typeof(CardNoActionCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var all = new ModSchema(this, "");
        RegLooks(all);
        all.Choice<Enum_Cards.CardType>("cardType", "卡牌类型");
        all.Reference("sameCardGroupId", "相同卡牌组", nameof(TagFactory));
        new ModSchema(this, $"{Basic},{Charged}").Reference("actionId", "动作", nameof(UnitActionFactory));
        RegBuffs(all);
        RegPlay(all);
        RegEffects(all);
        RegTags(all);
        all.Flag("isCostX", "是否是X牌", "False");
        all.Flag("isUseInHand", "入手自动使用", "false");
        all.Flag("isNotDiscard", "无法被丢弃", "false");
        RegRandom(new ModSchema(this, Random));
        RegCharge(new ModSchema(this, Charged));
        RegNoAction(new ModSchema(this, NoAction));
        all.Line("end");
    }

    public string ShowTagDetail(XmlElement row) => RecordText.NameOf(row, "tagId", nameof(TagFactory));

    public string ShowTargetTagDetail(XmlElement row) => RecordText.NameOf(row, "tagId", nameof(TagFactory));

    public string RandomActionShowDetail(XmlElement row) =>
        ActionOf(row) is { } action ? $"动作：{action} - 权重：{row["weight_SN"]?.InnerText}" : Unset;

    public string ChangeActionShowDetail(XmlElement row) =>
        ActionOf(row) is { } action ? $"{row["charge"]?.InnerText},{row["cost_SN"]?.InnerText}:{action}" : Unset;

    /// <summary>Numbers the cards of a chain in the config editor, from the one on which the button was pressed.</summary>
    public void CountChargeLink(XmlElement element)
    {
        var chain = new List<XmlElement>();
        for (var row = element; row is not null && !chain.Contains(row); row = NextInChain(row))
        {
            Cell(row, "currentCharge").InnerText = chain.Count.ToString();
            chain.Add(row);
        }
        foreach (var row in chain)
            Cell(row, "chargeTotal").InnerText = (chain.Count - 1).ToString();
    }

    private static string? ActionOf(XmlElement row) =>
        row["actionId"]?.InnerText is { Length: > 0 } id ? RecordText.NameOf(id, nameof(UnitActionFactory)) : null;

    private static XmlElement Cell(XmlElement row, string name) =>
        row[name] ?? (XmlElement)row.AppendChild(row.OwnerDocument.CreateElement(name))!;

    private static XmlElement? NextInChain(XmlElement row)
    {
        var skills = Partner.Factory<SkillFactory>();
        if (!int.TryParse(row["chargeSkillId"]?.InnerText, out var skillId) || !skills.HasRecord(skillId))
            return null;
        var card = skills.GetCA<SkillActiveCA>(skillId)!.cardID.id;
        return row.ParentNode?.ChildNodes.OfType<XmlElement>().FirstOrDefault(other => other.GetAttribute("id") == card.ToString());
    }

    private static void RegLooks(ModSchema schema)
    {
        schema.Translated("name", "名称");
        schema.Flag("isCutIn", "使用CutIn");
        schema.Picture("iconPath", "技能图标素材", "190|161");
        schema.Picture("backPath", "卡背素材", "220|300");
        schema.Picture("roleImgPath", "角色素材|不填就使用Onwer的素材", "220|300");
    }

    private static void RegBuffs(ModSchema schema)
    {
        schema.Reference("inhandBuffId", "入手生效buff", nameof(BuffFactory));
        schema.Reference("inhandOverBuffId", "入手完毕生效buff", nameof(BuffFactory));
        schema.Reference("startBuffId", "使用生效buff", nameof(BuffFactory));
        schema.Reference("discardBuffId", "弃牌生效buff", nameof(BuffFactory));
        schema.Reference("discardBySkillBuffId", "技能弃牌buff", nameof(BuffFactory));
        schema.Reference("banishBuffId", "放逐生效Buff", nameof(BuffFactory));
    }

    private static void RegPlay(ModSchema schema)
    {
        schema.Choice<Enum_Cards.Color>("color", "卡牌颜色");
        schema.Exact("cost_SN", "费用");
        schema.Choice<Enum_Cards.AttackAreaType>("atkAreaType", "技能范围类型");
        schema.Flag("isNoCD", "无视CD");
        schema.Choice<Enum_Cards.AttackAreaColor>("atkAreaColor", "检测区域颜色");
        schema.Choice<Enum_Unit.ViewStatus>("targetColor", "检测目标颜色");
        schema.Line("目标类型相关");
    }

    private static void RegEffects(ModSchema schema)
    {
        schema.Reference("disappearEffectId", "消失特效", nameof(EffectFactory));
        schema.Reference("appearEffectId", "出现特效", nameof(EffectFactory));
        schema.Reference("createEffectId", "印卡特效", nameof(EffectFactory));
        schema.Reference("destroyEffectId", "销毁特效|配了用这里，没配用战斗配置", nameof(EffectFactory));
        schema.Whole("createTweenDelay", "印卡缓动延迟帧数", "30");
    }

    private void RegTags(ModSchema schema)
    {
        RegTagList("tagList", "下方标签列表");
        RegTagList("tagOutsideList", "右侧标签列表");
        schema.List<CardDeriveFVO>("deriveCardList", "衍生卡技能列表", "SkillId");
        schema.Reference("SkillId", "衍生卡技能", nameof(SkillFactory));
        schema.End();

        void RegTagList(string key, string label)
        {
            schema.List<CardTagFVO>(key, label, summary: ShowTagDetail);
            schema.Reference("tagId", "标签", nameof(TagFactory));
            schema.End();
        }
    }

    private void RegRandom(ModSchema schema)
    {
        schema.Line(Random);
        schema.List<CardRandomActionFVO>("randomActionList", "随机动作列表", summary: RandomActionShowDetail);
        schema.Reference("actionId", "动作", nameof(UnitActionFactory));
        schema.Exact("weight_SN", "权重", "1");
        schema.End();
    }

    private void RegCharge(ModSchema schema)
    {
        schema.Line("充能");
        schema.Reference("chargeSkillId", "充能变成的卡牌技能", nameof(SkillFactory));
        schema.Whole("chargeTotal", "总共可充能次数", "0").SetIsDarken(true);
        schema.Whole("currentCharge", "当前充能层数", "0").SetIsDarken(true);
        schema.Button("计算充能链，当前卡牌作为初始卡牌").SetOnEdit(CountChargeLink);
    }

    private void RegNoAction(ModSchema schema)
    {
        schema.Line(NoAction);
        schema.Exact("distance_SN", "攻击距离", "2");
        schema.Exact("radius_SN", "生效半径", "0");
        schema.Line("目标筛选");
        schema.Flag("isUseTargetFilter", "启用目标筛选", "false");
        schema.Choice<Enum_Unit.TargetType>("targetType", "目标类型");
        schema.List<UnitTagFVO>("targetTagList", "筛选标签", summary: ShowTargetTagDetail);
        schema.Reference("tagId", "目标标签", nameof(TagFactory));
        schema.End();
        schema.Choice<Enum_Buff.CheckTagType>("tagType", "检索方式");
        schema.Exact("halfWidth_SN", "1/2宽度", "0");
        TargetFilterSchema.Reg(schema);
    }
}
