namespace Engine;

public static partial class World
{
    private static readonly List<SceneUnload> Unloading = [];

    private static void FinishUnloads()
    {
        foreach (var unload in Unloading.ToArray())
        {
            Unloading.Remove(unload);
            var scene = unload.Scene;
            if (LoadedScenes.Remove(scene))
            {
                // Destroy callbacks may ask for the active scene.
                if (scene == active && LoadedScenes.Count > 0)
                    Activate(LoadedScenes[^1]);
                scene.Clear();
                if (scene == active)
                    active = null;
                Guard.Run(Unloaded, scene);
            }
            unload.Finish();
        }
    }

    private sealed class SceneUnload(Scene scene) : Operation
    {
        public Scene Scene { get; } = scene;

        public void Finish() => Complete();
    }
}
