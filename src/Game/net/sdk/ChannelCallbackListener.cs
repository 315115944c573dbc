using Newtonsoft.Json.Linq;
using SDKS;

/// <summary>Hears the answers of the shop's program, shows them as notes, and passes on those that the game waits for.</summary>
public class ChannelCallbackListener : Component
{
    public const int StatusCode_Success = 10010;

    // What of an answer is shown, for those that only are shown.
    private static readonly Dictionary<string, string[]> Shown = new()
    {
        ["getUserInfo"] = ["username", "lastLoginTime", "avatar", "s_avatar"],
        ["captchaView"] = ["captcha_type", "image_token", "captcha_code", "challenge", "validate", "seccode", "captcha_user_id"],
        ["accountProtect"] = ["result"],
        ["logout"] = [],
        ["isLogin"] = [],
        ["isRealNameAuth"] = [],
        ["sdkType"] = [],
        ["channelId"] = [],
        ["fingerprint"] = [],
        ["agreementWithLicence"] = [],
        ["agreementWithPrivacy"] = [],
        ["AccountInvalid"] = [],
    };

    public void OnChannelSdkCallback(string jsonstr)
    {
        var message = JObject.Parse(jsonstr);
        var type = (string?)message["callbackType"];
        var code = (int?)message["code"] ?? -1;
        var data = message["data"]?.ToString() ?? "";
        // An answer to a login holds the key to the account.
        Log.Info($"OnChannelSdkCallback message: {type} {code}");
        var status = code == StatusCode_Success ? 0 : -1;
        switch (type)
        {
            case "init":
                OnInitCallback(code, data);
                break;
            case "login":
                SDKsManager.Inst?.OnLogin(ReadLogin(status, data));
                break;
            case "accountUnregister":
                SDKsManager.Inst?.OnAccountUnregister(new() { status = status });
                break;
            case "exit" or "quit":
                OnExitCallback(data);
                break;
            case not null when Shown.TryGetValue(type, out var fields):
                Show(type, code, fields.Length == 0 || status != 0 ? data : Describe(JObject.Parse(data), fields));
                break;
        }
    }

    protected virtual void OnInitCallback(int code, string data)
    {
        var status = code == StatusCode_Success ? 0 : -1;
        if (status != 0)
            Show("init", code, data);
        SDKsManager.Inst?.OnInit(new() { status = status });
    }

    protected virtual void OnExitCallback(string data)
    {
        ChannelSdkInterface.showToast(data);
        GameLoop.Quit();
    }

    private static LoginCallbackInfo ReadLogin(int status, string data)
    {
        if (status != 0)
        {
            Show("login", status, data);
            return new();
        }
        var user = JObject.Parse(data);
        return new() { status = 0, uid = user["uid"]!.ToString(), username = user["username"]!.ToString(), accessToken = user["access_token"]!.ToString() };
    }

    private static string Describe(JObject data, string[] fields) => string.Join(' ', fields.Select(field => $"{field}: {data[field]}"));

    private static void Show(string type, int code, string text) => ChannelSdkInterface.showToast($"{type} code: {code} message: {text}");
}
