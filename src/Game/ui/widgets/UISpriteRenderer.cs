/// <summary>Loads a sprite when its object is enabled, and releases it at the end. The game doesn't use this.</summary>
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

    // The path is also the key that keeps the sprite loaded.
    private void LetGo()
    {
        if (_held != "" && CBus.Exists)
            Resources?.UnloadRes(_held, false, _held);
        _held = "";
    }
}
