/// <summary>The callbacks of the agreement's screen.</summary>
public class UIUserAgreementModel
{
    /// <summary>Run when the player accepts.</summary>
    public Action? FuncConfirm;
}
