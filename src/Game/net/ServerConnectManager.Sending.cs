using System.Collections;
using System.Text;
using System.Text.RegularExpressions;
using ServerConnect.Protocol;

namespace ServerConnect;

public partial class ServerConnectManager
{
    private const string Question = "80600195";
    private const string Yes = "80600068";
    private const string No = "80600067";

    /// <summary>Reports an invalid answer to the developers; without a player nothing is sent.</summary>
    public IEnumerator SendServerBugData(string bug, string feature, string url)
    {
        var uid = _cbus!.luaEnv?.Get<string>("PlayerData.ServerData.user_info.uid");
        if (string.IsNullOrEmpty(uid))
            yield break;
        using var request = WebRequest.Post(url, [new("feature", feature), new("uid", uid), new("bug", bug)]).Send();
        while (!request.IsDone)
            yield return null;
    }

    private IEnumerator Post(ProtocolBase protocol)
    {
        _isOpenWaiting = true;
        currentRetry = 1;
        UI?.Open(MaskPanel);
        while (currentRetry <= MaxRetry)
        {
            _attemptStart = (float)Clock.RealNow;
            using var request = WebRequest.Post(protocol.url, protocol.GetData() ?? []);
            request.TimeoutSeconds = TimeoutSeconds;
            _currentRequest = request.Send();
            while (!request.IsDone)
                yield return null;
            if (IsAnswered(request))
            {
                isConnectSuccess = true;
                // A patch may keep the game going after an error: the next request has to be sent then.
                Guard.Run(protocol.CallBack, request.Text);
                break;
            }
            // In real time: the arena stops the clock while it offers skills, and the mask would cover them for good.
            for (var end = Clock.RealNow + RetryPause; Clock.RealNow < end;)
                yield return null;
            isConnectSuccess = false;
            currentRetry++;
        }
        _isOpenWaiting = false;
        UI?.CloseTip(WaitingPanel);
        // Between two requests nothing shall be pressed either.
        if (_protocolWaitQueue.Count == 0)
            UI?.CloseTip(MaskPanel);
        if (isConnectSuccess)
        {
            _currentProtocol = null;
            Release(protocol);
        }
        else
            _unanswered.Add(protocol);
        isConnectSuccess = true;
        _currentRequest = null;
    }

    // Waits until the player can see the question, and until he has answered any other one, which it would close.
    private void AskToRetry()
    {
        if (_unanswered.Count == 0 || UI is not { HasRoomForPrompt: true } panels)
            return;
        panels.Open(MaskPanel);
        Lua?.OnPromptMax?.Invoke(Question, Yes, No, SendUnanswered, _cbus!.NewLogout, false, false, false);
    }

    // Retries all requests that have failed while the question was open.
    private void SendUnanswered()
    {
        foreach (var protocol in _unanswered)
            _protocolWaitQueue.Enqueue(protocol);
        _unanswered.Clear();
    }

    // An empty answer counts as a failure, and is reported.
    private bool IsAnswered(WebRequest request)
    {
        if (request.Error is not null)
            return false;
        if (request.Text != "")
            return true;
        Routines?.Reg(this, SendServerBugData($"{request.Address} return data: ", $"{request.Address} request data: {FormOf(request)}", ErrorReport.Endpoint));
        return false;
    }

    /// <summary>What a request has sent, without phrases, codes and passes.</summary>
    internal static string FormOf(WebRequest request) => WithoutSecrets().Replace(Encoding.UTF8.GetString(request.FormBytes ?? []), "$1=");

    [GeneratedRegex("\\b(password[12]?|new_password|code|access_token|token)=[^&]*")]
    private static partial Regex WithoutSecrets();
}
