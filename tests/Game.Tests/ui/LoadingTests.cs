using LODGroupIJob.Streaming;
using Scenes.Data;

namespace Game.Tests.ui;

public class LoadingTests : GameTest
{
    private readonly LoadingManager loading = new();

    private static SceneInfo Scene(string name)
    {
        var info = new SceneInfo();
        info.SetLoadInfo(name, LoadSceneMode.Single, true, false, UnloadSceneOptions.None, LocalPhysicsMode.None);
        return info;
    }

    [Fact]
    public void Progress_is_the_average_of_all_scenes_and_never_falls()
    {
        var (first, second) = (Scene("A"), Scene("B"));
        loading.SetLoadingPercent(first, 0.5f);
        loading.SetLoadingPercent(second, 0.2f);
        Assert.Equal(0.5f, loading.loadingPercent);
        loading.SetLoadingPercent(first, 1);
        Assert.Equal(0.6f, loading.loadingPercent, 3);
        loading.SetLoadingPercent(second, 1);
        Assert.Equal(1, loading.loadingPercent);
    }

    [Fact]
    public void The_world_map_waits_for_what_it_streams_in()
    {
        CBus.Instance.RegManager("LodAssetLoadManager", new LodAssetLoadManager { sceneInfo = Scene("TrainMapAsset") }, Enum_System.OperationType.Clear);
        loading.SetLoadingPercent(Scene(MainManager.TRAIN_MAP_SCENE_NAME), 1);
        Assert.Equal(0.5f, loading.loadingPercent);
    }
}
