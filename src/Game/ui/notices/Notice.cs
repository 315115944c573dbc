/// <summary>A notice that comes with the game.</summary>
public class Notice(NoticeCA ca) : Product(ca)
{
    public new NoticeCA ca = null!;

    public override void Init()
    {
        base.Init();
        ca = (NoticeCA)base.ca;
    }
}
