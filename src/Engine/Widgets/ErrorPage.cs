namespace Engine;

/// <summary>A plain page for failures that no other screen can show. It needs no content, only a font.</summary>
public static class ErrorPage
{
    private const int Margin = 120;

    private static SceneObject? _page;

    public static bool IsShown => Alive(_page);

    /// <summary>Covers the window with a message and a button to quit.</summary>
    public static void Show(string text)
    {
        if (IsShown)
            return;
        _page = new SceneObject("ErrorPage");
        _page.KeepOverScenes();
        _page.Add<Canvas>().SortingOrder = int.MaxValue;
        Add<Image>("Ground", 0, 0, 0, 0).Color = Color.FromBits(0x171d42ff);
        var title = Add<Label>("Title", Margin, Screen.DesignHeight - 2 * Margin, Margin, Margin);
        (title.Text, title.Size, title.IsBold) = (Platform.SpeaksChinese ? "游戏停了下来" : "The game has stopped", 46, true);
        title.Color = Color.FromBits(0xffcf73ff);
        var report = Add<Label>("Text", Margin, 2 * Margin, Margin, 2 * Margin);
        report.Text = text;
        report.Size = 22;
        report.SmallestSize = 14;
        report.IsRich = false;
        report.Color = Color.FromBits(0xfff4d6ff);
        AddQuit();
    }

    private static void AddQuit()
    {
        var face = Add<Image>("Quit", Margin, Margin, Screen.DesignWidth - Margin - 300, Screen.DesignHeight - Margin - 72);
        face.Color = Color.FromBits(0xffb93eff);
        face.Owner.Add<Button>().Clicked += GameLoop.Quit;
        var label = new SceneObject("Label", face.Owner).Add<Label>();
        label.Rect.Fill();
        label.Text = Platform.SpeaksChinese ? "退出" : "Quit";
        label.Size = 30;
        label.IsBold = true;
        label.Align = TextAlign.Middle;
        label.CatchesPointer = false;
        label.Color = Color.FromBits(0x3a1a0eff);
    }

    private static T Add<T>(string name, float left, float bottom, float right, float top) where T : Graphic, new()
    {
        var graphic = new SceneObject(name, _page).Add<T>();
        graphic.Rect.Fill(left, bottom, right, top);
        return graphic;
    }
}
