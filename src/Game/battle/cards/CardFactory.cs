using System.Diagnostics.CodeAnalysis;

/// <summary>Creates the cards of a battle (<see cref="CardProperty"/>) and their behaviour (<see cref="Card"/>).</summary>
public partial class CardFactory : FactoryBase
{
    /// <summary>The id of the record that all cards in battle share; no data file contains it.</summary>
    public const int CardPropertyId = 11;

    private const string Charged = "充能牌";

    internal override bool IsForBattle => true;

    public override void Init()
    {
        base.Init();
        // Every play copies its card, and each copy holds dozens of values.
        _memoryPoolCapacityEach = 50;
        _memoryPoolCapacityTotal = 200;
        nameCN = "卡牌";
        InitCardPropertyCA();
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("基础卡牌", typeof(Card), typeof(CardCA));
        RegMod("随机动作卡牌", typeof(CardRandomAction), typeof(CardRandomActionCA));
        RegMod(Charged, typeof(CardCharge), typeof(CardChargeCA));
        RegMod("无动作卡", typeof(CardNoAction), typeof(CardNoActionCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var withOneAction = string.Join(',', ModNames.Where(name => New(GetMod(name)!.caType) is CardCA { HasOneAction: true }));
        new ModSchema(this, withOneAction, after: nameof(CardCA.sameCardGroupId)).Reference(nameof(CardCA.actionId), "动作", nameof(UnitActionFactory));
        new ModSchema(this, Charged, after: nameof(CardChargeCA.currentCharge)).Button("计算充能链，当前卡牌作为初始卡牌").SetOnEdit(CountChargeLink);
    }

    /// <summary>Creates a card in battle. Without a <see cref="Card"/> it has no behaviour yet.</summary>
    public CardProperty ProduceCardProperty(Card? card)
    {
        var made = (CardProperty)Produce(CardPropertyId)!;
        if (card is null)
            return made;
        made.SetCard(card);
        made.originalSkillID = card.skillCA?.id ?? 0;
        return made;
    }

    /// <summary>Copies the card's current state. The caller recycles the copy.</summary>
    [return: NotNullIfNotNull(nameof(source))]
    public CardProperty? CloneCardProperty(CardProperty? source) => CloneWith(source, source?.card);

    /// <summary>Copies the card's current state, with the given behaviour.</summary>
    [return: NotNullIfNotNull(nameof(source))]
    internal CardProperty? CloneWith(CardProperty? source, Card? card)
    {
        if (source is null)
            return null;
        var copy = ProduceCardProperty(card is null ? null : CloneCard(card));
        copy.Clone(source);
        return copy;
    }

    /// <summary>Creates the card of a skill for a unit; null when the skill has no card.</summary>
    internal Card? ProduceCard(SkillActiveCA skill, Unit? owner)
    {
        if (skill.cardID.id < 1)
            return null;
        var card = (Card)Produce(skill.cardID.id)!;
        card.skillCA = skill;
        card.SetOwner(owner);
        return card;
    }

    private Card CloneCard(Card source)
    {
        var copy = (Card)Produce(source.ca.id)!;
        copy.Clone(source);
        return copy;
    }

    private void InitCardPropertyCA()
    {
        RegMod("Normal", typeof(CardProperty), typeof(CardPropertyCA));
        KeepRecord(CardPropertyId, "Normal", new CardPropertyCA());
        CADic[CardPropertyId].idCN = nameof(CardProperty);
    }
}
