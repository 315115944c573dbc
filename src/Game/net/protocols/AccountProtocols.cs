namespace ServerConnect.Protocol;

/// <summary>A request about an account.</summary>
public abstract class AccountProtocol : ProtocolBase
{
    protected AccountProtocol(ProtocolCA ca) : base(ca) => isBase = true;
}

public class Login(ProtocolCA ca) : AccountProtocol(ca)
{
    public string username = "";
    public string password = "";

    public override IEnumerable<KeyValuePair<string, string>> GetData() => [Field("username", username), Field("password", ServerUtil.HashOf(password))];
}

public class Register(ProtocolCA ca) : AccountProtocol(ca)
{
    public string username = "";
    public string password1 = "";
    public string password2 = "";
    public string email = "";
    public string phone = "";

    public override IEnumerable<KeyValuePair<string, string>> GetData() =>
        [Field("username", username), Field("password1", password1), Field("password2", password2), Field("email", email), Field("phone", phone)];
}

/// <summary>Logs in with the code that was sent to the phone, or with a passphrase.</summary>
public class PhoneLogin(ProtocolCA ca) : AccountProtocol(ca)
{
    public string username = "";
    public string code = "";
    public string password = "";

    public override IEnumerable<KeyValuePair<string, string>> GetData()
    {
        yield return Field("username", username);
        yield return Field("code", code);
        if (password != "")
            yield return Field("password", ServerUtil.HashOf(password));
    }
}

public class PhoneRegister(ProtocolCA ca) : AccountProtocol(ca)
{
    public string username = "";
    public string code = "";
    public string password = "";

    public override IEnumerable<KeyValuePair<string, string>> GetData() => [Field("username", username), Field("code", code), Field("password", password)];
}

public class GetSecurityCode(ProtocolCA ca) : AccountProtocol(ca)
{
    public string phone_number = "";

    public override IEnumerable<KeyValuePair<string, string>> GetData() => [Field("phone_number", phone_number)];
}

public class ChangePassword(ProtocolCA ca) : AccountProtocol(ca)
{
    public string username = "";
    public string code = "";
    public string new_password = "";

    public override IEnumerable<KeyValuePair<string, string>> GetData() => [Field("username", username), Field("code", code), Field("new_password", new_password)];
}

/// <summary>Requests the list of servers with the data of the channel's login.</summary>
public class Index(ProtocolCA ca) : AccountProtocol(ca)
{
    public string accessToken = "";
    public string openId = "";
    public int timestamp;
    public string deviceId = "";
    public string platform = "oc";
    public string channel_mark = GameSdkConst.CurrentChannelName;
    public string os_type = HotfixSetting.platform;
    public string client_version = GameSetting.Instance.version;
    public int autoLogin;

    public override IEnumerable<KeyValuePair<string, string>> GetData()
    {
        var values = ServerUtil.NewParams();
        values["timestamp"] = timestamp;
        values["arg"] = ServerUtil.Arg(timestamp);
        values["access_token"] = accessToken;
        values["openid"] = openId;
        values["platform"] = platform;
        values["channel_mark"] = channel_mark;
        values["os_type"] = os_type;
        values["client_version"] = client_version;
        values["deviceId"] = deviceId;
        values["subarea"] = "1";
        values["autoLogin"] = autoLogin;
        values["sig"] = ServerUtil.Signature(values);
        return ServerUtil.BuildFormFromDic(values);
    }
}
