/// <summary>Lets the player choose a card of the deck.</summary>
public class BuffChooseDeckCard(BuffChooseDeckCardCA ca) : BuffBase(ca)
{
    public new BuffChooseDeckCardCA ca = ca;

    private int _cardNum;

    public override void CountSkillParam() => _cardNum = snapshot?.GetSkillParamSN(ca.cardNumTag) is >= 1 and var numSN ? SafeMath.SafeNumberToInt(numSN) : ca.cardNum;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        var battle = Partner.Manager<BattleControlManager>();
        (battle.isOpenCardChoosePanel, battle.chooseCardPanelCardNum) = (true, _cardNum);
        return 0;
    }
}
