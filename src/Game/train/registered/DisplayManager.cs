/// <summary>Shows only what is near enough to a camera.</summary>
public class DisplayManager : ManagerBase
{
    public void FixedUpdate() { }

    public void RemoveWatcher(string name) { }
}
