/// <summary>Shows what lies on the road beside the train.</summary>
public class TrainEffectManager : ManagerBase
{
    public void Start() { }

    public void ShutDown() { }
}
