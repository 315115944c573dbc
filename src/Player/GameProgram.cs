namespace Player;

/// <summary>Hands the window over to the game.</summary>
public sealed class GameProgram : IProgram
{
    public bool HasFailed => World.Get("Error") is not null;

    public void Start()
    {
        var camera = new SceneObject("Main Camera") { Tag = Camera.MainTag }.Add<Camera>();
        camera.Clear = CameraClear.Color;
    }

    public bool Run(string command) => false;
}
