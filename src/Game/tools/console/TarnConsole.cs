/// <summary>The game's own console: it supports arguments in quotes, and has commands for scripts and scenes.</summary>
public class TarnConsole : ZNConsoleBase
{
    /// <summary>The last line as it was typed.</summary>
    public string lastCommand = "";

    public LuaManager? luaMgr => Partner.ManagerOrNone<LuaManager>();

    public override void ExecutePlus(string command)
    {
        if (command == "")
            return;
        lastCommand = command;
        var quoted = new List<string>();
        while (command.LastIndexOf('"') is >= 0 and var end)
        {
            var start = end == 0 ? -1 : command.LastIndexOf('"', end - 1);
            if (start < 0)
                throw new FormatException("A quote has no other end.");
            quoted.Add(command[(start + 1)..end]);
            command = $"{command[..start]}${{{quoted.Count - 1}}}{command[(end + 1)..]}";
        }
        var words = command.Split(' ');
        for (var index = 0; index < words.Length; index++)
            if (words[index].StartsWith("${") && words[index].EndsWith('}') && int.TryParse(words[index].AsSpan(2, words[index].Length - 3), out var place) && place < quoted.Count)
                words[index] = quoted[place];
        curCommand = words;
        OnZNCommand(new Queue<string>(words));
    }

    public override void initZNCommandDic()
    {
        if (znCommandDic is not null)
            return;
        base.initZNCommandDic();
        znCommandDic!["sd"] = Keep(words =>
        {
            if (!_is_start)
                Log("没有连接服务器，不可使用sd指令", LogType.Error, true);
            SendToRemote(words.Dequeue());
        });
        znCommandDic["lua"] = ExecuteLua;
        znCommandDic["gs"] = ExecuteGS;
        znCommandDic["cgo"] = ExecuteCGO;
        znCommandDic["connectQ3"] = ConnectQ3;
    }

    public virtual object? ConnectQ3(Queue<string> words)
    {
        if (words.Count <= 2 && Partner.ManagerOrNone<Q3AirManagerForSimulator>() is { } link)
            link.Connect(words.TryDequeue(out var remote) ? remote : null, words.TryDequeue(out var local) ? local : null);
        return null;
    }

    /// <summary>Runs a script; code without a label becomes the part "main".</summary>
    public virtual object? ExecuteGS(Queue<string> words)
    {
        var text = Script(words, "gs");
        var lineEnd = text.IndexOf('\n');
        if (lineEnd < 0 || !text.Contains(':') || lineEnd < text.IndexOf(':'))
            text = $"main:\n{text}\nend";
        return RUZUManager.Instance!.TryRunGSString(text, "console", "main", this, reg, true);
    }

    /// <summary>Writes the hierarchy of all scenes to a file, and opens it.</summary>
    public virtual object? ExecuteCGO(Queue<string> words)
    {
        var path = Folders.Persistent + "/SceneHierarchy.json";
        var roots = World.All.Append(World.Persistent).SelectMany(scene => scene.Roots).Where(root => root.ActiveSelf);
        KeptFile.Write(path, JsonMapper.ToJson(new SceneNode { children = [.. roots.Select(SceneNode.Of)] }, true));
        Platform.OpenFile(path);
        return null;
    }

    private object? ExecuteLua(Queue<string> words)
    {
        var text = Script(words, "lua");
        try
        {
            return CBus.Instance.luaEnv!.Run(text, "chunk");
        }
        catch (Exception failure)
        {
            Failure = failure;
            Log($"执行LUA出错：{failure.Message}\n{failure.StackTrace}", LogType.Error, false);
            return reg;
        }
    }

    /// <summary>The text after a command as it was typed. "|" stands for a line break, or the first argument if that is a single character.</summary>
    private string Script(Queue<string> words, string command)
    {
        var first = words.Peek();
        var (separator, start) = first.Length == 1 ? (first, command.Length + 3) : ("|", command.Length + 1);
        return lastCommand[start..].Replace(separator, "\n");
    }

    /// <summary>An object in the hierarchy, with its children.</summary>
    public class SceneNode
    {
        public string name = "";
        public bool enabled = true;
        public List<SceneNode> children = [];

        internal static SceneNode Of(SceneObject thing) => new() { name = thing.Name, enabled = thing.ActiveSelf, children = [.. thing.Children.Select(Of)] };
    }
}
