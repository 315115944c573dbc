/// <summary>Leads the player through the main scene.</summary>
public class GuideManager : ManagerBase
{
    /// <summary>Buttons play their sound and do nothing else.</summary>
    public bool isForbidBtnClick;

    public void SetForbidBtnClick(bool isForbid) => isForbidBtnClick = isForbid;

    /// <summary>Forgets how far the player was led.</summary>
    public void ClearGuide() { }

    /// <summary>Runs the current guide and tells whether there was one.</summary>
    public bool ExcuteGuideInMainScene() => false;

    /// <summary>The panel's buttons answer again.</summary>
    public void StopPanelGuide() { }

    /// <summary>The awaited button was clicked.</summary>
    public void PanelBtnClick() { }
}
