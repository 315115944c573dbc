using Newtonsoft.Json.Linq;

namespace ServerConnect.Protocol;

/// <summary>Requests information about the server; the answer may contain a signed patch.</summary>
public class Info(ProtocolCA ca) : AccountProtocol(ca)
{
    public string accessToken = "";
    public string openId = "";

    public override void CallBack(string text)
    {
        RUZUManager.InitInstance();
        try
        {
            if (JObject.Parse(text)["ruzu"]?.ToString() is { } patch)
                RUZUManager.Instance!.loadEncLmfB64("info", patch);
        }
        catch (Exception failure)
        {
            Log.Error($"/info/返回的数据无法解析，没有读取热补丁：{failure.Message}\n{failure.StackTrace}");
        }
        if (RUZUManager.BDBreak("Info", "beforeInfo", this, text))
            return;
        base.CallBack(text);
        RUZUManager.BDBreak("Info", "afterInfo", this, text);
    }
}
