/// <summary>The light and weather around the train.</summary>
public class TrainEnvirParamManager : ManagerBase
{
    public void SetLightShadow(int shadow) { }
}
