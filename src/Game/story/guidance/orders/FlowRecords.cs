public class OrderBaseCA : CABase;

public class OrderListCA : OrderBaseCA
{
    [Summary(typeof(GuildanceOrderFactory), nameof(GuildanceOrderFactory.ShowOrderDetail))]
    [Property("命令列表")] public List<OrderListFVO> orderList = [];
}

public class OrderListFVO
{
    [Reference<GuildanceOrderFactory>("order")] public FactoryOrder orderID = new();
}

public class OrderGameOverCA : OrderBaseCA;

public class OrderRemoveGuildanceExceptSelfCA : OrderBaseCA;

public class OrderCreateGuildanceCA : OrderBaseCA
{
    [Reference<GuildanceFactory>("引导")] public FactoryOrder guildanceID = new();
}

public class OrderPlayVideoCA : OrderBaseCA
{
    [Path("视频地址")] public string videoUrl = "";
}

public class OrderParagraphCA : OrderBaseCA
{
    [Reference<ParagraphFactory>("段落")] public FactoryOrder paragraphID = new();
}

public class OrderPlaySoundCA : CABase
{
    [Reference<SoundFactory>("音效")] public FactoryOrder soundId = new();
}

public class OrderSetAudioMixerCA : OrderBaseCA
{
    [Property("设置列表", Columns = "param#value#duration")] public List<OrderAudioMixerFVO> list = [];
    [Property("等待结束")] public bool isWaitEnd = true;

    /// <summary>Seconds, despite its name.</summary>
    [Property("等待延迟/秒")] public double delayFrame;
}

public class OrderAudioMixerFVO
{
    [Path("Audio Mixer")] public string audioMixerPath = "AudioMixer/MixOut Test01";
    [Property("导出参数")] public string param = "";
    [Property("目标值")] public double value;
    [Property("持续时间/秒")] public double duration;
}

/// <summary>The tutorial's panel reads the pictures itself.</summary>
public class OrderTutorialCA : OrderBaseCA
{
    [Property("教程图片", Columns = "path")] public List<OrderTutorialFVO> list = [];
}

public class OrderTutorialFVO
{
    [Path("教程路径")] public string path = "";
}

public class OrderSetObjectCA : OrderBaseCA
{
    [Property("父节点名称|查找隐藏对象:root/node")] public string parentName = "";
    [Property("对象名称")] public string name = "";
    [Property("激活对象")] public bool isActive;
    [Path("设置动画名称")] public string setAnimationName = "";
}
