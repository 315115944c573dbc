/// <summary>The notices of the notice board.</summary>
public class NoticeConfig : ConfigBase
{
    public new NoticeConfigCA ca = null!;

    public NoticeConfig(NoticeConfigCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (NoticeConfigCA)base.ca;
    }
}
