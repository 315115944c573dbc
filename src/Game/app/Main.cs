/// <summary>The root of the main scene's screens.</summary>
public class Main : SceneBase
{
    public override void SceneAwake() => sceneName = "Main";

    public override void Init() => _defaultPanel = "UI/MainUI/MainUI";
}
