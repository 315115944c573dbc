/// <summary>The root of the title screen.</summary>
public class Login : SceneBase
{
    public override void SceneAwake() => sceneName = "Login";

    public override void Init()
    {
        _defaultPanel = "UI/Login/Login";
        (_cbus!.GetManager("TrainManager", true) as TrainManager)?.StartInit();
    }
}
