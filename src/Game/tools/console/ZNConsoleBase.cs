using System.Text;
using MethodClosure = as3.MethodClosure;

/// <summary>The developer console: executes commands, stores the last result, and shows the game's log.</summary>
public partial class ZNConsoleBase : Component
{
    /// <summary>The number of visible lines in the history.</summary>
    public const int ZNLogMax = 50;

    private const string Banner = "Lanternline 控制台 0.0.1\r\n";

    /// <summary>The console that was created last.</summary>
    public static ZNConsoleBase? Inst;

    /// <summary>Shared by all consoles.</summary>
    public static ConsoleStatus curStatus = ConsoleStatus.Close;

    /// <summary>The register: the result of the last command.</summary>
    public object? reg;

    public StringBuilder output = new(Banner);

    /// <summary>Commands and messages, each with its time.</summary>
    public List<string> codeList = [];

    /// <summary>The present input line.</summary>
    public string strInput = "";

    public string filterInput = "";

    /// <summary>Earlier input lines for the arrow keys, and the present position among them.</summary>
    public List<string> commadList = [];
    public int commadIndex;

    /// <summary>The words of the last line.</summary>
    public string[] curCommand = [];

    /// <summary>Whether there are messages that the view hasn't shown yet.</summary>
    public bool isLogChange;

    public Dictionary<string, Func<Queue<string>, object?>>? znCommandDic;

    /// <summary>The exception of the last line, or null.</summary>
    public Exception? Failure { get; protected set; }

    private ConsoleView? _view;

    public ZNConsoleBase() => Inst = this;

    /// <summary>Creates a console without the game's own commands, unless there is one.</summary>
    public static void Init()
    {
        if (World.Find("ZNConsoleHost") is null)
            new SceneObject("ZNConsoleHost").Add<ZNConsoleBase>().Owner.KeepOverScenes();
    }

    /// <summary>Executes a line. Exceptions are caught and logged.</summary>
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

    /// <summary>Splits a line into words and executes them.</summary>
    public virtual void ExecutePlus(string command)
    {
        curCommand = command.Split(' ');
        OnZNCommand(new Queue<string>(curCommand));
    }

    /// <summary>Executes a command: the first word is its name, the others are its arguments.</summary>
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

    /// <summary>Removes all commands but the built-in ones.</summary>
    public void ClearCommandDic()
    {
        znCommandDic = null;
        initZNCommandDic();
    }

    /// <summary>Registers a script's function as a command; the number of its parameters determines its arguments.</summary>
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

    /// <summary>Blocks the pointer and the keyboard for everything behind the console.</summary>
    public void BlockRaycast()
    {
        PointerEvents.Select(null);
        _view?.Block(true);
    }

    public void ResumeRaycast() => _view?.Block(false);

    /// <summary>Restores an earlier or later input line.</summary>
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
        ReadKeys();
        ClientNetwork.GetInstance().ProcessMessage();
    }

    // Commands must not be executed unseen while the player uses these keys for something else.
    private void ReadKeys()
    {
        if (!ExternTarnConsole.IsOpen)
            return;
        if (Input.KeyPressed(Key.Return))
            Execute(strInput);
        if (Input.KeyPressed(Key.Up))
            CommandMove(-1);
        if (Input.KeyPressed(Key.Down))
            CommandMove(1);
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
