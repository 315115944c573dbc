using Array = as3.Array;

/// <summary>Queues the editor's commands until the main thread executes them.</summary>
public class A2UCommandProxyBase
{
    public record struct CmdStruct(string commandId, object? data, int session);

    public bool flushing;

    /// <summary>Only the first <see cref="commandLength"/> entries are pending; the others are overwritten.</summary>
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

    /// <summary>Executes the pending commands. New ones are queued for the next call.</summary>
    public bool Flush(Dictionary<string, Action<string, object?, int>> callbacks)
    {
        if (commandLength == 0)
            return false;
        var commands = commandBuffer_dirtyArray.GetRange(0, commandLength);
        commandLength = 0;
        flushing = true;
        try
        {
            foreach (var (command, data, session) in commands)
                if (callbacks.TryGetValue(command, out var callback))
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
