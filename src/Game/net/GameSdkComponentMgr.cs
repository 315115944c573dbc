/// <summary>The way to the channel through which the game was got. There is none yet, so everything is done at once.</summary>
public class GameSdkComponentMgr : Component
{
    private static GameSdkComponentMgr? _instance;

    /// <summary>Made by the first use; outlives scenes.</summary>
    public static GameSdkComponentMgr Instance
    {
        get
        {
            if (Alive(_instance))
                return _instance;
            _instance = World.FindFirst<GameSdkComponentMgr>(includeInactive: true);
            if (_instance is null)
            {
                _instance = new SceneObject(nameof(GameSdkComponentMgr)).Add<GameSdkComponentMgr>();
                _instance.Owner.KeepOverScenes();
            }
            return _instance;
        }
    }

    public void StartIOSAuth(Action? finish) => finish?.Invoke();

    public void InitSdk() { }
}
