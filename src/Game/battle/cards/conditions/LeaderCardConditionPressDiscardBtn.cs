/// <summary>Counts how often the hand is thrown away.</summary>
public class LeaderCardConditionPressDiscardBtn : LeaderCardConditionBase
{
    public LeaderCardConditionPressDiscardBtn(LeaderCardConditionPressDiscardBtnCA ca) : base(ca) { }

    public override void AddListener() => _eventManager.AddListener(Enum_Event.PressDiscardCardBtn, Count);

    public override void RemoveListener() => _eventManager.RemoveListener(Enum_Event.PressDiscardCardBtn, Count);

    private void Count() => AddProgress(1);
}
