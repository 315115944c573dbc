using System.Text.RegularExpressions;
using Newtonsoft.Json.Linq;
using SDKS;

/// <summary>Hears the answers of the shop's program, shows them as notes, and passes on those that the game waits for.</summary>
public partial class ChannelCallbackListener : Component
{
    public const int StatusCode_Success = 10010;

    /// <summary>What is shown of each answer: "{data}" stands for all that came with it, any other name for a part of that.</summary>
    /// <param name="Failure">Shown for other codes, which stand in place of "{code}".</param>
    private sealed record Note(string Success, string? Failure);

    private static readonly Dictionary<string, Note> Notes = new()
    {
        ["logout"] = Of("OnLogoutCallback", "logout: {data}"),
        ["isLogin"] = Of("OnIsLoginCallback", "isLogin: {data}"),
        ["isRealNameAuth"] = new("OnIsRealNameAuthCallback  isRealName: {data}", "OnIsRealNameAuthCallback  code: {code} message: +{data}"),
        ["sdkType"] = Always("OnSdkTypeCallback  sdkType: {data}"),
        ["channelId"] = Always("OnChannelIdCallback  channelId: {data}"),
        ["fingerprint"] = Always("OnFingerPrintCallback  fingerPrint: {data}"),
        ["getUserInfo"] = Of("OnGetUserInfoCallback", "username: {username} lastLoginTime: {lastLoginTime} avatar: {avatar} s_avatar:{s_avatar}"),
        ["captchaView"] = Of("OnCaptchaViewCallback", "captcha_type: {captcha_type} image_token: {image_token} captcha_code {captcha_code} " +
            "challenge: {challenge} validate: {validate} seccode {seccode} captcha_user_id {captcha_user_id}"),
        ["accountProtect"] = Of("OnAccountProtectCallback", "result: {result}"),
        ["agreementWithLicence"] = Of("OnAgreementWithLicenceCallback", "data: {data}"),
        ["agreementWithPrivacy"] = Of("OnAgreementWithPrivacyCallback", "data: {data}"),
        ["AccountInvalid"] = new("OnAccountInvalidCallbackSuccess {data}", null),
        ["init"] = Of("OnInitCallback", ""),
        ["login"] = Of("OnLoginCallback", "uid: {uid} username: {username}"),
        ["accountUnregister"] = Always("OnAccountUnregister - code:{code}, message: +{data}"),
        ["exit"] = Always("{data}"),
        ["quit"] = Always("OnQuitCallback - message: +{data}"),
    };

    public void OnChannelSdkCallback(string jsonstr)
    {
        Log.Info("OnChannelSdkCallback message: jsonstr=" + Secret().Replace(jsonstr, "$1"));
        var message = JObject.Parse(jsonstr);
        var code = (int?)message["code"] ?? -1;
        var data = message["data"]?.ToString() ?? "";
        switch ((string?)message["callbackType"])
        {
            case "init":
                OnInitCallback(code, data);
                break;
            case "login":
                Show("login", code, data);
                SDKsManager.Inst?.OnLogin(ReadLogin(code, data));
                break;
            case "accountUnregister":
                Show("accountUnregister", code, data);
                SDKsManager.Inst?.OnAccountUnregister(new() { status = StatusOf(code) });
                break;
            case "exit":
                OnExitCallback(data);
                break;
            case "quit":
                Show("quit", code, data);
                GameLoop.Quit();
                break;
            case { } other when Notes.ContainsKey(other):
                Show(other, code, data);
                break;
        }
    }

    protected virtual void OnInitCallback(int code, string data)
    {
        if (code != StatusCode_Success)
            Show("init", code, data);
        SDKsManager.Inst?.OnInit(new() { status = StatusOf(code) });
    }

    protected virtual void OnExitCallback(string data)
    {
        Show("exit", StatusCode_Success, data);
        GameLoop.Quit();
    }

    private static int StatusOf(int code) => code == StatusCode_Success ? 0 : -1;

    private static LoginCallbackInfo ReadLogin(int code, string data)
    {
        if (code != StatusCode_Success)
            return new();
        var user = JObject.Parse(data);
        return new() { status = 0, uid = user["uid"]!.ToString(), username = user["username"]!.ToString(), accessToken = user["access_token"]!.ToString() };
    }

    private static Note Of(string handler, string success) => new($"{handler}Success  {success}", handler + "Error  code: {code} message: +{data}");

    private static Note Always(string text) => new(text, text);

    private static void Show(string type, int code, string data)
    {
        if ((code == StatusCode_Success ? Notes[type].Success : Notes[type].Failure) is not { } note)
            return;
        ChannelSdkInterface.showToast(Part().Replace(note, part => part.Groups[1].Value switch
        {
            "data" => data,
            "code" => $"{code}",
            var name => $"{JObject.Parse(data)[name]}",
        }));
    }

    [GeneratedRegex(@"\{(\w+)\}")]
    private static partial Regex Part();

    // The key to an account, also where it stands in a text within the text.
    [GeneratedRegex("""(access_token\\*"\s*:\s*\\*")[^"\\]*""")]
    private static partial Regex Secret();
}
