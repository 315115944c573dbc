namespace tarn.home;

/// <summary>A speech bubble of a staged scene.</summary>
public class TimelineWordItem : Component
{
    private const int LettersInLine = 20;

    public RectLayout? rect_tlword;
    public Label? lbl_text;
    public string resPath = "";
    public Image? img_bg;
    public IResGCKey? root;

    public void SetWord(string text, float weight)
    {
        // The bubble may be drawn before it starts.
        ShowPaper();
        var width = Math.Clamp(weight / 100, 1, 100);
        var lines = (text.Length + LettersInLine - 1) / LettersInLine;
        if (rect_tlword is not null)
            rect_tlword.SizeDelta = new(width, (lines - 1) * 0.28f + 1.51f);
        if (lbl_text is null)
            return;
        if (lbl_text.Owner.Rect is { } rect)
            rect.SizeDelta = new(width * 100 - 60, lbl_text.Size / 28f * lines * 100);
        lbl_text.Text = text;
    }

    protected override void OnStarted() => ShowPaper();

    protected override void OnDestroyed()
    {
        Resources?.UnloadRes(resPath, false, root);
        if (Alive(img_bg))
            img_bg.Sprite = null;
    }

    private void ShowPaper()
    {
        if (img_bg is { Sprite: null })
            img_bg.Sprite = Resources?.GetRes<Sprite>(resPath, root);
    }

    private static ResManager? Resources => CBus.Exists ? Partner.Manager<ResManager>() : null;
}
