/// <summary>Shows a console in its present mode, and passes the user's input to it.</summary>
public class ConsoleView : Component
{
    private const int LettersShown = 4000;

    private ZNConsoleBase _console = null!;
    private Label _log = null!, _output = null!, _prompt = null!, _value = null!;
    private InputField _filter = null!, _input = null!;
    private ConsoleStatus? _shown;
    private string _shownFilter = "";

    private static bool IsSmall => ZNConsoleBase.curStatus == ConsoleStatus.Lite;

    public static ConsoleView Make(ZNConsoleBase console)
    {
        var template = OriginPack.Load("OriginPack/UI/Console/Console") ?? throw new FileNotFoundException("The installed content has no console.");
        var view = template.Instantiate().Get<ConsoleView>()!;
        view.Owner.KeepOverScenes();
        view._console = console;
        return view;
    }

    /// <summary>Whether its sprites are still loaded; scene changes and updates unload them.</summary>
    public bool IsWhole => Alive(_input.Face?.Sprite?.Texture);

    /// <summary>Blocks clicks on what is behind the console, or lets them through.</summary>
    public void Block(bool blocks) => Owner.Find("Ground")!.Get<Image>()!.CatchesPointer = blocks;

    public void Refresh()
    {
        if (_shown != ZNConsoleBase.curStatus)
            ShowParts();
        if (!ExternTarnConsole.IsOpen)
            return;
        // The console changes its input line when it restores an old one, and after executing it.
        _input.Set(_console.strInput);
        _filter.Set(_console.filterInput);
        var isFiltered = _console.filterInput != _shownFilter;
        _shownFilter = _console.filterInput;
        if (isFiltered && IsSmall)
            ShowButtons();
        _prompt.Text = _console.GetSelectedName();
        _value.Text = _console.GetSelectedValueString();
        if (!_console.isLogChange && !isFiltered)
            return;
        _console.isLogChange = false;
        // More text wouldn't be visible, and the layout of long texts is slow.
        _output.Text = _console.output.ToString(Math.Max(0, _console.output.Length - LettersShown), Math.Min(_console.output.Length, LettersShown));
        _log.Text = string.Join('\n', _console.codeList.Where(line => line.Contains(_console.filterInput)).TakeLast(ZNConsoleBase.ZNLogMax + 1));
        _log.Rect.Height = _log.PreferredSize.y;
        Part<ScrollView>("Log").Position = Vector2.Zero;
    }

    protected override void OnCreated()
    {
        _log = Part<Label>("Log/Text");
        _output = Part<Label>("Output/Text");
        _prompt = Part<Label>("Prompt");
        _value = Part<Label>("Bar/Value");
        _filter = Part<InputField>("Filter");
        _input = Part<InputField>("Bar/Input");
        Part<Button>("Bar/Run").Clicked += () => _console.Execute(_console.strInput);
        Part<Button>("Open").Clicked += () => _console.ChangeStatus(ConsoleStatus.Lite);
        _input.Changed += text => _console.strInput = text;
        // In the small mode, the filter can also be executed as a command.
        _filter.Changed += text => (_console.filterInput, _console.strInput) = (text, IsSmall ? text : _console.strInput);
    }

    private T Part<T>(string path) where T : class => Owner.Find(path)!.Get<T>()!;

    private void ShowParts()
    {
        _shown = ZNConsoleBase.curStatus;
        _console.isLogChange = true;
        var isOpen = ExternTarnConsole.IsOpen;
        Show("Ground", isOpen);
        Show("Log", isOpen && !IsSmall);
        Show("Prompt", _shown == ConsoleStatus.Command);
        Show("Bar", isOpen && !IsSmall);
        Show("Output", IsSmall);
        Show("Buttons", IsSmall);
        Show("Filter", isOpen && _shown != ConsoleStatus.Command);
        Show("Open", _shown == ConsoleStatus.Hide);
        if (!isOpen)
            return;
        Block(true);
        // Below the output in the small mode, at the top otherwise.
        _filter.Owner.Rect!.AnchoredPosition = new(_filter.Owner.Rect.AnchoredPosition.x, IsSmall ? -388 : -44);
        PointerEvents.Select(IsSmall ? _filter : _input);
        ShowButtons();
    }

    private void Show(string part, bool isShown) => Owner.Find(part)!.SetActive(isShown);

    private void ShowButtons()
    {
        var place = Owner.Find("Buttons")!;
        foreach (var old in place.Children.ToArray())
            old.DestroyNow();
        // An update unloads the previous content, so the template isn't kept.
        if (!IsSmall || OriginPack.Load("OriginPack/UI/Common/ButtonBlue") is not { } button)
            return;
        var (width, height) = (200f, 100f);
        var row = Math.Max(1, (int)(place.Rect!.Width / width));
        var index = 0;
        foreach (var (command, name) in ExternTarnConsole.externCommandNameDic)
        {
            if (!name.Contains(_console.filterInput))
                continue;
            var made = button.Instantiate(place);
            made.Rect!.AnchorMin = made.Rect.AnchorMax = new(0, 1);
            made.Rect.SizeDelta = new(width - 12, height - 24);
            made.Rect.AnchoredPosition = new((index % row + 0.5f) * width, -(index / row + 0.5f) * height);
            var label = made.Find("Text")!.Get<Label>()!;
            (label.Text, label.Wraps) = (name, false);
            made.Get<Button>()!.Clicked += () => _console.Execute(command);
            index++;
        }
    }
}
