namespace tarn.home;

// The colours of the effects and the water along the road.
public partial class TrainEnvirParamManager
{
    private const string ColorName = "_Color";

    private readonly List<SceneObject> _closedEffectList = [];
    private readonly List<Renderer> _colored = [];

    /// <summary>Effects that were loaded before a look was set.</summary>
    private readonly List<TrainEffectData> _onCACallbackList = [];

    /// <summary>Makes a look the current one.</summary>
    public void SetCA(TrainRoadMsgCA ca)
    {
        curCA = ca;
        foreach (var waiting in _onCACallbackList)
            SetEffectColor(waiting);
        _onCACallbackList.Clear();
    }

    /// <summary>Gives a new effect the colour of its group.</summary>
    public void SetEffectColor(TrainEffectData data)
    {
        if (curCA is null)
        {
            _onCACallbackList.Add(data);
            return;
        }
        var group = data.fatherName[(data.fatherName.LastIndexOf('/') + 1)..];
        if (curCA.effectList.FindLast(effect => effect.parentName == group) is { } colors && Alive(data.go))
            SetPaticleFogColor(data.go, colors.Color);
    }

    /// <summary>Applies the current look to a cell of the map that has been loaded.</summary>
    public void CrunkLoad(Scene scene)
    {
        if (curCA is null || scene.Roots.FirstOrDefault(root => root.Name == "MapEffect") is not { } effects)
            return;
        SetRoadEffects(curCA, effects);
        CloseEffects(curCA, effects);
        _rainbowController.InitParams(curCA, effects);
    }

    public void SetRoadEffects(TrainRoadMsgCA ca, SceneObject mapEffect)
    {
        foreach (var effect in ca.effectList)
            foreach (var child in mapEffect.Find(effect.parentName)?.Children ?? [])
                SetPaticleFogColor(child, effect.Color);
    }

    /// <summary>Deactivates the effects that this look excludes, and activates those that the last one excluded.</summary>
    public void CloseEffects(TrainRoadMsgCA ca, SceneObject mapEffect)
    {
        foreach (var closed in _closedEffectList)
            if (Alive(closed))
                closed.SetActive(true);
        _closedEffectList.Clear();
        foreach (var row in ca.inactiveList)
            if (mapEffect.Find(row.effectUrl) is { } effect)
            {
                effect.SetActive(false);
                _closedEffectList.Add(effect);
            }
    }

    /// <summary>Sets the far colour of the first water below an object.</summary>
    public void SetWaterColorFar(TrainRoadMsgCA ca, SceneObject ground)
    {
        foreach (var child in ground.Children)
            if (child.Get<Renderer>()?.Material is { Shader: "Custom/Water" } water)
            {
                SetWaterColor(water, new(ca.waterColorFar_R, ca.waterColorFar_G, ca.waterColorFar_B, 0));
                return;
            }
    }

    public void SetWaterColor(Material water, Color color) => water.Values.Set("_FarColor", color);

    public void SetPaticleFogColor(SceneObject effect, Color color)
    {
        if (effect.Get<Renderer>() is not { } renderer)
            return;
        renderer.Values.Set(ColorName, color);
        _colored.Add(renderer);
    }

    public void ClearRoadEffectList()
    {
        foreach (var renderer in _colored)
            if (Alive(renderer))
                renderer.Values.Set(ColorName, Color.White);
        _colored.Clear();
    }
}
