public class OrderBaseCA : CABase;

public class OrderListCA : OrderBaseCA
{
    public List<OrderListFVO> orderList = [];

    public override void GetBattleResPath(PreloadHandler handler)
    {
        foreach (var row in orderList)
            handler.AddId(row.orderID);
    }
}

public class OrderListFVO
{
    public FactoryOrder orderID = new();
}

public class OrderGameOverCA : OrderBaseCA;

public class OrderRemoveGuildanceExceptSelfCA : OrderBaseCA;

public class OrderCreateGuildanceCA : OrderBaseCA
{
    public FactoryOrder guildanceID = new();

    public override void GetBattleResPath(PreloadHandler handler) => handler.AddId(guildanceID);
}

public class OrderPlayVideoCA : OrderBaseCA
{
    public string videoUrl = "";

    public override void GetBattleResPath(PreloadHandler handler) => handler.AddRes(videoUrl);
}

public class OrderParagraphCA : OrderBaseCA
{
    public FactoryOrder paragraphID = new();

    public override void GetBattleResPath(PreloadHandler handler) => handler.AddId(paragraphID);
}

public class OrderPlaySoundCA : CABase
{
    public FactoryOrder soundId = new();

    public override void GetBattleResPath(PreloadHandler handler) => handler.AddId(soundId);
}

public class OrderSetAudioMixerCA : OrderBaseCA
{
    public List<OrderAudioMixerFVO> list = [];
    public bool isWaitEnd;

    /// <summary>Seconds, despite its name.</summary>
    public double delayFrame;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        foreach (var row in list)
            handler.AddRes(row.audioMixerPath);
    }
}

public class OrderAudioMixerFVO
{
    public string audioMixerPath = "";
    public string param = "";
    public double value;
    public double duration;
}

/// <summary>The tutorial's panel reads the pictures itself.</summary>
public class OrderTutorialCA : OrderBaseCA
{
    public List<OrderTutorialFVO> list = [];
}

public class OrderTutorialFVO
{
    public string path = "";
}

public class OrderSetObjectCA : OrderBaseCA
{
    public string parentName = "";
    public string name = "";
    public bool isActive;
    public string setAnimationName = "";
}
