using LODGroupIJob.Streaming;
using Scenes.Data;

namespace Game.Tests.ui;

public class LoadingTests : GameTest
{
    private readonly LoadingManager _loading = new();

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
        _loading.SetLoadingPercent(first, 0.5f);
        _loading.SetLoadingPercent(second, 0.2f);
        Assert.Equal(0.5f, _loading.loadingPercent);
        _loading.SetLoadingPercent(first, 1);
        Assert.Equal(0.6f, _loading.loadingPercent, 3);
        _loading.SetLoadingPercent(second, 1);
        Assert.Equal(1, _loading.loadingPercent);
    }

    [Fact]
    public void The_world_map_waits_for_what_it_streams_in()
    {
        CBus.Instance.RegManager("LodAssetLoadManager", new LodAssetLoadManager { sceneInfo = Scene("TrainMapAsset") }, Enum_System.OperationType.Clear);
        _loading.SetLoadingPercent(Scene(MainManager.TRAIN_MAP_SCENE_NAME), 1);
        Assert.Equal(0.5f, _loading.loadingPercent);
    }
}
