/// <summary>Where somebody is.</summary>
public class TranPart
{
    public void SetWorldPos(Vector3 position) { }
}
