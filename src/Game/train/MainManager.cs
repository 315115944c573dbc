/// <summary>Knows which world stands behind the main scene's screens.</summary>
public class MainManager : ManagerBase
{
    public static string TRAIN_MAP_SCENE_NAME = "TrainMap";

    public string bgSceneName { get; set; } = "";
}
