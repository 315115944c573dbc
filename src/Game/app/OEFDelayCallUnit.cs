/// <summary>A callback that runs after the given number of passes of the time-scalable list.</summary>
public class OEFDelayCallUnit(int delay, Action callback)
{
    public int timer = delay;
    public Action callback = callback;

    public void methodShell()
    {
        if (timer >= 1)
        {
            timer--;
            return;
        }
        OEF.Instance.Remove(this);
        callback();
    }
}
