public partial class UIManager
{
    /// <summary>A panel that is open, in the queue, or in the history.</summary>
    public class OpenPanelVO(string url, string? parameters, Action? confirm, Action? cancel)
    {
        public string url = url;
        public string? initParms = parameters;
        public Action? callbackCanfirm = confirm;
        public Action? callbackCancel = cancel;

        /// <summary>Whether going back to this panel also opens the next one in the history.</summary>
        public bool continueGoBack;
    }
}
