public partial class BattleData
{
    public void RecordSkillInfo(Card? card, SkillFlow skillFlow, long valueSN, bool isSafeNumber)
    {
        if (card is null)
            return;
        if (!battleResult.battleSkillInfoDic.TryGetValue(card.ca.id, out var skill))
            battleResult.battleSkillInfoDic[card.ca.id] = skill = new(card.ca.name, 0, 0, 0, 0, 0, 0, 0, 0, 0);
        var value = ValueOf(valueSN, isSafeNumber);
        switch (skillFlow)
        {
            case SkillFlow.dmg:
                skill.dmg += value;
                break;
            case SkillFlow.heal:
                skill.heal += value;
                break;
            case SkillFlow.findtimes:
                skill.findtimes += value;
                break;
            case SkillFlow.findtargets:
                skill.findtargets += value;
                break;
            case SkillFlow.take:
                skill.take += value;
                break;
            case SkillFlow.use:
                skill.use += value;
                break;
            case SkillFlow.level:
                skill.level = value;
                break;
            case SkillFlow.passivetimes:
                skill.passivetimes += value;
                break;
            case SkillFlow.card_abandon:
                skill.card_abandon += value;
                break;
        }
    }

    /// <summary>Records a played card for the result screen, for the side and for the card's owner.</summary>
    public void RecordUseCardInfo(Card card)
    {
        var cost = SafeMath.SafeNumberToInt(card.Cost_SN);
        var digits = DataManager.Current.battleConfig?.cardCostNormalCA;
        var (onesPath, onesWidth, onesHeight) = Measure(GetNumTextCA(cost % 10, digits));
        var (tensPath, tensWidth, tensHeight) = cost / 10 == 0 ? ("", 0, 0) : Measure(GetNumTextCA(cost / 10, digits));
        // Two digits are centred side by side.
        var shift = cost / 10 == 0 ? 0 : ((digits?.interval ?? 0) + tensWidth) / 2 - tensWidth / 2;
        var info = new RecordCardInfo(
            card.RoleResPath, card.CardTypePath, card.IconResPath, tensPath, tensWidth, tensHeight, -shift, onesPath, onesWidth, onesHeight, shift, card.ca.color != "Black", card.isLeaderCard);
        battleResult.cardOrder.Add(info);
        if (card.owner is { } owner)
            AddCardOrder(owner.ca.id, _teamData.team, info);
    }

    /// <summary>The picture of a digit, or null.</summary>
    public BattleTextBaseCA? GetNumTextCA(int digit, BattleInfoNumberCA? digits) => digits?.DigitOf(digit);

    private void AddCardOrder(int id, Enum_Unit.Side side, RecordCardInfo info)
    {
        if (RolesOf(side).TryGetValue(id, out var role))
            role.cardOrder.Add(info);
    }

    private static (string Path, int Width, int Height) Measure(BattleTextBaseCA? digit) =>
        digit is null ? ("", 0, 0) : (digit.resStr, (int)(digit.scale * digit.width), (int)(digit.scale * digit.height));
}
