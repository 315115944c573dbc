using tarn.home;

/// <summary>Shows a line of a staged scene above the clip's target.</summary>
public class TimelineWordClip : TimelineClip, IResGCKey
{
    private static ResManager Resources => Partner.Manager<ResManager>();

    private TimelineWordItem? _item;

    public int wordid { get; set; }

    /// <summary>How wide the bubble is, in hundredths of a unit.</summary>
    public float weight { get; set; }

    /// <summary>How high above the speaker.</summary>
    public float offset { get; set; }

    public string pfbPathStr { get; set; } = "Station/pfb_tlword";

    protected override void OnPlay(float time)
    {
        if (!Alive(_item))
        {
            _item = Resources.GetRes<Template>(pfbPathStr, this)?.Instantiate().Get<TimelineWordItem>();
            if (_item is null)
                return;
            _item.root = this;
            _item.SetWord((Partner.Factory<TimelineWordFactory>().GetCA(wordid, false) as TimelineWordCA)?.word ?? "", weight);
        }
        _item.Owner.SetActive(true);
        _item.Owner.Position = Target!.Position + new Vector3(0, offset, 0);
    }

    protected override void OnEnd()
    {
        if (!Alive(_item))
            return;
        Resources.UnloadRes(pfbPathStr, true, this);
        _item.Owner.DestroyNow();
        _item = null;
    }
}
