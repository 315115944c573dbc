using tarn.home;

/// <summary>Shows what somebody says in a staged scene, above whom the clip plays on.</summary>
public class TimelineWordClip : TimelineClip, IResGCKey
{
    private TimelineWordItem? item;

    public int wordid { get; set; }

    /// <summary>How wide the bubble is, in hundredths of a unit.</summary>
    public float weight { get; set; }

    /// <summary>How high above the speaker.</summary>
    public float offset { get; set; }

    public string pfbPathStr { get; set; } = "Station/pfb_tlword";

    private static ResManager Resources => Partner.Manager<ResManager>();

    protected override void OnPlay(float time)
    {
        if (!Alive(item))
        {
            item = Resources.GetRes<Template>(pfbPathStr, this)?.Instantiate().Get<TimelineWordItem>();
            if (item is null)
                return;
            item.root = this;
            item.SetWord((Partner.Factory<TimelineWordFactory>().GetCA(wordid, false) as TimelineWordCA)?.word ?? "", weight);
        }
        item.Owner.SetActive(true);
        item.Owner.Position = Target!.Position + new Vector3(0, offset, 0);
    }

    protected override void OnEnd()
    {
        if (!Alive(item))
            return;
        Resources.UnloadRes(pfbPathStr, true, this);
        item.Owner.DestroyNow();
        item = null;
    }
}
