using Plume;

// What is visible of the train and beside the road.
public partial class TrainManager
{
    private static TrainEffectManager? Effects => Partner.ManagerOrNone<TrainEffectManager>();

    /// <summary>The effects that scripts have placed along the home line, in order.</summary>
    public readonly List<TrainEffectData> PolluteList = [];

    public void InitTrainSkin() => Journey.InitTrainSkin();

    public void InitDisplayTrainSkin() => Journey.InitDisplayTrainSkin();

    public void InitPolluteSkin() => Journey.InitPolluteSkin();

    public void InitDungeonSkin() => Journey.InitDungeonSkin();

    public void InitAllSkin() => Journey.InitAllSkin();

    public void ClearAllSkin() => Journey.ClearAllSkin();

    public void ClearTrainSkin() => Journey.ClearTrainSkin();

    public void ClearDisplayTrainSkin() => Journey.ClearDisplayTrainSkin();

    public void DisposeDisplay() => Journey.DisplayTrainCtrl.Dispose();

    public void DeleteBoxByIndex(int index) => Journey.EventCtrl.DeleteBoxByIndex(index);

    public void DeleteClickEventByIndex(int index) => Journey.EventCtrl.ResidentClickLevelCtrl.DeleteClickEventByIndex(index);

    public void CloseEventIndexUI(string index) => Journey.EventCtrl.ResidentClickLevelCtrl.CloseEventIndexUI(index);

    public void LevelEventFinish() => Journey.EventCtrl.LevelEventFinish();

    public void LevelEventNotFinish() => Journey.EventCtrl.LevelEventNotFinish();

    public void LevelEventMaybeFinish() => Journey.EventCtrl.LevelEventMaybeFinish();

    public void NeedleEventFinish() => Journey.EventCtrl.NeedleEventFinish();

    public void MaskAllEvent(bool isMask) => Journey.MaskAllEvent(isMask);

    public void SetCameraFar(int far) => Journey.SetCameraFar(far);

    public void SetProfileIsBloom(bool isBloom) => Journey.SetProfileIsBloom(isBloom);

    public void SetLightingEffect(bool isActive) => Journey.SetLightingEffect(isActive);

    public void SetCameraAngle(float yaw, float pitch) => Journey.FreeCamera?.SetCameraAngle(yaw, pitch);

    public void SetHuoOutSideCheLeight(bool isOpen) => Journey.InnerTrainCtrl.SetLight(isOpen);

    public void SetOutSideTrainBreakEffect(bool isBreak) => Journey.InnerTrainCtrl.SetBreakEffect(isBreak);

    /// <summary>Lights the head lamp of the train in the station.</summary>
    public void SetTrainHeadLight(bool isOpen) =>
        Partner.ManagerOrNone<HomeTrainManager>()?.trains?.LastOrDefault()?.SetLight(isOpen);

    /// <summary>Places an effect beside the line.</summary>
    public void GetHomeLinePollutePathObj(string templatePath, string root, float posX, float posY, float posZ, float distance)
    {
        if (Effects?.AddEffect(templatePath, root, new(posX, posY, posZ), distance, OnPolluteLoad) is { } effect)
            PolluteList.Add(effect);
    }

    public void CleanPolluteEffect()
    {
        for (var index = PolluteList.Count - 1; index >= 0; index--)
            Effects?.RemoveEffect(PolluteList[index]);
        PolluteList.Clear();
    }

    public void OnPolluteLoad(TrainEffectData data) => Partner.ManagerOrNone<TrainEnvirParamManager>()?.SetEffectColor(data);

    public void SetHomeLinePolluteEffect(string root, string path) => World.Find(root)?.Find(path)?.SetActive(true);
}
