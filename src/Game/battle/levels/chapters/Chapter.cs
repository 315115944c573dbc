/// <summary>A chapter as the world map opens it.</summary>
public class Chapter : Product
{
    public const string UI_PATH = "UI/InsZone/InsZone";

    public new ChapterCA ca = null!;
    public Action<object?, object?>? onEnd;
    public Action<object?, object?, bool>? onCancel;
    public object? context;

    public Chapter(ChapterCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (ChapterCA)base.ca;
    }
}
