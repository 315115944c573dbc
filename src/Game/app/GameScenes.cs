/// <summary>The scenes that need no bundle; all others are part of the content.</summary>
public static class GameScenes
{
    public static void Register()
    {
        World.Register(new("Entrance", BuildEntrance, Index: 0));
        World.Register(new("Error", ErrorScene.Build, Index: 1));
        World.Register(new("Empty", () => { }, Index: 2));
    }

    /// <summary>A camera, the canvas for panels, and the root that opens the first of them.</summary>
    private static void BuildEntrance()
    {
        var camera = new SceneObject("Main Camera") { Tag = Camera.MainTag }.Add<Camera>();
        camera.Clear = CameraClear.Color;
        var canvas = new SceneObject("Canvas");
        canvas.Add<Canvas>();
        var panels = new SceneObject("UICanvas", canvas);
        panels.Add<RectLayout>().Fill();
        var root = new SceneObject(nameof(Entrance));
        AddLoadingCanvas(root);
        root.Add<Entrance>();
    }

    /// <summary>A canvas above all others that outlives scenes. Its camera clears the screen while there is no other camera.</summary>
    private static void AddLoadingCanvas(SceneObject root)
    {
        var canvas = new SceneObject("loadingCanvas", root);
        canvas.Add<Canvas>().SortingOrder = 30000;
        var camera = new SceneObject("LoadingCamera", canvas).Add<Camera>();
        camera.Depth = -100;
        camera.LayerMask = 0;
        camera.Clear = CameraClear.Color;
        camera.Owner.SetActive(false);
    }
}
