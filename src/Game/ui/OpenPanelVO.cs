public partial class UIManager
{
    /// <summary>A panel that is open, waits, or is come back to.</summary>
    public class OpenPanelVO(string url, string? initParms, Action? confirm, Action? cancel)
    {
        public string url = url;
        public string? initParms = initParms;
        public Action? callbackCanfirm = confirm;
        public Action? callbackCancel = cancel;

        /// <summary>The next one on the stack comes back with it.</summary>
        public bool continueGoBack;
    }
}
