/// <summary>The panel of a boss: its name, hit points, shield and energy.</summary>
public class BossStatus : Component
{
    public void SetActive(bool isActive) { }

    public void SetName(string name) { }

    public void SetEnergyBarActive(bool isActive) { }

    public void SetEnergyBarPercent(float percent, bool isNeedTween) { }

    public void SetHpPercent(float percent, bool isNeedTween, bool isForceRefresh) { }

    public void SetShieldPercent(float percent, bool isNeedTween, bool isForceRefresh) { }
}
