/// <summary>Shows a console in its present state, and takes what is typed and clicked.</summary>
public class ConsoleView : Component
{
    private const int LettersShown = 4000;

    private ZNConsoleBase console = null!;
    private Label log = null!, output = null!, prompt = null!, value = null!;
    private InputField filter = null!, input = null!;
    private ConsoleStatus? shown;
    private string shownFilter = "";

    private static bool IsSmall => ZNConsoleBase.curStatus == ConsoleStatus.Lite;

    public static ConsoleView Make(ZNConsoleBase console)
    {
        var template = OriginPack.Load("OriginPack/UI/Console/Console") ?? throw new FileNotFoundException("The installed content has no console.");
        var view = template.Instantiate().Get<ConsoleView>()!;
        view.Owner.KeepOverScenes();
        view.console = console;
        return view;
    }

    /// <summary>Whether its pictures are still there: they go with a scene, and with an update.</summary>
    public bool IsWhole => Alive(input.Face?.Sprite?.Texture);

    /// <summary>Keeps clicks from what lies behind, or lets them through.</summary>
    public void Block(bool blocks) => Owner.Find("Ground")!.Get<Image>()!.CatchesPointer = blocks;

    public void Refresh()
    {
        if (shown != ZNConsoleBase.curStatus)
            ShowParts();
        if (shown is ConsoleStatus.Close or ConsoleStatus.Hide)
            return;
        // The console changes its line when it brings an old one back, and after running it.
        input.Set(console.strInput);
        filter.Set(console.filterInput);
        var isFiltered = console.filterInput != shownFilter;
        shownFilter = console.filterInput;
        if (isFiltered && IsSmall)
            ShowButtons();
        prompt.Text = console.GetSelectedName();
        value.Text = console.GetSelectedValueString();
        if (!console.isLogChange && !isFiltered)
            return;
        console.isLogChange = false;
        // No more of it has room, and long texts take long to lay out.
        output.Text = console.output.ToString(Math.Max(0, console.output.Length - LettersShown), Math.Min(console.output.Length, LettersShown));
        log.Text = string.Join('\n', console.codeList.Where(line => line.Contains(console.filterInput)).TakeLast(ZNConsoleBase.ZNLogMax + 1));
        log.Rect.Height = log.PreferredSize.y;
        Part<ScrollView>("Log").Position = Vector2.Zero;
    }

    protected override void OnCreated()
    {
        log = Part<Label>("Log/Text");
        output = Part<Label>("Output/Text");
        prompt = Part<Label>("Prompt");
        value = Part<Label>("Bar/Value");
        filter = Part<InputField>("Filter");
        input = Part<InputField>("Bar/Input");
        Part<Button>("Bar/Run").Clicked += () => console.Execute(console.strInput);
        Part<Button>("Open").Clicked += () => console.ChangeStatus(ConsoleStatus.Lite);
        input.Changed += text => console.strInput = text;
        // What is written as a filter can be run as a command too.
        filter.Changed += text => (console.filterInput, console.strInput) = (text, IsSmall ? text : console.strInput);
    }

    private T Part<T>(string path) where T : class => Owner.Find(path)!.Get<T>()!;

    private void ShowParts()
    {
        shown = ZNConsoleBase.curStatus;
        console.isLogChange = true;
        var isOpen = shown is ConsoleStatus.Command or ConsoleStatus.Lite or ConsoleStatus.Pro;
        Show("Ground", isOpen);
        Show("Log", isOpen && !IsSmall);
        Show("Prompt", shown == ConsoleStatus.Command);
        Show("Bar", isOpen && !IsSmall);
        Show("Output", IsSmall);
        Show("Buttons", IsSmall);
        Show("Filter", isOpen && shown != ConsoleStatus.Command);
        Show("Open", shown == ConsoleStatus.Hide);
        if (!isOpen)
            return;
        Block(true);
        // Below the output in the small state, at the top otherwise.
        filter.Owner.Rect!.AnchoredPosition = new(filter.Owner.Rect.AnchoredPosition.x, IsSmall ? -388 : -44);
        PointerEvents.Select(IsSmall ? filter : input);
        ShowButtons();
    }

    private void Show(string part, bool isShown) => Owner.Find(part)!.SetActive(isShown);

    private void ShowButtons()
    {
        var place = Owner.Find("Buttons")!;
        foreach (var old in place.Children.ToArray())
            old.DestroyNow();
        // An update unloads what was taken from the content before it.
        if (!IsSmall || OriginPack.Load("OriginPack/UI/Common/ButtonBlue") is not { } button)
            return;
        var (width, height) = (200f, 100f);
        var row = Math.Max(1, (int)(place.Rect!.Width / width));
        var index = 0;
        foreach (var (command, name) in ExternTarnConsole.externCommandNameDic)
        {
            if (!name.Contains(console.filterInput))
                continue;
            var made = button.Instantiate(place);
            made.Rect!.AnchorMin = made.Rect.AnchorMax = new(0, 1);
            made.Rect.SizeDelta = new(width - 12, height - 24);
            made.Rect.AnchoredPosition = new((index % row + 0.5f) * width, -(index / row + 0.5f) * height);
            var label = made.Find("Text")!.Get<Label>()!;
            (label.Text, label.Wraps) = (name, false);
            made.Get<Button>()!.Clicked += () => console.Execute(command);
            index++;
        }
    }
}
