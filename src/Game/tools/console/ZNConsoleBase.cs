using System.Text;
using MethodClosure = as3.MethodClosure;

/// <summary>The developer console: takes commands line by line, keeps their last result, and shows the game's log.</summary>
public partial class ZNConsoleBase : Component
{
    /// <summary>How many lines of the history show.</summary>
    public const int ZNLogMax = 50;

    private const string Banner = "Lanternline 控制台 0.0.1\r\n";

    /// <summary>The console that was made last.</summary>
    public static ZNConsoleBase? Inst;

    /// <summary>Shared by all consoles.</summary>
    public static ConsoleStatus curStatus = ConsoleStatus.Close;

    /// <summary>The register: the result of the last command.</summary>
    public object? reg;

    public StringBuilder output = new(Banner);

    /// <summary>What was run and what was said, each with its time.</summary>
    public List<string> codeList = [];

    /// <summary>The line that is being written.</summary>
    public string strInput = "";

    public string filterInput = "";

    /// <summary>What the arrow keys bring back, and where they are in it.</summary>
    public List<string> commadList = [];
    public int commadIndex;

    /// <summary>The words of the last line.</summary>
    public string[] curCommand = [];

    /// <summary>Something was said that the views have not shown yet.</summary>
    public bool isLogChange;

    public Dictionary<string, Func<Queue<string>, object?>>? znCommandDic;

    /// <summary>What the last line failed with, if it did.</summary>
    public Exception? Failure { get; protected set; }

    private ConsoleView? _view;

    public ZNConsoleBase() => Inst = this;

    /// <summary>Makes a plain console unless there is one.</summary>
    public static void Init()
    {
        if (World.Find("ZNConsoleHost") is null)
            new SceneObject("ZNConsoleHost").Add<ZNConsoleBase>().Owner.KeepOverScenes();
    }

    /// <summary>Runs one line. A failure is shown and goes no further.</summary>
    public virtual void Execute(string command)
    {
        (filterInput, Failure) = ("", null);
        try
        {
            Log(command, LogType.Log, true);
            if (command is "lc" or "nc")
            {
                CommandMove(command == "lc" ? -1 : 1);
                return;
            }
            if (command == "help")
                ShowHelp();
            else
                ExecutePlus(command);
        }
        catch (Exception failure)
        {
            Failure = failure;
            Log(failure.Message, LogType.Log, true);
        }
        commadList.Add(strInput);
        commadIndex = commadList.Count;
        strInput = "";
    }

    /// <summary>Splits a line into words and obeys them.</summary>
    public virtual void ExecutePlus(string command)
    {
        curCommand = command.Split(' ');
        OnZNCommand(new Queue<string>(curCommand));
    }

    /// <summary>Obeys words, the first of which names the command.</summary>
    public virtual object? OnZNCommand(Queue<string> words)
    {
        initZNCommandDic();
        if (znCommandDic!.TryGetValue(words.Peek(), out var handler))
        {
            words.Dequeue();
            return reg = handler(words);
        }
        Log("控制台未注册此命令：" + words.Peek(), LogType.Error, false);
        return reg;
    }

    public void RegCommand(string command, Func<Queue<string>, object?> handler)
    {
        initZNCommandDic();
        znCommandDic![command] = handler;
    }

    /// <summary>Back to the built-in commands.</summary>
    public void ClearCommandDic()
    {
        znCommandDic = null;
        initZNCommandDic();
    }

    /// <summary>Lets a script's function obey a command, with as many arguments as it takes.</summary>
    public void regCommandMethodClosureShell(string command, MethodClosure closure) => RegCommand(command, words => closure.Length switch
    {
        0 => closure.call(closure.saveSelf),
        1 => closure.call(closure.saveSelf, [words]),
        _ => closure.call(closure.saveSelf, [this, reg]),
    });

    public virtual void ChangeStatus(ConsoleStatus status)
    {
        if (status is ConsoleStatus.Command or ConsoleStatus.Lite or ConsoleStatus.Pro)
            BlockRaycast();
        else
            ResumeRaycast();
        curStatus = status;
    }

    /// <summary>Keeps the pointer and the keyboard from what lies behind.</summary>
    public void BlockRaycast()
    {
        PointerEvents.Select(null);
        _view?.Block(true);
    }

    public void ResumeRaycast() => _view?.Block(false);

    /// <summary>Brings an earlier line back, or a later one.</summary>
    public void CommandMove(int step)
    {
        commadIndex = Math.Clamp(commadIndex + step, 0, commadList.Count);
        strInput = commadIndex == commadList.Count ? "" : commadList[commadIndex];
    }

    public void ShowHelp() => Write("\r\n zn lc  #上一条命令\r\n zn nc  #下一条命令");

    protected override void OnCreated()
    {
        selectObjectStack = new object?[SELECT_CAPABILITY];
        selectNameStack = new string[SELECT_CAPABILITY];
        localObjDic["$true"] = true;
        localObjDic["$false"] = false;
        localObjDic["$null"] = null;
        initZNCommandDic();
        Engine.Log.Received += HearLog;
    }

    protected override void OnDestroyed() => Engine.Log.Received -= HearLog;

    protected override void OnQuit() => StopSession();

    protected override void OnFrame()
    {
        ShowView();
        if (Input.KeyPressed(Key.Return))
            Execute(strInput);
        if (Input.KeyPressed(Key.Up))
            CommandMove(-1);
        if (Input.KeyPressed(Key.Down))
            CommandMove(1);
        ClientNetwork.GetInstance().ProcessMessage();
    }

    private void ShowView()
    {
        if (curStatus != ConsoleStatus.Close && !(Alive(_view) && _view.IsWhole))
        {
            if (Alive(_view))
                _view.Owner.Destroy();
            _view = ConsoleView.Make(this);
        }
        if (Alive(_view))
            _view.Refresh();
    }
}
