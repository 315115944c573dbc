public partial class LuaManager
{
    public DelegateOpenTips? OpenTips;
    public DelegateOpenBoxTips? OpenPolluteDialogBoxTip;
    public OpenAntiAddiction? openAntiAddiction;
    public DelegateOnPrompt? OnPrompt;
    public DelegateOnPrompt? OnPromptMax;
    public DelegateOpenDiscardTip? OpenDiscardTip;
    public DelegateOnPromptConfirmOnly? OnPromptConfirmOnly;
    public DelegateOpenReachTip? OpenReachTip;
    public DelegateOpenReachTip? OpenArriveTip;
    public DelegateOpenDialogBoxTipWithDetail? OpenDialogBoxTipWithDetail;
    public DelegateSetForbidClick? SetForbidClick;
    public Action<int, ScriptTable, bool>? OpenStrikeTip;
    public DelegateOpenLoadingCB? OpenLoadingCB;

    public DelegateServerCallback? ServerCallback;
    public DelegateGetServeTimeOffset? GetServeTimeOffset;
    public DelegateSendGuideNO? SendGuideNO;

    public DelegateGetPid? GetPid;
    public DelegateGetPlayerLevel? GetPlayerLevel;
    public DelegateIsLevelFinished? IsLevelFinished;
    public DelegateIsLevelFinished? IsQuestComplete;
    public DelegateIsLevelFinished? IsStationRepLvLimit;
    public DelegateGetPlayerInfo? GetPlayerInfo;
    public ClearLuaDelegate? ClearLua;
    public Func<float>? GetCurrentDurable;
    public Func<int, string>? GetFurtureStatusIcon;
    public Func<int, string>? GetRoleInCoachSkinPath;
    public Func<int, string>? GetCharacterSkinsPath;
    public DelegateRealName? RealName;
    public Func<bool>? IsInStation;
    public DelegateSwitchGender? SwitchGender;
    public DelegateIndexCoachWeapon? GetIndexCoachWeapon;
    public Func<bool>? IsMale;
    public Func<bool>? IsEnergyEnough;

    public Func<int, bool>? CheckNeedleShow;
    public Action<int, int, float>? NeedClickCheck;

    public DelegateGMGacha? GMGacha;

    public DelegateIsOrderFinish? IsOrderFinish;
    public DelegateExcuteGuideOrder? ExcuteGuideOrder;
    public DelegateAnimatorTrigger? AnimatorTrigger;
    public Func<int>? GetJumpToOrderId;

    public DelegateIsModuleActive? IsModuleActive;

    public ErrorLogToHandle? toLuaHandleErrorLog;
    public ErrorLogToUIClick? toLuaUIClickErrorLog;
    public ErrorLogToBattle? toLuaBattleErrorLog;
    public ErrorLogToProtocol? toLuaProtocolErrorLog;
    public ErrorLogToGameSetting? toLuaGameSettingErrorLog;
    public ErrorLogToSend? toLuaSendErrorLog;
    public ErrorLogToSend? toLuaSendProtocolLog;

    public DelegateClientFlow? ClientFlow;
    public DelegateStoryPlay? StoryPlay;

    public DelegateHomeFurnitureClick? FurnitureClick;
    public DelegateHomeFurnitureRelease? FurnitureRelease;
    public DelegateHomeFurnitureRelease? SpecialFurnitureRelease;
    public DelegateHomeFurnitureRelease? FurniturePileUp;
    public DelegateHomeRoomIndex? HomeRoomIndex;
    public DelegateTrainClose? TrainClose;
    public DelegateSpecialCharacterTouch? SpecialCharacterTouch;
    public DelegateSpecialCharacterOver? SpecialCharacterOver;
    public DelegateHomeSpecialFurnitureClick? SpecialFurnitureClick;
    public DelegateHomeSpecialFurnitureClickRewards? SpecialFurnitureClickRewards;
    public DelegateHomeSpecialFurnitureCollectRubbish? SpecialFurnitureCollectRubbish;
    public DelegateHomeFurnitureTipIsHave? FurnitureTipIsHave;
    public DelegateHomeFurnitureTipIsHave? IsCargoHold;
    public DelegateHomePetClick? PetClick;
    public DelegateHomePassengerClick? PassengerClick;
    public DelegateHomeCharacterClick? CharacterClick;
    public Func<float>? GetCoachDirtyPercent;
    public Func<string, int>? GetFurnitureAnimationState;
    public Func<string, int>? GetFurnitureSkinId;
    public Action<string>? RefreshLiveFurniture;
    public Action<string>? RefreshAutoSleep;
    public Action<string, int>? GotoSleep;

    public DelegateHomeFurnitureTipIsActive? FurnitureTipIsActive;
    public DelegateHomeFurnitureRubbishTipIsActive? FurnitureRubbishTipIsActive;
    public DelegateAdvGameOver? AdvGameOver;
    public DelegateAdvResourceGet? AdvResourceGet;
    public DelegateAdvStageStep? AdvStageStep;
    public DelegateIsReachStation? IsReachStation;

    public GetCADelgate? GetCA;

    public DelegateTrainStop? TrainStop;
    public DelegateTrainEvent? TrainEvent;
    public Action<int, int>? TrainEventing;
    public DelegateTrainRush? TrainRush;
    public DelegateTrainBox? TrainBox;
    public DelegateTrainBasic? TrainKeyDrive;
    public DelegateTrainBasic? TrainKeyRush;
    public DelegateTrainBasic? TrainKeyStop;
    public DelegateTrainBasic? TrainKeyAstern;
    public DelegateTrainBasic? TrainKeyBattleEventFinish;
    public DelegateTrainBasic? TrainArriving;
    public DelegateTrainBasic? TrainTrailerStop;
    public DelegateTrainClickLevel? TrainClickLevelEvent;
    public DelegateTrainCloseClickLevelEventUI? TrainCloseClickLevelEventUI;
    public Action? TrainBack;
    public Action<int, int>? TrainStrikeReadyStep1;
    public Action<int, int, float>? TrainStrike;
    public Action? TrainStrikeDialogClose;
    public Action<int, int>? TrainStrikeStart;
    public Action<int, bool>? TrainStrikeFail;
    public Action<int, int, int>? TrainPolluteEvent;
    public Action<bool>? TrainRushEffectShow;
    public Action<int, int, int>? TrainDungeonEvent;
    public Action<int>? TrainStrikeDisTrigger;
    public Action? TrainRushDelayComplete;
    public Action? TrainRushLeave;
    public Action<int, int>? TrainStrikeReadyStep2;
    public Action<int, int>? TrainStrikeReadyStep3;
    public Action? TrainBacking;
    public Func<int, bool, float>? GetTrainAcceleratedSpeedChange;
    public Action? TrainRushEnter;

    public DelegatePlayMainBGM? PlayMainBGM;

    public DelegateMapEventInit? MapEventInit;
    public DelegateMapEventSetFlag? MapEventSetFlag;
    public DelegateMapEventGetGroup? MapEventGetGroup;
}
