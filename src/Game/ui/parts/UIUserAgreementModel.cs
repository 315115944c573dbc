/// <summary>What the agreement's screen tells the game.</summary>
public class UIUserAgreementModel
{
    /// <summary>Run when the player accepts.</summary>
    public Action? FuncConfirm;
}
