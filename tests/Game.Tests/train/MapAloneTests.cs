namespace Game.Tests.train;

public class MapAloneTests : StartedGameTest
{
    [Fact]
    public void The_map_sets_up_a_bus_of_its_own_and_takes_it_along()
    {
        CBus.Instance.Destroy();
        GameSetting.Instance.runMode = "trainSceneDebug";
        var map = new SceneObject("Map");
        map.Add<TrainScene>().Reg();
        Assert.Equal("盐灯港—费罗", Lua("return GetCA(82700001, 'HomeLineFactory').idCN"));
        Assert.Equal("HomeStationFactory", Partner.Manager<DataManager>().GetFactoryNameById(83000001));
        Assert.False(CBus.Instance.HasFactory("UnitFactory"));
        map.DestroyNow();
        Assert.Null(CBus.Instance.GetManager("TrainManager", true));
        GameSetting.Instance.runMode = "default";
        AssertNothingFailed();
    }
}
