namespace LODGroupIJob.Streaming;

public enum AsyncOperationStatus { None, Failed, Succeeded }

/// <summary>The load of a template for a level of detail.</summary>
public class LODLoadHandle(LOD controller, string address, int priority, float distance)
{
    private AsyncOperationStatus _status;
    private bool _startLoad;

    /// <summary>Raised when the load has ended, successful or not.</summary>
    public event Action<LODLoadHandle>? Completed;

    public LOD Controller { get; } = controller;

    /// <summary>Lower numbers come first.</summary>
    public int Priority { get; } = priority;

    public float Distance { get; } = distance;
    public AsyncOperationStatus Status => _startLoad ? _status : AsyncOperationStatus.None;
    public Template? Result { get; set; }
    public uint Id { get; set; }

    /// <summary>The object made from the template; destroyed when the template is unloaded.</summary>
    public SceneObject? go_Inst;

    private string LoadAddress { get; } = address.Replace("Assets/GameRes/Res/", "").Replace(".prefab", "").Replace('\\', '/');

    public bool Start()
    {
        if (Partner.ManagerOrNone<ResManager>() is not { } resources)
            return false;
        _startLoad = true;
        resources.GetResAsync<Template>(LoadAddress, true, loaded =>
        {
            Result = loaded as Template;
            if (loaded is not null)
                _status = Result is null ? AsyncOperationStatus.Failed : AsyncOperationStatus.Succeeded;
            Completed?.Invoke(this);
        });
        return true;
    }

    public void UnloadAsset()
    {
        if (!_startLoad || !Alive(go_Inst))
            return;
        go_Inst.Destroy();
        Partner.ManagerOrNone<ResManager>()?.UnloadRes(LoadAddress, true, (string?)null);
    }
}
