/// <summary>The train that the rooms lie in.</summary>
public class HomeTrainManager : ManagerBase
{
    /// <summary>The train's root object.</summary>
    public SceneObject? trainTran;

    /// <summary>Somebody else moves the train.</summary>
    public bool isOtherUse;

    public void Start() { }
}
