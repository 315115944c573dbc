/// <summary>Loads a sprite's picture while its object is in use. The game doesn't use this.</summary>
public class UISpriteRenderer : Component
{
    private static ResManager? Resources => Partner.ManagerOrNone<ResManager>();

    public SpriteRenderer? sr;
    public string resPath = "";

    private string _held = "";

    protected override void OnEnabled()
    {
        sr ??= Owner.Get<SpriteRenderer>();
        if (sr is null || _held == resPath && sr.Sprite is { IsUsable: true })
            return;
        LetGo();
        sr.Sprite = Resources?.GetRes<Sprite>(resPath);
        _held = resPath;
    }

    protected override void OnDestroyed()
    {
        LetGo();
        if (Alive(sr))
            sr.Sprite = null;
    }

    // The path itself holds the picture.
    private void LetGo()
    {
        if (_held != "" && CBus.Exists)
            Resources?.UnloadRes(_held, false, _held);
        _held = "";
    }
}
