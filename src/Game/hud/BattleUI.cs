/// <summary>The battle's screen: hand, energy, numbers. So far there is none.</summary>
public class BattleUI
{
    public BattleUICoreBuff? coreBuff;
    public BattleUIWeather? weather;
    public CutInController? cutInController;

    public void SetActive(bool isActive) { }

    public void InitCardView() { }

    public void PlayAnimation(string animationName) { }

    public void ShowEndCG(Action callback) => callback();

    public void AddCardViewOperation(BattleOperationCardView iOperation) => iOperation.Recycle();
}
