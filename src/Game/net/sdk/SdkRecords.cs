namespace SDKS.Protocol;

public class CreateRoleInfo
{
    public string roleName = "";
    public string roleId = "";
}

/// <summary>Who plays on which server.</summary>
public class NotifyZoneInfo
{
    public string serverId = "";
    public string serverName = "";
    public string roleId = "";
    public string roleName = "";
}

/// <summary>A purchase; a status of 0 means that it was paid.</summary>
public class TrackIAPInfoBase
{
    public string order_id = "";
    public double pay_amount;
    public string currency_type = "";
    public string pay_type = "";
    public string product_id = "";
    public string product_name = "";
    public int product_num;
    public int paystatus;
    public string fail_reason = "";
    public Dictionary<string, object>? customProperties;
}

public class TrackOrderInfoBase
{
    public string order_id = "";
    public double pay_amount;
    public string currency_type = "";
    public string pay_type = "";
    public string status = "";
    public Dictionary<string, object>? customProperties;
}

public class DataSdkTrackCustomInfoBase
{
    public string EventName = "";
    public Dictionary<string, object> CustomAttributes = [];
}

public record struct RegisterAttributes(string register_type, string register_status, Dictionary<string, object>? customProperties);

public record struct LoginAttributes(string login_type, string login_status, Dictionary<string, object>? customProperties);
