/// <summary>The light and weather around the train.</summary>
public class TrainEnvirParamManager : ManagerBase
{
    public void SetLightShadow(int shadow) { }

    /// <summary>Lights a cell of the map that has come.</summary>
    public void CrunkLoad(Scene scene) { }

    public void Unload() { }
}
