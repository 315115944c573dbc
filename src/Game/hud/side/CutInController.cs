using Plume;

/// <summary>Stacks the cut-ins of skills: the newest on top, each older one a step lower.</summary>
public class CutInController
{
    private readonly SceneObject _sceneObject;
    private readonly Queue<Held<CutInEffect>> _cutInQueue = new();
    private readonly List<UIBase> _uiBase;
    private readonly CanvasGroup _group;

    public CutInController(SceneObject sceneObject)
    {
        _sceneObject = sceneObject;
        _uiBase = HudWidgets.Load(sceneObject);
        _group = sceneObject.GetOrAdd<CanvasGroup>();
    }

    public void AddCutIn(CutInEffect cutIn)
    {
        cutIn.SetParent(_sceneObject);
        cutIn.SetPosition(0, false);
        _cutInQueue.Enqueue(new(cutIn));
        var lower = _cutInQueue.Count;
        foreach (var queued in _cutInQueue)
            if (--lower > 0)
                queued.Product?.SetPosition(-DataManager.Current.battleConfig!.ca.cutInInterval * lower, true);
    }

    /// <summary>Hides the cut-ins while cards are offered. The pause would hold them on top of the cards.</summary>
    public void SetShown(bool isShown) => _group.Alpha = isShown ? 1 : 0;

    /// <summary>Removes cut-ins that have ended; the others keep their positions until the next one appears.</summary>
    public void Update()
    {
        while (_cutInQueue.TryPeek(out var oldest) && oldest.Product is null)
            _cutInQueue.Dequeue();
    }

    public void Destroy()
    {
        HudWidgets.Release(_uiBase);
        if (Alive(_sceneObject))
            _sceneObject.Destroy();
        _cutInQueue.Clear();
    }
}
