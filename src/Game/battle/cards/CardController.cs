/// <summary>The controller of a unit that acts when its cards are played.</summary>
public class CardController : AIController
{
    public CardController(CardControllerCA ca) : base(ca) { }

    public float GetCDPercent() => 0;

    public void SetAction(
        UnitAction action, SkillBaseCA? skillCA, int skillLv, Unit? target, long targetXSN, long targetYSN, long targetZSN, bool isAddFirst, int excuteFrame) { }
}
