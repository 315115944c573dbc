using as3.flash.utils;
using as3.loomMVC.gs;
using Array = as3.Array;

/// <summary>Executes the desktop editor's commands: it starts battles, previews records, runs scripts and transfers files.</summary>
public partial class SimulatorA2UCommandProxy : A2UCommandProxyBase
{
    /// <summary>Queued when an editor connects, before its own commands.</summary>
    public const string CONNECTED = "Connected";

    private static Q3AirManagerForSimulator Link => Partner.Manager<Q3AirManagerForSimulator>();

    private readonly Dictionary<string, object?> _cache = [];
    private GSVirtualMachine? _machine;
    private GSAssemblerLite? _assembler;
    private int _singleFrameCounter;

    public override void DealWithCommand(string command, Array? data, int session)
    {
        string? Text(int index) => (string?)data![index];
        switch (command)
        {
            case CONNECTED:
                // The last editor may have left in the middle of a file.
                _fileBuffer.SetLength(0);
                break;
            case "SingleFrame":
                SingleFrame();
                break;
            case "Train":
                Train(Text(0)!);
                break;
            case "ReloadProduction":
                ReloadProduction(Text(0)!, (int)data![1]!, Text(2)!);
                break;
            case "ReloadFactory":
                ReloadFactory(Text(1)!);
                break;
            case "ReloadFactories":
                for (var index = 0; index < data!.length; index++)
                    ReloadFactory(Text(index)!);
                break;
            case "ReloadAll":
                ReloadAll();
                break;
            case "Drama":
                PlotScene.Show((int)data![0]!);
                break;
            case "PushCache":
                _cache[Text(0)!] = data![1];
                break;
            case "ExecuteGS":
                ExecuteGS(Text(0)!);
                break;
            case "ExecuteLua":
                CBus.Instance.luaEnv!.Run(Text(0)!);
                break;
            case "Apply":
                Apply(Text(0)!);
                break;
            case "AirSwitch":
                Link.SetSwitch(Text(0)!, (int)data![1]!);
                break;
            case "PushFileBlock":
                PushFileBlock((ByteArray)data![0]!);
                break;
            case "LsAppStorage":
                LsAppStorage((bool)data![0]!, Text(1), session);
                break;
            case "FlushFile":
                FlushFile(Text(0)!, data!.length > 1 ? data[1] as ByteArray : null);
                break;
            case "RequestSendFile":
                RequestSendFile((bool)data![0]!, Text(1)!, session);
                break;
            default:
                base.DealWithCommand(command, data, session);
                break;
        }
    }

    // Runs the battle for one frame and pauses it again.
    private void SingleFrame()
    {
        GameSetting.Instance.processSpeed = 1;
        _singleFrameCounter = 0;
        OEF.Instance.Remove(this);
        OEF.Instance.AddCantPauseLink(this, () =>
        {
            if (_singleFrameCounter++ != 1)
                return;
            GameSetting.Instance.processSpeed = 0;
            OEF.Instance.Remove(this);
        });
    }

    private void ExecuteGS(string scriptText)
    {
        _assembler ??= new GSAssemblerLite();
        _machine ??= new GSVirtualMachine(new SimulatorA2UCpu(), null, false, "main");
        _machine.runScript(_assembler.assemble(scriptText), 1, this, false, null);
    }
}
