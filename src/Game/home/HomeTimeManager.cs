namespace tarn.home;

/// <summary>Tells whether life in the coaches is paused.</summary>
public class HomeTimeManager : ManagerBase
{
    /// <summary>Above 0, life in the coaches is paused; scripts may count it up and down.</summary>
    public int m_pauseCounter;

    public bool IsPause => IsStop || m_pauseCounter > 0;

    public bool IsStop => Clock.Scale == 0;
}
