/// <summary>Knows which world stands behind the main scene's screens.</summary>
public class MainManager : ManagerBase
{
    public static string TRAIN_MAP_SCENE_NAME = "TrainMap";

    public string bgSceneName { get; set; } = "";

    public string curSceneName { get; set; } = "";

    /// <summary>Changes between driving and the rooms; there is only one view yet, so it is there at once.</summary>
    public void SetTrainMode(bool isTrain, string sceneName, int index, Action? callback) => callback?.Invoke();

    public void AfterSceneUnloaded() { }

    public void UnloadLastScene(string sceneName) { }
}
