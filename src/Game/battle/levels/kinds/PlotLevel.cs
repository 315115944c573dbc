/// <summary>A step of the story without a fight: it is won as soon as the first wave would be met.</summary>
public class PlotLevel(PlotLevelCA ca) : Level(ca)
{
    public new PlotLevelCA ca = ca;

    public override void LineUp()
    {
        _battleControlManager.ChangeState(BattleControlManager.State.Victory);
        _levelManager.GameOver(true, false);
    }
}
