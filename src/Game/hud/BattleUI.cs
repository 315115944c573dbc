/// <summary>The battle's screen: hand, energy, deck, counters and what guides the player. So far there is little of it.</summary>
public class BattleUI
{
    public SceneObject? main;
    public SceneObject? BattleTagArea;
    public SceneObject? hpBarArea;
    public SceneObject? battleInfoAreaNA;
    public SceneObject? battleInfoAreaSkill;
    public SceneObject? battleInfoAreaComboNumber;
    public BossStatus? bossStatus;
    public BattleUICoreBuff? coreBuff;
    public BattleUIWeather? weather;
    public BattleUIEnvironment? environment;
    public CutInController? cutInController;
    public BattleUITrailCreator? trailCreator;
    public int lastTipsIndex;
    public int lastFingerIndex;

    public void SetActive(bool isActive) { }

    public void InitCardView() { }

    public void PlayAnimation(string animationName) { }

    public void ShowEndCG(Action callback) => callback();

    public void AddCardViewOperation(BattleOperationCardView iOperation) => iOperation.Recycle();

    public void QuitConfirm() { }

    public void CheckPressedCardDestroy(CardProperty cardProperty) { }

    public LinkNode<CardWithCost>? GetHandCardNodeByHandUniqueIndex(int handCardUniqueId) => null;

    public void PlaySkillVideo(string path, bool isLoop, bool isPause, bool isStopBGM, Action? completeCallBack, bool isActiveAfterPrepared, Action? prepareCallBack) { }

    public void SkillVideoFade(int duration, float finalAlpha, float startAlpha, Action? action) { }

    public void CloseSkillVideo() { }

    public void AddEnergyBarEffect(EffectBase effect) { }

    public void AddEnergyBarEffectTop(EffectBase effect) { }

    public void SetBtnState(bool isActivePauseBtn, bool isActiveDeckBtn, bool isActiveDiscardBtn, bool isActiveWeatherBtn, bool isActiveEnvironmentBtn) { }

    public void SetCardDisable(int handIndex, bool isUseLeaderGuide) { }

    public void SetCardEnable() { }

    public SceneObject? GetNodeByName(string name) => null;

    public SceneObject? GetNodeByName(string? panelName, string name) => null;

    public void SetScreenDark(double x, double y, double h, double w, bool isCircular, int maskSortingOrder) { }

    public void SetScreenDarkWithCard(double offsetX, double offsetY, double h, double w, int iCardIndex, bool isCircle, int customSortingOrder) { }

    public void SetScreenNormal() { }

    public void SetTipsShow(string text, int tIndex, bool isTyping, float speed, out Tween? tweener, Action? action) => tweener = null;

    public void HideTips(bool isHideAll) { }

    public void SetFingerShow(int fIndex) { }

    public void SetFingerHide() { }

    public void DragFinger(bool isActive, int cardIndex, float endX, float endY, float duration) { }

    public void ClickTip(bool isActive, bool isLoop, float posX, float posY) { }

    public void CreateGroundArea(float x, float scalex) { }

    public void ShowGroundArea(bool show) { }

    public void DestroyGuildanceArea() { }

    public void ShowHandCard(int handCardUniqueId, float posX, float posY, float scaleX, float scaleY, float offsetX, float offsetY) { }

    public void ShowHandCardOver(int handCardUniqueId, Action? callback) { }

    public void SetGiudeChooseCardId(int id) { }

    public void SetLeaderCardEnable(bool isEnable) { }

    public void PlayerBuffShowDesOn() { }

    public void PlayerBuffShowDesOff() { }
}
