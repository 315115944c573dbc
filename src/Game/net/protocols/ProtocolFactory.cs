namespace ServerConnect.Protocol;

/// <summary>Creates requests. Its records are defined in code.</summary>
public class ProtocolFactory : FactoryBase
{
    private int _factoryId = -1;

    internal override bool HasFile => false;

    public override void Init()
    {
        base.Init();
        nameCN = "协议";
        (_memoryPoolCapacityEach, _memoryPoolCapacityTotal) = (5, 10);
    }

    public override void InitParams()
    {
        base.InitParams();
        if (_factoryId != -1)
            return;
        _factoryId = _dataManager!.GetStartID(nameof(ProtocolFactory));
        RegisterPotocol(typeof(Register), ProtocolType.Register, "/create_account/");
        RegisterPotocol(typeof(Login), ProtocolType.Login, "/login_account/");
        RegisterPotocol(typeof(Register), ProtocolType.VisitorAccount, "/visitor_account/");
        RegisterPotocol(typeof(Login), ProtocolType.VisitorLogin, "/visitor_login/");
        RegisterPotocol(typeof(PhoneLogin), ProtocolType.PhoneLogin, "/account_login/");
        RegisterPotocol(typeof(PhoneRegister), ProtocolType.PhoneRegister, "/account_login/");
        RegisterPotocol(typeof(GetSecurityCode), ProtocolType.GetSecurityCode, "/get_phone_security_code/");
        RegisterPotocol(typeof(ChangePassword), ProtocolType.ChangePassword, "/change_password/");
        RegisterPotocol(typeof(Info), ProtocolType.Info, "/info/");
        RegisterPotocol(typeof(Index), ProtocolType.Index, "/index/");
        RegisterPotocol(typeof(Api), ProtocolType.Api, "/api/");
        RegisterPotocol(typeof(ApiMainIndex), ProtocolType.MainIndex, "/api/");
        RegisterPotocol(typeof(ApiMainCancel), ProtocolType.MainCancel, "/api/");
    }

    public void RegisterPotocol(Type type, ProtocolType protocolType, string api)
    {
        RegMod(protocolType.ToString(), type, typeof(ProtocolCA));
        KeepRecord(_factoryId + (int)protocolType, protocolType.ToString(), new ProtocolCA { api = api });
    }

    public ProtocolBase CreateProtocol(ProtocolType protocolType)
    {
        var setting = GameSetting.Instance;
        var protocol = (ProtocolBase)Produce(_factoryId + (int)protocolType)!;
        var port = protocolType is ProtocolType.Login or ProtocolType.Register or ProtocolType.VisitorAccount or ProtocolType.VisitorLogin
            ? setting.serverLoginPort
            : setting.serverPort;
        protocol.url = $"{setting.serverAdress}:{port}{protocol.ca.api}";
        return protocol;
    }
}
