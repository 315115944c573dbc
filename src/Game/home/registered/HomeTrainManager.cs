/// <summary>The train that the rooms lie in.</summary>
public class HomeTrainManager : ManagerBase
{
    /// <summary>The tag of coaches without rooms.</summary>
    public const int GoodsCoachTypeId = 12600247;

    /// <summary>The coaches from outside.</summary>
    public List<HomeCoachSkin>? trains;

    /// <summary>The train's root object.</summary>
    public SceneObject? trainTran;

    /// <summary>Somebody else moves the train.</summary>
    public bool isOtherUse;

    public void Start()
    {
        if (Alive(trainTran))
            trainTran.LocalPosition = Vector3.Zero;
    }
}
