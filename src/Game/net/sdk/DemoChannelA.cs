/// <summary>Lets developers test the distribution channel's SDK: a button for each of its functions, once it is initialised.</summary>
public class DemoChannelA : GuiPanel
{
    /// <summary>A dummy key; the real one belongs to the channel.</summary>
    private const string TestKey = "00112233445566778899aabbccddeeff";

    private const string Role = """[{"role_name":"路人甲","server_name":"server_96","level":"69","time":"2021-01-01"}]""";

    public static bool isInit;
    public static int uid;
    public static string accesskey = "";
    public static string username = "";

    private static readonly (int Column, int Row, string Label, Action Call)[] Calls =
    [
        (0, 0, "登录", ChannelSdkInterface.login),
        (0, 1, "Android获取是否登录", ChannelSdkInterface.androidCheckLogin),
        (0, 2, "登出", ChannelSdkInterface.logout),
        (0, 3, "通知区服角色信息", () => ChannelSdkInterface.notifyZone("2", "渠道一区", "1", "路人甲")),
        (0, 4, "是否实名认证", ChannelSdkInterface.isRealNameAuth),
        (0, 5, "人机验证", ChannelSdkInterface.showCaptchaView),
        (0, 6, "隐私政策", ChannelSdkInterface.showAgreementWithPrivacy),
        (0, 7, "用户协议", ChannelSdkInterface.showAgreementWithLicence),
        (0, 8, "开启心跳", ChannelSdkInterface.startHeartbeat),
        (1, 0, "获取用户信息", () => ChannelSdkInterface.getUserInfo(accesskey)),
        (1, 1, "账号保护", ChannelSdkInterface.accountProtect),
        (1, 3, "createRole", () => ChannelSdkInterface.createRole("1", "路人甲")),
        (1, 4, "Android退出", ChannelSdkInterface.androidExit),
        (1, 5, "Android获取设备指纹", ChannelSdkInterface.androidFingerprint),
        (1, 6, "获取channelId", ChannelSdkInterface.getChannelId),
        (1, 7, "获取sdkType", ChannelSdkInterface.getSdkType),
        (1, 8, "停止心跳", ChannelSdkInterface.stopHeartbeat),
        (1, 9, "账号注销", () => ChannelSdkInterface.accountUnregister(Role)),
    ];

    public void init() => Log.Info("初始化完成");

    protected override void OnCreated() => Owner.Parent!.Find("Close")!.Get<Button>()!.Clicked += Owner.Parent.Destroy;

    protected override void OnGui()
    {
        var (width, height) = (Size.x, Size.y);
        if (!isInit)
        {
            if (Gui.Button(new Rect(width / 2 - width / 6, height / 2 - height / 8, width / 3, height / 4), "初始化"))
                Begin();
            return;
        }
        foreach (var (column, row, label, call) in Calls)
            if (Gui.Button(new Rect(column == 0 ? width / 9 : width / 3 + 2 * (width / 9), 50 + row * (height / 10), width / 3, height / 13), label))
                call();
    }

    private static void Begin()
    {
        Log.Info("初始化");
        ChannelSdkInterface.init("2", "2", "2", TestKey, "");
    }
}
