using System.Xml;

public partial class UnitStateFactory
{
    public string ShowDetail(XmlElement row) => RecordText.NameOf(row, "frameEventId", nameof(FrameEventFactory));

    public string EffectShowDetail(XmlElement row) => RecordText.NameOf(row, "effectId", nameof(EffectFactory));

    public string SoundDetail(XmlElement row) => RecordText.NameOf(row, "soundId", nameof(SoundFactory));

    public string StateYShowDetail(XmlElement row) => ShowDetail(row);

    public string ShowKeyFrameDetail(XmlElement row) =>
        row["keyFrame"] is { } frame ? $"frame:{frame.InnerText} x:{row["x_SN"]?.InnerText}  y:{row["y_SN"]?.InnerText}" : "";

    /// <summary>The animations that the record's view has.</summary>
    public string[] EnumCallBack(XmlElement item) => UnitViewFactory.AnimationsOf(item["viewId"]?.InnerText);

    public void GetAniNameOnEdit(XmlElement item) { }

    public float GetAnimationDurition(string resourcePath, string animationName) => -1;

    public void aniTime_SNOnEdit(XmlElement item) => SetFrames(item, "aniTime_SN", "totalFrame");

    public void totalFrameOnEdit(XmlElement item) => SetTime(item, "totalFrame", "aniTime_SN");

    public void triggerTime_SNOnEdit(XmlElement item) => SetFrames(item, "triggerTime_SN", "triggerFrame");

    public void triggerFrameOnEdit(XmlElement item) => SetTime(item, "triggerFrame", "triggerTime_SN");

    /// <summary>Records the positions of the animation's root.</summary>
    public void ShowKeyFrame(XmlElement item)
    {
        if (FindFigure(item) is not { } figure || figure.FindAnimation(item["aniName"]?.InnerText) is not { } animation || item["keyFrameList"] is not { } list)
            return;
        var (along, up) = animation.FindMoves(figure.Bones.ToList().FindIndex(bone => bone.Name == "zero"));
        foreach (var time in Times(along).Union(Times(up)).Order())
        {
            var row = (XmlElement)list.AppendChild(item.OwnerDocument.CreateElement("_item"))!;
            Add(row, "keyFrame", Formula.TimeToFrame(time));
            Add(row, "x_SN", (int)((along?.At(time) ?? 0) * SafeMath.safeNumberTime));
            Add(row, "y_SN", (int)((up?.At(time) ?? 0) * SafeMath.safeNumberTime));
        }
    }

    private static float[] Times(Keys<float>? keys) => keys?.Times.ToArray() ?? [];

    private static SkeletonData? FindFigure(XmlElement item) => UnitViewFactory.FigureOf(item["viewId"]?.InnerText);

    private static void SetFrames(XmlElement item, string time, string frames)
    {
        if (double.TryParse(item[time]?.InnerText, out var timeSN) && item[frames] is { } node)
            node.InnerText = Formula.TimeToFrame((float)(timeSN / SafeMath.safeNumberTime)).ToString();
    }

    private static void SetTime(XmlElement item, string frames, string time)
    {
        if (int.TryParse(item[frames]?.InnerText, out var count) && item[time] is { } node)
            node.InnerText = SafeMath.DoubleToSafeNumber(Formula.FrameToTime(count)).ToString();
    }

    private static void Add(XmlElement row, string name, int value) => row.AppendChild(row.OwnerDocument.CreateElement(name))!.InnerText = value.ToString();
}
