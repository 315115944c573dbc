using System.Text.RegularExpressions;
using Newtonsoft.Json.Linq;
using SDKS;

/// <summary>Receives the callbacks of the distribution channel's SDK, shows them as toasts, and forwards those that the game waits for.</summary>
public partial class ChannelCallbackListener : Component
{
    public const int StatusCode_Success = 10010;

    /// <summary>The toast for a callback, and the game's reaction. "{data}" stands for all its data, any other name for a field of it.</summary>
    /// <param name="Failure">Shown for an error; "{code}" is replaced by its code.</param>
    private sealed record Reply(string? Success, string? Failure, Action<ChannelCallbackListener, int, string>? Act = null);

    private static readonly Dictionary<string, Reply> Replies = new()
    {
        ["init"] = Of("OnInitCallback", null, (self, code, data) => self.OnInitCallback(code, data)),
        ["login"] = Of("OnLoginCallback", "uid: {uid} username: {username}", (_, code, data) => SDKsManager.Inst?.OnLogin(ReadLogin(code, data))),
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
        ["AccountInvalid"] = new("OnAccountInvalidCallbackSuccess {data}", null, (_, code, _) => DemoChannelA.uid = code == StatusCode_Success ? 0 : DemoChannelA.uid),
        ["accountUnregister"] = Always("OnAccountUnregister - code:{code}, message: +{data}",
            (_, code, _) => SDKsManager.Inst?.OnAccountUnregister(new() { status = StatusOf(code) })),
        ["exit"] = Always("{data}", (self, _, data) => self.OnExitCallback(data)),
        ["quit"] = Always("OnQuitCallback - message: +{data}", (_, _, _) => GameLoop.Quit()),
    };

    public void OnChannelSdkCallback(string json)
    {
        Log.Info("OnChannelSdkCallback message: jsonstr=" + Secret().Replace(json, "$1"));
        var message = JObject.Parse(json);
        if (!Replies.TryGetValue((string?)message["callbackType"] ?? "", out var reply))
            return;
        var code = (int?)message["code"] ?? -1;
        var data = message["data"]?.ToString() ?? "";
        if ((code == StatusCode_Success ? reply.Success : reply.Failure) is { } note)
            Show(note, code, data);
        reply.Act?.Invoke(this, code, data);
    }

    protected virtual void OnInitCallback(int code, string data)
    {
        DemoChannelA.isInit |= code == StatusCode_Success;
        SDKsManager.Inst?.OnInit(new() { status = StatusOf(code) });
    }

    protected virtual void OnExitCallback(string data) => GameLoop.Quit();

    private static int StatusOf(int code) => code == StatusCode_Success ? 0 : -1;

    private static LoginCallbackInfo ReadLogin(int code, string data)
    {
        if (code != StatusCode_Success)
            return new();
        var user = JObject.Parse(data);
        return new() { status = 0, uid = user["uid"]!.ToString(), username = user["username"]!.ToString(), accessToken = user["access_token"]!.ToString() };
    }

    private static Reply Of(string handler, string? success, Action<ChannelCallbackListener, int, string>? action = null) =>
        new(success is null ? null : $"{handler}Success  {success}", handler + "Error  code: {code} message: +{data}", action);

    private static Reply Always(string text, Action<ChannelCallbackListener, int, string>? action = null) => new(text, text, action);

    private static void Show(string note, int code, string data) => ChannelSdkInterface.showToast(Part().Replace(note, part => part.Groups[1].Value switch
    {
        "data" => data,
        "code" => $"{code}",
        var name => $"{JObject.Parse(data)[name]}",
    }));

    [GeneratedRegex(@"\{(\w+)\}")]
    private static partial Regex Part();

    // The access token, also inside a nested JSON string.
    [GeneratedRegex("""(access_token\\*"\s*:\s*\\*")[^"\\]*""")]
    private static partial Regex Secret();
}
