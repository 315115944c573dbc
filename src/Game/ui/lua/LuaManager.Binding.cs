public partial class LuaManager
{
    private void BindAll()
    {
        Bind("CommonTips", table =>
        {
            OpenTips = table.Get<DelegateOpenTips>("OpenTips");
            OpenPolluteDialogBoxTip = table.Get<DelegateOpenBoxTips>("OpenPolluteDialogBoxTip");
            openAntiAddiction = table.Get<OpenAntiAddiction>("OpenAntiAddiction");
            OnPrompt = table.Get<DelegateOnPrompt>("OnPrompt");
            OnPromptMax = table.Get<DelegateOnPrompt>("OnPromptMax");
            OpenDiscardTip = table.Get<DelegateOpenDiscardTip>("OpenDiscardTip");
            OnPromptConfirmOnly = table.Get<DelegateOnPromptConfirmOnly>("OnPromptConfirmOnly");
            OpenReachTip = table.Get<DelegateOpenReachTip>("OpenReachTip");
            OpenArriveTip = table.Get<DelegateOpenReachTip>("OpenArriveTip");
            OpenDialogBoxTipWithDetail = table.Get<DelegateOpenDialogBoxTipWithDetail>("OpenDialogBoxTipWithDetail");
            SetForbidClick = table.Get<DelegateSetForbidClick>("SetForbidClick");
            OpenStrikeTip = table.Get<Action<int, ScriptTable, bool>>("OpenStrikeTip");
            OpenLoadingCB = table.Get<DelegateOpenLoadingCB>("OpenLoadingCB");
        });
        Bind("Net", table =>
        {
            ServerCallback = table.Get<DelegateServerCallback>("Callback");
            GetServeTimeOffset = table.Get<DelegateGetServeTimeOffset>("GetServeTimeOffset");
            SendGuideNO = table.Get<DelegateSendGuideNO>("SendGuideNO");
        });
        Bind("PlayerData", table =>
        {
            GetPid = table.Get<DelegateGetPid>("GetPid");
            GetPlayerLevel = table.Get<DelegateGetPlayerLevel>("GetPlayerLevel");
            IsLevelFinished = table.Get<DelegateIsLevelFinished>("IsLevelFinished");
            IsQuestComplete = table.Get<DelegateIsLevelFinished>("IsQuestComplete");
            IsStationRepLvLimit = table.Get<DelegateIsLevelFinished>("IsStationRepLvLimit");
            GetPlayerInfo = table.Get<DelegateGetPlayerInfo>("DelegateGetPlayerInfo");
            ClearLua = table.Get<ClearLuaDelegate>("ClearLua");
            GetCurrentDurable = table.Get<Func<float>>("GetCurrentDurable");
            GetFurtureStatusIcon = table.Get<Func<int, string>>("GetFurtureStatusIcon");
            GetRoleInCoachSkinPath = table.Get<Func<int, string>>("GetRoleInCoachSkinPath");
            GetCharacterSkinsPath = table.Get<Func<int, string>>("GetCharacterSkinsPath");
            RealName = table.Get<DelegateRealName>("RealName");
            IsInStation = table.Get<Func<bool>>("IsInStation");
            SwitchGender = table.Get<DelegateSwitchGender>("SwitchGender");
            GetIndexCoachWeapon = table.Get<DelegateIndexCoachWeapon>("GetIndexCoachWeapon");
            IsMale = table.Get<Func<bool>>("IsMale");
            IsEnergyEnough = table.Get<Func<bool>>("IsEnergyEnough");
        });
        Bind("MapNeedleData", table =>
        {
            CheckNeedleShow = table.Get<Func<int, bool>>("CheckNeedleShow");
            NeedClickCheck = table.Get<Action<int, int, float>>("NeedClickCheck");
        });
        Bind("GMTool", table =>
        {
            GMGacha = table.Get<DelegateGMGacha>("Gacha");
        });
        Bind("GuideOrderController", table =>
        {
            IsOrderFinish = table.Get<DelegateIsOrderFinish>("IsCurrentOrderFinish");
            ExcuteGuideOrder = table.Get<DelegateExcuteGuideOrder>("ExcuteOrder");
            AnimatorTrigger = table.Get<DelegateAnimatorTrigger>("AnimatorTrigger");
            GetJumpToOrderId = table.Get<Func<int>>("GetJumpToOrderId");
        });
        Bind("LuaSetting", table =>
        {
            IsModuleActive = table.Get<DelegateIsModuleActive>("IsModuleActive");
        });
        Bind("ErrorLog", table =>
        {
            toLuaHandleErrorLog = table.Get<ErrorLogToHandle>("AddHandleLog");
            toLuaUIClickErrorLog = table.Get<ErrorLogToUIClick>("AddClickLog");
            toLuaBattleErrorLog = table.Get<ErrorLogToBattle>("AddBattleInfo");
            toLuaProtocolErrorLog = table.Get<ErrorLogToProtocol>("AddProtocolLog");
            toLuaGameSettingErrorLog = table.Get<ErrorLogToGameSetting>("AddGameSettingLog");
            toLuaSendErrorLog = table.Get<ErrorLogToSend>("GetSendList");
            toLuaSendProtocolLog = table.Get<ErrorLogToSend>("SendProtocolList");
        });
        Bind("ReportTrackEvent", table =>
        {
            ClientFlow = table.Get<DelegateClientFlow>("Guide_flow");
            StoryPlay = table.Get<DelegateStoryPlay>("Story_play");
        });
        Bind("PosClickHandler", table =>
        {
            FurnitureClick = table.Get<DelegateHomeFurnitureClick>("OnFurnitureClick");
            FurnitureRelease = table.Get<DelegateHomeFurnitureRelease>("OnReleaseFurniture");
            SpecialFurnitureRelease = table.Get<DelegateHomeFurnitureRelease>("OnReleaseSpecialFurniture");
            FurniturePileUp = table.Get<DelegateHomeFurnitureRelease>("OnFurniturePileUp");
            HomeRoomIndex = table.Get<DelegateHomeRoomIndex>("OnHomeRoomIndex");
            TrainClose = table.Get<DelegateTrainClose>("OnTrainClose");
            SpecialCharacterTouch = table.Get<DelegateSpecialCharacterTouch>("OnSpecialCharacterTouch");
            SpecialCharacterOver = table.Get<DelegateSpecialCharacterOver>("OnSpecialCharacterOver");
            SpecialFurnitureClick = table.Get<DelegateHomeSpecialFurnitureClick>("OnSpecialFurnitureClick");
            SpecialFurnitureClickRewards = table.Get<DelegateHomeSpecialFurnitureClickRewards>("OnSpecialFurnitureClickRewards");
            SpecialFurnitureCollectRubbish = table.Get<DelegateHomeSpecialFurnitureCollectRubbish>("OnSpecialFurnitureCollectRubbish");
            FurnitureTipIsHave = table.Get<DelegateHomeFurnitureTipIsHave>("OnSpecialFurnitureTipIsHave");
            IsCargoHold = table.Get<DelegateHomeFurnitureTipIsHave>("IsCargoHold");
            PetClick = table.Get<DelegateHomePetClick>("PetClick");
            PassengerClick = table.Get<DelegateHomePassengerClick>("PassengerClick");
            CharacterClick = table.Get<DelegateHomeCharacterClick>("CharacterClick");
            GetCoachDirtyPercent = table.Get<Func<float>>("GetCoachDirtyPercent");
            GetFurnitureAnimationState = table.Get<Func<string, int>>("GetFurnitureAnimationState");
            GetFurnitureSkinId = table.Get<Func<string, int>>("GetFurnitureSkinId");
            RefreshLiveFurniture = table.Get<Action<string>>("RefreshLiveFurniture");
            RefreshAutoSleep = table.Get<Action<string>>("RefreshAutoSleep");
            GotoSleep = table.Get<Action<string, int>>("GotoSleep");
        });
        Bind("HomeUpdateHandler", table =>
        {
            FurnitureTipIsActive = table.Get<DelegateHomeFurnitureTipIsActive>("FurnitureTipIsActive");
            FurnitureRubbishTipIsActive = table.Get<DelegateHomeFurnitureRubbishTipIsActive>("FurnitureRubbishTipIsActive");
            AdvGameOver = table.Get<DelegateAdvGameOver>("AdvGameOver");
            AdvResourceGet = table.Get<DelegateAdvResourceGet>("AdvResourceGet");
            AdvStageStep = table.Get<DelegateAdvStageStep>("AdvStageStep");
            IsReachStation = table.Get<DelegateIsReachStation>("IsReachStation");
        });
        GetCA = CBus.Instance.luaEnv!.Get<GetCADelgate>("GetCA");
        Bind("Train", table =>
        {
            TrainStop = table.Get<DelegateTrainStop>("Stop");
            TrainEvent = table.Get<DelegateTrainEvent>("Event");
            TrainEventing = table.Get<Action<int, int>>("Eventing");
            TrainRush = table.Get<DelegateTrainRush>("Rush");
            TrainBox = table.Get<DelegateTrainBox>("Box");
            TrainKeyDrive = table.Get<DelegateTrainBasic>("KeyDrive");
            TrainKeyRush = table.Get<DelegateTrainBasic>("KeyRush");
            TrainKeyStop = table.Get<DelegateTrainBasic>("KeyStop");
            TrainKeyAstern = table.Get<DelegateTrainBasic>("KeyAstern");
            TrainKeyBattleEventFinish = table.Get<DelegateTrainBasic>("KeyBattleEventFinish");
            TrainArriving = table.Get<DelegateTrainBasic>("Arriving");
            TrainTrailerStop = table.Get<DelegateTrainBasic>("TrailerStop");
            TrainClickLevelEvent = table.Get<DelegateTrainClickLevel>("ClickLevelEvent");
            TrainCloseClickLevelEventUI = table.Get<DelegateTrainCloseClickLevelEventUI>("CloseLevelEventIndexUI");
            TrainBack = table.Get<Action>("Back");
            TrainStrikeReadyStep1 = table.Get<Action<int, int>>("StrikeReadyStep1");
            TrainStrike = table.Get<Action<int, int, float>>("Strike");
            TrainStrikeDialogClose = table.Get<Action>("StrikeDialogClose");
            TrainStrikeStart = table.Get<Action<int, int>>("StrikeStart");
            TrainStrikeFail = table.Get<Action<int, bool>>("StrikeFail");
            TrainPolluteEvent = table.Get<Action<int, int, int>>("PolluteClickEvent");
            TrainRushEffectShow = table.Get<Action<bool>>("SetRushEffectState");
            TrainDungeonEvent = table.Get<Action<int, int, int>>("DungeonClickEvent");
            TrainStrikeDisTrigger = table.Get<Action<int>>("TrainStrikeDisTrigger");
            TrainRushDelayComplete = table.Get<Action>("RushDelayComplete");
            TrainRushLeave = table.Get<Action>("RushLeave");
            TrainStrikeReadyStep2 = table.Get<Action<int, int>>("StrikeReadyStep2");
            TrainStrikeReadyStep3 = table.Get<Action<int, int>>("StrikeReadyStep3");
            TrainBacking = table.Get<Action>("Backing");
            GetTrainAcceleratedSpeedChange = table.Get<Func<int, bool, float>>("GetTrainAcceleratedSpeedChange");
            TrainRushEnter = table.Get<Action>("RushEnter");
        });
        Bind("UIMainUIController", table =>
        {
            PlayMainBGM = table.Get<DelegatePlayMainBGM>("PlayBGM");
        });
        Bind("MapEventController", table =>
        {
            MapEventInit = table.Get<DelegateMapEventInit>("InitEvent");
            MapEventSetFlag = table.Get<DelegateMapEventSetFlag>("SetFlag");
            MapEventGetGroup = table.Get<DelegateMapEventGetGroup>("GetGroup");
        });
    }

    private void UnbindAll()
    {
        OpenTips = null;
        OpenPolluteDialogBoxTip = null;
        openAntiAddiction = null;
        OnPrompt = null;
        OnPromptMax = null;
        OpenDiscardTip = null;
        OnPromptConfirmOnly = null;
        OpenReachTip = null;
        OpenArriveTip = null;
        OpenDialogBoxTipWithDetail = null;
        SetForbidClick = null;
        OpenStrikeTip = null;
        OpenLoadingCB = null;
        ServerCallback = null;
        GetServeTimeOffset = null;
        SendGuideNO = null;
        GetPid = null;
        GetPlayerLevel = null;
        IsLevelFinished = null;
        IsQuestComplete = null;
        IsStationRepLvLimit = null;
        GetPlayerInfo = null;
        ClearLua = null;
        GetCurrentDurable = null;
        GetFurtureStatusIcon = null;
        GetRoleInCoachSkinPath = null;
        GetCharacterSkinsPath = null;
        RealName = null;
        IsInStation = null;
        SwitchGender = null;
        GetIndexCoachWeapon = null;
        IsMale = null;
        IsEnergyEnough = null;
        CheckNeedleShow = null;
        NeedClickCheck = null;
        GMGacha = null;
        IsOrderFinish = null;
        ExcuteGuideOrder = null;
        AnimatorTrigger = null;
        GetJumpToOrderId = null;
        IsModuleActive = null;
        toLuaHandleErrorLog = null;
        toLuaUIClickErrorLog = null;
        toLuaBattleErrorLog = null;
        toLuaProtocolErrorLog = null;
        toLuaGameSettingErrorLog = null;
        toLuaSendErrorLog = null;
        toLuaSendProtocolLog = null;
        ClientFlow = null;
        StoryPlay = null;
        FurnitureClick = null;
        FurnitureRelease = null;
        SpecialFurnitureRelease = null;
        FurniturePileUp = null;
        HomeRoomIndex = null;
        TrainClose = null;
        SpecialCharacterTouch = null;
        SpecialCharacterOver = null;
        SpecialFurnitureClick = null;
        SpecialFurnitureClickRewards = null;
        SpecialFurnitureCollectRubbish = null;
        FurnitureTipIsHave = null;
        IsCargoHold = null;
        PetClick = null;
        PassengerClick = null;
        CharacterClick = null;
        GetCoachDirtyPercent = null;
        GetFurnitureAnimationState = null;
        GetFurnitureSkinId = null;
        RefreshLiveFurniture = null;
        RefreshAutoSleep = null;
        GotoSleep = null;
        FurnitureTipIsActive = null;
        FurnitureRubbishTipIsActive = null;
        AdvGameOver = null;
        AdvResourceGet = null;
        AdvStageStep = null;
        IsReachStation = null;
        GetCA = null;
        TrainStop = null;
        TrainEvent = null;
        TrainEventing = null;
        TrainRush = null;
        TrainBox = null;
        TrainKeyDrive = null;
        TrainKeyRush = null;
        TrainKeyStop = null;
        TrainKeyAstern = null;
        TrainKeyBattleEventFinish = null;
        TrainArriving = null;
        TrainTrailerStop = null;
        TrainClickLevelEvent = null;
        TrainCloseClickLevelEventUI = null;
        TrainBack = null;
        TrainStrikeReadyStep1 = null;
        TrainStrike = null;
        TrainStrikeDialogClose = null;
        TrainStrikeStart = null;
        TrainStrikeFail = null;
        TrainPolluteEvent = null;
        TrainRushEffectShow = null;
        TrainDungeonEvent = null;
        TrainStrikeDisTrigger = null;
        TrainRushDelayComplete = null;
        TrainRushLeave = null;
        TrainStrikeReadyStep2 = null;
        TrainStrikeReadyStep3 = null;
        TrainBacking = null;
        GetTrainAcceleratedSpeedChange = null;
        TrainRushEnter = null;
        PlayMainBGM = null;
        MapEventInit = null;
        MapEventSetFlag = null;
        MapEventGetGroup = null;
    }
}
