/// <summary>Calls the SDK of the distribution channel. There is none on a desktop; a build with one sets <see cref="Center"/>.</summary>
public static class ChannelSdkInterface
{
    /// <summary>Receives the name of an SDK function and its arguments; the result goes to <see cref="ChannelCallbackListener"/>.</summary>
    public static Action<string, object[]>? Center;

    public static void init(string merchant_id, string app_id, string server_id, string app_key, string sandboxKey) =>
        callSdkApi("init", merchant_id, app_id, server_id, app_key);

    public static void login() => callSdkApi("login");
    public static void androidCheckLogin() => callSdkApi("checkLogin");
    public static void logout() => callSdkApi("logout");

    public static void notifyZone(string server_id, string server_name, string role_id, string role_name) =>
        callSdkApi("notifyZone", server_id, server_name, role_id, role_name);

    public static void isRealNameAuth() => callSdkApi("isRealNameAuth");
    public static void showCaptchaView() => callSdkApi("showCaptchaView");
    public static void showAgreementWithPrivacy() => callSdkApi("showAgreementWithPrivacy");
    public static void showAgreementWithLicence() => callSdkApi("showAgreementWithLicence");
    public static void startHeartbeat() => callSdkApi("start");
    public static void stopHeartbeat() => callSdkApi("stop");
    public static void getUserInfo(string accessKey) => callSdkApi("getUserInfo");
    public static void accountProtect() => callSdkApi("accountProtect");
    public static void showToast(string content) => callSdkApi("showToast", content);
    public static void createRole(string role_name, string role_id) => callSdkApi("createRole", role_id, role_name);
    public static void androidExit() => callSdkApi("exit");
    public static void androidFingerprint() => callSdkApi("getFingerprint");
    public static void getChannelId() => callSdkApi("getChannelId");
    public static void getSdkType() => callSdkApi("getSdkType");
    public static void accountUnregister(string gameRoleJsonString) => callSdkApi("accountUnregister", gameRoleJsonString);

    public static void callSdkApi(string apiName, params object[] args) => Center?.Invoke(apiName, args);
}
