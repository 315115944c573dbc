/// <summary>The result of an SDK call; a status of 0 means success.</summary>
public class SdkCallbackInfo;

public class InitCallbackInfo : SdkCallbackInfo
{
    public int status = -1;
}

public class LoginCallbackInfo : SdkCallbackInfo
{
    public int status = -1;
    public string uid = "0";
    public string username = "";
    public string accessToken = "";
}

public class AccountUnregisterCallbackInfo : SdkCallbackInfo
{
    public int status = -1;
}
