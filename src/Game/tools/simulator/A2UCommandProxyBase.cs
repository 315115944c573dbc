using Array = as3.Array;

/// <summary>Keeps the editor's commands until the game's thread has time for them.</summary>
public class A2UCommandProxyBase
{
    public record struct CmdStruct(string commandId, object? data, int session);

    public bool flushing;

    /// <summary>Only the first <see cref="commandLength"/> still wait; the others are places to write over.</summary>
    public List<CmdStruct> commandBuffer_dirtyArray = [];

    public int commandLength;

    public void PushCommand(string command, object? data, int session)
    {
        var entry = new CmdStruct(command, data, session);
        if (commandLength < commandBuffer_dirtyArray.Count)
            commandBuffer_dirtyArray[commandLength] = entry;
        else
            commandBuffer_dirtyArray.Add(entry);
        commandLength++;
    }

    /// <summary>Carries out what has waited. What comes in meanwhile waits for the next time.</summary>
    public bool Flush(Dictionary<string, Action<string, object?, int>> callbackDic)
    {
        if (commandLength == 0)
            return false;
        var commands = commandBuffer_dirtyArray.GetRange(0, commandLength);
        commandLength = 0;
        flushing = true;
        try
        {
            foreach (var (command, data, session) in commands)
                if (callbackDic.TryGetValue(command, out var callback))
                    callback(command, data, session);
                else
                    DealWithCommand(command, (Array?)data, session);
        }
        finally
        {
            flushing = false;
        }
        return true;
    }

    public virtual void DealWithCommand(string command, Array? data, int session)
    {
        if (command == "")
            return;
        if (command != Enum_SimulatorU2ACommand.ECHO)
            throw new InvalidOperationException("A2U不能解析的命令" + command);
        Echo(session, (string?)data![0]);
    }

    public void Echo(int session, string? text) => Log.Warning("Q3_SOCKET::" + text);
}
