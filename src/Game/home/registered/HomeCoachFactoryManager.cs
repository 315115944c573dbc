/// <summary>The works in which coaches are built.</summary>
public class HomeCoachFactoryManager : ManagerBase
{
    public void Create(string sceneName, Action? callback) => callback?.Invoke();

    public string GetCurSceneName() => ((MainManager)CBus.Instance.GetManager("MainManager")!).curSceneName;
}
