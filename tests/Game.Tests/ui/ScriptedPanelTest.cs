using Plume;
using Stages;

namespace Game.Tests.ui;

/// <summary>A test of panels whose templates and scripts are written in the test; the scripts report what happens.</summary>
public abstract class ScriptedPanelTest : GameTest
{
    protected readonly PanelBoard Board;

    protected ScriptedPanelTest()
    {
        Board = new();
        Board.Lua.Run("told = {} function Tell(...) told[#told + 1] = table.concat({...}, ' ') end");
    }

    protected LuaBehaviour Open(string name, string parts, string script = "") => Board.Open(name, parts, script);

    /// <summary>The lines that the scripts have reported since the last call.</summary>
    protected string Told()
    {
        var told = Board.Lua.Get<ScriptTable>("told")!.ToList<string>();
        Board.Lua.Run("told = {}");
        return string.Join(", ", told);
    }

    protected static void Frames(int count = 1)
    {
        for (; count > 0; count--)
            GameLoop.Frame(Clock.Step);
    }
}
