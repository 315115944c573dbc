/// <summary>The root of the battle scene.</summary>
public class BattleMain : SceneBase
{
    public override void SceneAwake() => sceneName = "Battle";

    /// <summary>Starts the battle that the record describes.</summary>
    public void GameStart() { }
}
