namespace Simple.BehaviorTree;

/// <summary>An object of the loaded scenes, looked for once.</summary>
public class ValueSceneObject : ValueBase<SceneObject>
{
    public string path = "";

    private bool cache;
    private SceneObject? v;

    public ValueSceneObject() => type = enValueType.SceneObject;

    public override SceneObject? Val
    {
        get
        {
            if (cache)
                return v;
            cache = true;
            v = path == "" ? null : World.Find(path);
            if (v is null && path != "")
                Engine.Log.Info($"行为树找不到游戏对象值里设定的游戏对象，请确定场景里有这个游戏对象:{path}");
            return v;
        }
    }
}
