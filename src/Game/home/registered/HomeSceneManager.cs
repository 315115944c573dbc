/// <summary>What passes by outside the coach windows.</summary>
public class HomeSceneManager : ManagerBase
{
    public SceneObject? sceneTran;

    public void Start() { }
}
