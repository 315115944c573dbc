public partial class ZNConsoleBase
{
    /// <summary>Creates the table of commands, unless it exists.</summary>
    public virtual void initZNCommandDic()
    {
        if (znCommandDic is not null)
            return;
        znCommandDic = new()
        {
            ["dp"] = Keep(Dump),
            ["ip"] = _ =>
            {
                var address = GetIP();
                Log(address ?? "", LogType.Log, true);
                return address;
            },
            ["cls"] = Keep(_ => ClearLog()),
            ["link"] = Keep(Link),
            ["cd"] = Select,
            ["cd.."] = _ => PopSelectStack(),
            ["cd/"] = _ =>
            {
                selectStackPtr = 0;
                return SelectStackTop();
            },
            ["get"] = Take,
            ["set"] = Keep(SetVariable),
            ["l"] = words =>
            {
                isLockSelect = false;
                return OnZNCommand(words);
            },
            ["ary"] = TakeElement,
            ["lgall"] = Keep(_ =>
            {
                foreach (var (name, value) in localObjDic)
                    Log($"{name}:{value}", LogType.Log, true);
            }),
            ["hide"] = Keep(_ => Leave(ConsoleStatus.Hide)),
            ["sd"] = Keep(words => SendToRemote(words.Dequeue())),
        };
        znCommandDic["ez"] = znCommandDic["lite"] = Keep(_ => ChangeStatus(ConsoleStatus.Lite));
        znCommandDic["callgamefunction"] = znCommandDic["cgf"] = CallMethod;
        znCommandDic["sgv"] = Keep(SetMember);
        znCommandDic["echo"] = znCommandDic["lgm"] = Keep(_ => Log($"{selectedName}:{selected}", LogType.Log, true));
        znCommandDic["frameRate"] = znCommandDic["changeframerate"] = Keep(ChangeFrameRate);
        znCommandDic["exit"] = znCommandDic["quit"] = Keep(_ => Leave(ConsoleStatus.Close));
    }

    /// <summary>Pauses or resumes the game's clock.</summary>
    public void GameCommandList(Queue<string> words)
    {
        if (words.Peek() == "pasue")
            Clock.Scale = 0;
        else if (words.Peek() == "play")
            Clock.Scale = GameSetting.Instance.currentVisualFPSTimeScale;
    }

    /// <summary>A command that doesn't change the register.</summary>
    protected Func<Queue<string>, object?> Keep(Action<Queue<string>> obey) => words =>
    {
        obey(words);
        return reg;
    };

    private void Leave(ConsoleStatus status)
    {
        ClearDirtyStack();
        ChangeStatus(status);
    }

    private void ChangeFrameRate(Queue<string> words)
    {
        if (!words.TryDequeue(out var rate))
            Log("修改帧频需要填入目标帧频", LogType.Error, false);
        else if (int.TryParse(rate, out var frames))
            Screen.TargetFrameRate = frames;
        else
            Log("目标帧频请填写int型", LogType.Error, false);
    }

    private static void Dump(Queue<string> words)
    {
        LocalProfilerTools.dumpPath = Folders.Persistent + "/dump.txt";
        LocalProfilerTools.LogDump(words.TryDequeue(out var path) ? path : "CBus.Instance");
    }
}
