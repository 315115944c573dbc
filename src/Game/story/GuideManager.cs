/// <summary>Leads the player through the main scene.</summary>
public class GuideManager : ManagerBase
{
    /// <summary>Forgets how far the player was led.</summary>
    public void ClearGuide() { }

    /// <summary>Runs the current guide and tells whether there was one.</summary>
    public bool ExcuteGuideInMainScene() => false;
}
