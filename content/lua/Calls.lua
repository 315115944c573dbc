-- Every function that the program calls, by its table. Until a script replaces it, each does nothing and
-- answers as if the player had nothing yet.
local function Nothing() end
local function No() return false end
local function Zero() return 0 end
local function Empty() return "" end
local function None() return {} end

local calls = {
  CommonTips = {
    OpenTips = Nothing, OpenPolluteDialogBoxTip = Nothing, OpenAntiAddiction = Zero, OnPrompt = Nothing, OnPromptMax = Nothing,
    OpenDiscardTip = Nothing, OnPromptConfirmOnly = Nothing, OpenReachTip = Nothing, OpenArriveTip = Nothing,
    OpenDialogBoxTipWithDetail = Nothing, SetForbidClick = Nothing, OpenStrikeTip = Nothing,
    OpenLoadingCB = function(action) action() end,
  },
  Net = { Callback = Nothing, GetServeTimeOffset = function(callback) callback(0) end, SendGuideNO = Nothing },
  PlayerData = {
    GetPid = Empty, GetPlayerLevel = function() return 1 end, IsLevelFinished = No, IsQuestComplete = No, IsStationRepLvLimit = No,
    DelegateGetPlayerInfo = function(callback) callback("{}") end, ClearLua = Nothing, GetCurrentDurable = Zero,
    GetFurtureStatusIcon = Empty, GetRoleInCoachSkinPath = Empty, GetCharacterSkinsPath = Empty, RealName = Nothing,
    IsInStation = No, SwitchGender = Nothing, GetIndexCoachWeapon = None, IsMale = No, IsEnergyEnough = No,
  },
  MapNeedleData = { CheckNeedleShow = No, NeedClickCheck = Nothing },
  GMTool = { Gacha = Nothing },
  GuideOrderController = { IsCurrentOrderFinish = No, ExcuteOrder = Nothing, AnimatorTrigger = Nothing, GetJumpToOrderId = Zero },
  LuaSetting = { IsModuleActive = Nothing },
  ErrorLog = {
    AddHandleLog = Nothing, AddClickLog = Nothing, AddBattleInfo = Nothing, AddProtocolLog = Nothing, AddGameSettingLog = Nothing,
    GetSendList = Nothing, SendProtocolList = Nothing,
  },
  ReportTrackEvent = { Guide_flow = Nothing, Story_play = Nothing },
  PosClickHandler = {
    OnFurnitureClick = Nothing, OnReleaseFurniture = Nothing, OnReleaseSpecialFurniture = Nothing, OnFurniturePileUp = Nothing,
    OnHomeRoomIndex = Nothing, OnTrainClose = Nothing, OnSpecialCharacterTouch = Nothing, OnSpecialCharacterOver = Nothing,
    OnSpecialFurnitureClick = Nothing, OnSpecialFurnitureClickRewards = Nothing, OnSpecialFurnitureCollectRubbish = Nothing,
    OnSpecialFurnitureTipIsHave = No, IsCargoHold = No, PetClick = Nothing, PassengerClick = Nothing, CharacterClick = Nothing,
    GetCoachDirtyPercent = Zero, GetFurnitureAnimationState = Zero, GetFurnitureSkinId = Zero, RefreshLiveFurniture = Nothing,
    RefreshAutoSleep = Nothing, GotoSleep = Nothing,
  },
  HomeUpdateHandler = {
    FurnitureTipIsActive = No, FurnitureRubbishTipIsActive = No, AdvGameOver = Nothing, AdvResourceGet = Nothing,
    AdvStageStep = Nothing, IsReachStation = No,
  },
  Train = {
    Stop = Nothing, Event = Nothing, Eventing = Nothing, Rush = Nothing, Box = Nothing, KeyDrive = Nothing, KeyRush = Nothing,
    KeyStop = Nothing, KeyAstern = Nothing, KeyBattleEventFinish = Nothing, Arriving = Nothing, TrailerStop = Nothing,
    ClickLevelEvent = Nothing, CloseLevelEventIndexUI = Nothing, Back = Nothing, StrikeReadyStep1 = Nothing, Strike = Nothing,
    StrikeDialogClose = Nothing, StrikeStart = Nothing, StrikeFail = Nothing, PolluteClickEvent = Nothing,
    SetRushEffectState = Nothing, DungeonClickEvent = Nothing, TrainStrikeDisTrigger = Nothing, RushDelayComplete = Nothing,
    RushLeave = Nothing, StrikeReadyStep2 = Nothing, StrikeReadyStep3 = Nothing, Backing = Nothing,
    GetTrainAcceleratedSpeedChange = Zero, RushEnter = Nothing,
  },
  UIMainUIController = { PlayBGM = No },
  MapEventController = { InitEvent = Nothing, SetFlag = Nothing, GetGroup = Nothing },
}

for name, functions in pairs(calls) do
  _G[name] = functions
end
