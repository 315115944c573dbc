/// <summary>Keeps the battle's screen.</summary>
public class BattleUIManager : ManagerBase
{
    public BattleUI? battleUI;

    public void InitUI() { }

    public void GameOver(bool isWin) { }
}
