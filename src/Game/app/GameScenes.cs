/// <summary>The scenes that are built in code.</summary>
public static class GameScenes
{
    public static void Register()
    {
        World.Register(new("Entrance", () => Build<Entrance>(), Index: 0));
        World.Register(new("Login", () => Build<Login>()));
        World.Register(new("Main", () => Build<Main>()));
        World.Register(new("Empty", () => { }));
    }

    /// <summary>A camera, the canvas for panels, and the root that opens the first of them.</summary>
    private static void Build<T>() where T : SceneBase, new()
    {
        var camera = new SceneObject("Main Camera") { Tag = Camera.MainTag }.Add<Camera>();
        camera.Clear = CameraClear.Color;
        var canvas = new SceneObject("Canvas");
        canvas.Add<Canvas>();
        var panels = new SceneObject("UICanvas", canvas);
        panels.Add<RectLayout>().Fill();
        new SceneObject(typeof(T).Name).Add<T>();
    }
}
