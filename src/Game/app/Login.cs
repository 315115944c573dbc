/// <summary>The root of the title screen.</summary>
public class Login : SceneBase
{
    public override void SceneAwake() => sceneName = "Login";

    public override void Init()
    {
        _defaultPanel = "UI/Login/Login";
        // Warm-up runs here, since the player stays at the title for a while.
        ComponentTypes.LookAhead();
        CodeAhead.Prepare();
        Partner.ManagerOrNone<TrainManager>()?.StartInit();
    }
}
