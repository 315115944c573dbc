public partial class LuaManager
{
    /// <summary>
    /// Arguments reach Lua by position, so the order and types of the parameters are the contract
    /// with the script, while their names serve only the reader. A string? parameter says that
    /// callers may pass null.
    /// </summary>
    public delegate void DelegateOpenTips(string? param, bool isText);

    public delegate void DelegateOpenBoxTips(string? param);

    public delegate int OpenAntiAddiction(int a);

    /// <summary>
    /// The three flags at the end are all bool, so the compiler won't notice if a caller swaps
    /// them.
    /// </summary>
    public delegate void DelegateOnPrompt(string? content, string? yesText, string? noText, Action onYes, Action onNo, bool isText, bool closesOnBackground, bool isLoadingCanvas);

    /// <summary>
    /// Has no closesOnBackground, so isLoadingCanvas is the seventh argument here but the eighth in
    /// DelegateOnPrompt.
    /// </summary>
    public delegate void DelegateOpenDiscardTip(string? content, string? yesText, string? noText, Action onYes, Action onNo, bool isText, bool isLoadingCanvas);

    /// <summary>
    /// With a single button there is neither noText nor onNo, which makes isText the fourth
    /// argument.
    /// </summary>
    public delegate void DelegateOnPromptConfirmOnly(string? content, string? yesText, Action onYes, bool isText, bool isLoadingCanvas);

    public delegate void DelegateOpenReachTip();

    public delegate void DelegateOpenDialogBoxTipWithDetail(string? facePath, int textId, bool isSuccess);

    public delegate void DelegateSetForbidClick(bool isForbid);

    public delegate void DelegateOpenLoadingCB(Action action);

    public delegate void DelegateServerCallback(string? json, Action<string> callback);

    /// <summary>
    /// The offset arrives as the int given to the callback; the call itself returns nothing.
    /// </summary>
    public delegate void DelegateGetServeTimeOffset(Action<int> callback);

    public delegate void DelegateSendGuideNO(string? methodName, int guideId, int second, bool isAtOnce);

    /// <summary>
    /// May return null, so check the id before using it.
    /// </summary>
    public delegate string? DelegateGetPid();

    public delegate int DelegateGetPlayerLevel();

    public delegate bool DelegateIsLevelFinished(int levelId);

    public delegate void DelegateGetPlayerInfo(Action<string> callback);

    public delegate void ClearLuaDelegate(string? preName);

    public delegate void DelegateRealName();

    public delegate void DelegateSwitchGender(Action<string> callback);

    /// <summary>
    /// The script's result is converted to an int[], so it has to be a list of whole numbers.
    /// </summary>
    public delegate int[] DelegateIndexCoachWeapon(int index);

    public delegate void DelegateGMGacha(string? idStr);

    public delegate bool DelegateIsOrderFinish();

    public delegate void DelegateExcuteGuideOrder(int orderId);

    public delegate void DelegateAnimatorTrigger(string? triggerKey);

    /// <summary>
    /// Returns nothing, so a call only hands the module's name to Lua and brings no answer back.
    /// </summary>
    public delegate void DelegateIsModuleActive(string? moduleName);

    public delegate void ErrorLogToHandle(string? logString, string? stackTrace, string? type, string? extension);

    public delegate void ErrorLogToUIClick(int frame, string? callbackName);

    public delegate void ErrorLogToBattle(string? battleInfo, int frame);

    public delegate void ErrorLogToProtocol(int frame, string? callbackName);

    public delegate void ErrorLogToGameSetting(string? gamesetting);

    /// <summary>
    /// Used for both GetSendList and SendProtocolList; a change here affects the two bindings.
    /// </summary>
    public delegate void ErrorLogToSend();

    public delegate void DelegateClientFlow(int guide_id);

    /// <summary>
    /// is_skipable is an int, not a bool, and five more ints surround the name, so check the order
    /// at each call.
    /// </summary>
    public delegate void DelegateStoryPlay(int story_type, int story_id, string? story_name, int story_index, int is_skipable, int reason, int duration);

    public delegate void DelegateHomeFurnitureClick(Vector3 pos, int typeID, string? uid);

    public delegate void DelegateHomeFurnitureRelease();

    public delegate void DelegateHomeRoomIndex(int index);

    public delegate void DelegateTrainClose();

    public delegate void DelegateSpecialCharacterTouch(string? data);

    public delegate void DelegateSpecialCharacterOver(int param);

    /// <summary>
    /// The uid comes before the number here, whereas DelegateHomeFurnitureClick has the number
    /// first.
    /// </summary>
    public delegate void DelegateHomeSpecialFurnitureClick(Vector3 pos, string? uid, int cid);

    public delegate void DelegateHomeSpecialFurnitureClickRewards(string? uid);

    public delegate void DelegateHomeSpecialFurnitureCollectRubbish(int index, string? uid);

    public delegate bool DelegateHomeFurnitureTipIsHave(int id);

    public delegate void DelegateHomePetClick(Vector3 pos, string? param, Action confirm);

    public delegate void DelegateHomePassengerClick(Vector3 pos, string? param, Action confirm);

    /// <summary>
    /// Identifies its target by an int and passes no position, unlike the pet and passenger clicks.
    /// </summary>
    public delegate void DelegateHomeCharacterClick(int characterId, Action confirm);

    public delegate bool DelegateHomeFurnitureTipIsActive(string? ufid);

    public delegate bool DelegateHomeFurnitureRubbishTipIsActive(int index, string? ufid);

    public delegate void DelegateAdvGameOver(int index);

    public delegate void DelegateAdvResourceGet(int id);

    public delegate void DelegateAdvStageStep(int index);

    public delegate bool DelegateIsReachStation(int id);

    /// <summary>
    /// Null is a possible result, so callers must check it before reading from the table.
    /// </summary>
    public delegate ScriptTable? GetCADelgate(int id, string? factoryName);

    public delegate void DelegateTrainStop(int sid, float distance, bool isAstern);

    /// <summary>
    /// Only distance, in third place, is a float; the other five are ints that can be swapped
    /// without a compile error.
    /// </summary>
    public delegate void DelegateTrainEvent(int sid, int eventId, float distance, int lineId, int areaId, int lv);

    public delegate void DelegateTrainRush(float remainTime, float rushTime);

    public delegate void DelegateTrainBox(int sid, int boxId, int index);

    /// <summary>
    /// Seven fields of the Train table rely on this having no parameters.
    /// </summary>
    public delegate void DelegateTrainBasic();

    public delegate void DelegateTrainClickLevel(int clickEventId, int index, int areaId, string? key, SceneObject arg4);

    public delegate void DelegateTrainCloseClickLevelEventUI();

    public delegate bool DelegatePlayMainBGM();

    /// <summary>
    /// The script decides what kind of value comes back, so the caller must test its type.
    /// </summary>
    public delegate object? DelegateMapEventInit(MapEventBase obj, int id, string? args);

    public delegate void DelegateMapEventSetFlag(int sid, int id);

    public delegate void DelegateMapEventGetGroup(int sid, string? groupId);
}
