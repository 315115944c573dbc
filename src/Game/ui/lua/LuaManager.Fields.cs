// The Lua functions that the program calls, grouped by their tables.
public partial class LuaManager
{
    /// <summary>
    /// BindAll finds these fields by reflection with GetFields(), which sees only public ones, so a
    /// private field would stay unbound. Without a second argument, the field's own name is looked
    /// up in the Lua table: this one calls CommonTips.OpenTips. Renaming the field or the Lua
    /// function alone raises no compile error; the field just becomes null at the next binding, so
    /// callers have to allow for null.
    /// </summary>
    [Call("CommonTips")] public DelegateOpenTips? OpenTips;
    [Call("CommonTips")] public DelegateOpenBoxTips? OpenPolluteDialogBoxTip;
    /// <summary>
    /// The nested delegate type already takes the name OpenAntiAddiction in this class, so the
    /// field differs in its first letter and has to state the Lua name, which is case-sensitive.
    /// </summary>
    [Call("CommonTips", "OpenAntiAddiction")] public OpenAntiAddiction? openAntiAddiction;
    [Call("CommonTips")] public DelegateOnPrompt? OnPrompt;
    /// <summary>
    /// Shares its type with OnPrompt, so both Lua functions must accept the same eight arguments in
    /// the same order.
    /// </summary>
    [Call("CommonTips")] public DelegateOnPrompt? OnPromptMax;
    [Call("CommonTips")] public DelegateOpenDiscardTip? OpenDiscardTip;
    [Call("CommonTips")] public DelegateOnPromptConfirmOnly? OnPromptConfirmOnly;
    [Call("CommonTips")] public DelegateOpenReachTip? OpenReachTip;
    [Call("CommonTips")] public DelegateOpenReachTip? OpenArriveTip;
    [Call("CommonTips")] public DelegateOpenDialogBoxTipWithDetail? OpenDialogBoxTipWithDetail;
    [Call("CommonTips")] public DelegateSetForbidClick? SetForbidClick;
    /// <summary>
    /// Action and Func give their parameters no names, so the meaning of each position has to be
    /// read in the Lua function.
    /// </summary>
    [Call("CommonTips")] public Action<int, ScriptTable, bool>? OpenStrikeTip;
    [Call("CommonTips")] public DelegateOpenLoadingCB? OpenLoadingCB;

    /// <summary>
    /// Lua answers through the callback argument, not through a return value, so a caller can't use
    /// the result on the next line.
    /// </summary>
    [Call("Net", "Callback")] public DelegateServerCallback? ServerCallback;
    [Call("Net")] public DelegateGetServeTimeOffset? GetServeTimeOffset;
    [Call("Net")] public DelegateSendGuideNO? SendGuideNO;

    /// <summary>
    /// The lookup happens only in InitLuaDelegate. A function that a script adds to PlayerData
    /// afterwards doesn't reach its field before the next call of that method.
    /// </summary>
    [Call("PlayerData")] public DelegateGetPid? GetPid;
    [Call("PlayerData")] public DelegateGetPlayerLevel? GetPlayerLevel;
    [Call("PlayerData")] public DelegateIsLevelFinished? IsLevelFinished;
    /// <summary>
    /// Borrows the type of IsLevelFinished. Its parameter is called levelId there, but binding
    /// needs only the shape: one int in, one bool out.
    /// </summary>
    [Call("PlayerData")] public DelegateIsLevelFinished? IsQuestComplete;
    [Call("PlayerData")] public DelegateIsLevelFinished? IsStationRepLvLimit;
    /// <summary>
    /// Here the Lua function itself is called DelegateGetPlayerInfo; the prefix isn't a slip for
    /// the C# type and has to stay as long as the script has it.
    /// </summary>
    [Call("PlayerData", "DelegateGetPlayerInfo")] public DelegateGetPlayerInfo? GetPlayerInfo;
    [Call("PlayerData")] public ClearLuaDelegate? ClearLua;
    /// <summary>
    /// With a null field, GetCurrentDurable?.Invoke() gives a float? without a value, so callers
    /// have to choose their own default.
    /// </summary>
    [Call("PlayerData")] public Func<float>? GetCurrentDurable;
    /// <summary>
    /// The spelling is part of the binding, as the script must have a function named exactly
    /// GetFurtureStatusIcon. Change it in both places or in neither.
    /// </summary>
    [Call("PlayerData")] public Func<int, string>? GetFurtureStatusIcon;
    [Call("PlayerData")] public Func<int, string>? GetRoleInCoachSkinPath;
    [Call("PlayerData")] public Func<int, string>? GetCharacterSkinsPath;
    [Call("PlayerData")] public DelegateRealName? RealName;
    [Call("PlayerData")] public Func<bool>? IsInStation;
    [Call("PlayerData")] public DelegateSwitchGender? SwitchGender;
    [Call("PlayerData")] public DelegateIndexCoachWeapon? GetIndexCoachWeapon;
    [Call("PlayerData")] public Func<bool>? IsMale;
    [Call("PlayerData")] public Func<bool>? IsEnergyEnough;

    [Call("MapNeedleData")] public Func<int, bool>? CheckNeedleShow;
    [Call("MapNeedleData")] public Action<int, int, float>? NeedClickCheck;

    /// <summary>
    /// If the global GMTool isn't a table, BindAll skips its whole group: the field keeps what it
    /// had, which is null at the first binding.
    /// </summary>
    [Call("GMTool", "Gacha")] public DelegateGMGacha? GMGacha;

    [Call("GuideOrderController", "IsCurrentOrderFinish")] public DelegateIsOrderFinish? IsOrderFinish;
    /// <summary>
    /// The Lua name is matched letter by letter, so ExcuteOrder must be spelled as in the script.
    /// </summary>
    [Call("GuideOrderController", "ExcuteOrder")] public DelegateExcuteGuideOrder? ExcuteGuideOrder;
    [Call("GuideOrderController")] public DelegateAnimatorTrigger? AnimatorTrigger;
    [Call("GuideOrderController")] public Func<int>? GetJumpToOrderId;

    [Call("LuaSetting")] public DelegateIsModuleActive? IsModuleActive;

    /// <summary>
    /// Field and function have unrelated names in this group, so search the scripts for the quoted
    /// name: toLuaHandleErrorLog runs ErrorLog.AddHandleLog.
    /// </summary>
    [Call("ErrorLog", "AddHandleLog")] public ErrorLogToHandle? toLuaHandleErrorLog;
    [Call("ErrorLog", "AddClickLog")] public ErrorLogToUIClick? toLuaUIClickErrorLog;
    [Call("ErrorLog", "AddBattleInfo")] public ErrorLogToBattle? toLuaBattleErrorLog;
    [Call("ErrorLog", "AddProtocolLog")] public ErrorLogToProtocol? toLuaProtocolErrorLog;
    [Call("ErrorLog", "AddGameSettingLog")] public ErrorLogToGameSetting? toLuaGameSettingErrorLog;
    /// <summary>
    /// The delegate returns nothing, so whatever GetSendList returns in Lua is dropped.
    /// </summary>
    [Call("ErrorLog", "GetSendList")] public ErrorLogToSend? toLuaSendErrorLog;
    [Call("ErrorLog", "SendProtocolList")] public ErrorLogToSend? toLuaSendProtocolLog;

    [Call("ReportTrackEvent", "Guide_flow")] public DelegateClientFlow? ClientFlow;
    [Call("ReportTrackEvent", "Story_play")] public DelegateStoryPlay? StoryPlay;

    /// <summary>
    /// Most fields here leave out the "On" of the Lua name and thus need the second argument; those
    /// without one, such as PetClick, have the same name on both sides.
    /// </summary>
    [Call("PosClickHandler", "OnFurnitureClick")] public DelegateHomeFurnitureClick? FurnitureClick;
    [Call("PosClickHandler", "OnReleaseFurniture")] public DelegateHomeFurnitureRelease? FurnitureRelease;
    /// <summary>
    /// This type has no parameters, so Lua isn't told which piece of furniture was released.
    /// </summary>
    [Call("PosClickHandler", "OnReleaseSpecialFurniture")] public DelegateHomeFurnitureRelease? SpecialFurnitureRelease;
    [Call("PosClickHandler", "OnFurniturePileUp")] public DelegateHomeFurnitureRelease? FurniturePileUp;
    [Call("PosClickHandler", "OnHomeRoomIndex")] public DelegateHomeRoomIndex? HomeRoomIndex;
    [Call("PosClickHandler", "OnTrainClose")] public DelegateTrainClose? TrainClose;
    [Call("PosClickHandler", "OnSpecialCharacterTouch")] public DelegateSpecialCharacterTouch? SpecialCharacterTouch;
    [Call("PosClickHandler", "OnSpecialCharacterOver")] public DelegateSpecialCharacterOver? SpecialCharacterOver;
    [Call("PosClickHandler", "OnSpecialFurnitureClick")] public DelegateHomeSpecialFurnitureClick? SpecialFurnitureClick;
    [Call("PosClickHandler", "OnSpecialFurnitureClickRewards")] public DelegateHomeSpecialFurnitureClickRewards? SpecialFurnitureClickRewards;
    [Call("PosClickHandler", "OnSpecialFurnitureCollectRubbish")] public DelegateHomeSpecialFurnitureCollectRubbish? SpecialFurnitureCollectRubbish;
    /// <summary>
    /// Shares its type with IsCargoHold: both take an int and return a bool.
    /// </summary>
    [Call("PosClickHandler", "OnSpecialFurnitureTipIsHave")] public DelegateHomeFurnitureTipIsHave? FurnitureTipIsHave;
    [Call("PosClickHandler")] public DelegateHomeFurnitureTipIsHave? IsCargoHold;
    /// <summary>
    /// The last argument is an Action that the script can invoke to report back to the program.
    /// </summary>
    [Call("PosClickHandler")] public DelegateHomePetClick? PetClick;
    [Call("PosClickHandler")] public DelegateHomePassengerClick? PassengerClick;
    [Call("PosClickHandler")] public DelegateHomeCharacterClick? CharacterClick;
    [Call("PosClickHandler")] public Func<float>? GetCoachDirtyPercent;
    [Call("PosClickHandler")] public Func<string, int>? GetFurnitureAnimationState;
    [Call("PosClickHandler")] public Func<string, int>? GetFurnitureSkinId;
    [Call("PosClickHandler")] public Action<string>? RefreshLiveFurniture;
    [Call("PosClickHandler")] public Action<string>? RefreshAutoSleep;
    [Call("PosClickHandler")] public Action<string, int>? GotoSleep;

    [Call("HomeUpdateHandler")] public DelegateHomeFurnitureTipIsActive? FurnitureTipIsActive;
    [Call("HomeUpdateHandler")] public DelegateHomeFurnitureRubbishTipIsActive? FurnitureRubbishTipIsActive;
    [Call("HomeUpdateHandler")] public DelegateAdvGameOver? AdvGameOver;
    [Call("HomeUpdateHandler")] public DelegateAdvResourceGet? AdvResourceGet;
    [Call("HomeUpdateHandler")] public DelegateAdvStageStep? AdvStageStep;
    [Call("HomeUpdateHandler")] public DelegateIsReachStation? IsReachStation;

    /// <summary>
    /// _G is Lua's table of globals, which also contains itself under that name. The ordinary table
    /// lookup therefore works here too and finds the global function GetCA.
    /// </summary>
    [Call("_G")] public GetCADelgate? GetCA;

    /// <summary>
    /// The Lua names in this table mostly lack the "Train" of the field: TrainStop runs Train.Stop.
    /// </summary>
    [Call("Train", "Stop")] public DelegateTrainStop? TrainStop;
    [Call("Train", "Event")] public DelegateTrainEvent? TrainEvent;
    /// <summary>
    /// Takes just two ints, unlike TrainEvent above with its six arguments; the two aren't
    /// interchangeable.
    /// </summary>
    [Call("Train", "Eventing")] public Action<int, int>? TrainEventing;
    [Call("Train", "Rush")] public DelegateTrainRush? TrainRush;
    [Call("Train", "Box")] public DelegateTrainBox? TrainBox;
    /// <summary>
    /// This field and the next six share one type without parameters, so giving one of them an
    /// argument calls for a type of its own.
    /// </summary>
    [Call("Train", "KeyDrive")] public DelegateTrainBasic? TrainKeyDrive;
    [Call("Train", "KeyRush")] public DelegateTrainBasic? TrainKeyRush;
    [Call("Train", "KeyStop")] public DelegateTrainBasic? TrainKeyStop;
    [Call("Train", "KeyAstern")] public DelegateTrainBasic? TrainKeyAstern;
    [Call("Train", "KeyBattleEventFinish")] public DelegateTrainBasic? TrainKeyBattleEventFinish;
    [Call("Train", "Arriving")] public DelegateTrainBasic? TrainArriving;
    [Call("Train", "TrailerStop")] public DelegateTrainBasic? TrainTrailerStop;
    [Call("Train", "ClickLevelEvent")] public DelegateTrainClickLevel? TrainClickLevelEvent;
    [Call("Train", "CloseLevelEventIndexUI")] public DelegateTrainCloseClickLevelEventUI? TrainCloseClickLevelEventUI;
    [Call("Train", "Back")] public Action? TrainBack;
    /// <summary>
    /// Steps 2 and 3 are bound further down and take the same two ints.
    /// </summary>
    [Call("Train", "StrikeReadyStep1")] public Action<int, int>? TrainStrikeReadyStep1;
    [Call("Train", "Strike")] public Action<int, int, float>? TrainStrike;
    [Call("Train", "StrikeDialogClose")] public Action? TrainStrikeDialogClose;
    [Call("Train", "StrikeStart")] public Action<int, int>? TrainStrikeStart;
    [Call("Train", "StrikeFail")] public Action<int, bool>? TrainStrikeFail;
    [Call("Train", "PolluteClickEvent")] public Action<int, int, int>? TrainPolluteEvent;
    [Call("Train", "SetRushEffectState")] public Action<bool>? TrainRushEffectShow;
    [Call("Train", "DungeonClickEvent")] public Action<int, int, int>? TrainDungeonEvent;
    /// <summary>
    /// Without a second argument the prefix belongs to the Lua name, so this runs
    /// Train.TrainStrikeDisTrigger.
    /// </summary>
    [Call("Train")] public Action<int>? TrainStrikeDisTrigger;
    [Call("Train", "RushDelayComplete")] public Action? TrainRushDelayComplete;
    [Call("Train", "RushLeave")] public Action? TrainRushLeave;
    [Call("Train", "StrikeReadyStep2")] public Action<int, int>? TrainStrikeReadyStep2;
    [Call("Train", "StrikeReadyStep3")] public Action<int, int>? TrainStrikeReadyStep3;
    [Call("Train", "Backing")] public Action? TrainBacking;
    [Call("Train")] public Func<int, bool, float>? GetTrainAcceleratedSpeedChange;
    [Call("Train", "RushEnter")] public Action? TrainRushEnter;

    [Call("UIMainUIController", "PlayBGM")] public DelegatePlayMainBGM? PlayMainBGM;

    /// <summary>
    /// Destroy sets this and the other bound fields to null, so code that may run during shutdown
    /// must check before it calls.
    /// </summary>
    [Call("MapEventController", "InitEvent")] public DelegateMapEventInit? MapEventInit;
    [Call("MapEventController", "SetFlag")] public DelegateMapEventSetFlag? MapEventSetFlag;
    [Call("MapEventController", "GetGroup")] public DelegateMapEventGetGroup? MapEventGetGroup;
}
