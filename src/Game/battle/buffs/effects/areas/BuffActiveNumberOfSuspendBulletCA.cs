/// <summary>The record of how many bullets go, and from which ring.</summary>
public class BuffActiveNumberOfSuspendBulletCA : BuffBaseCA
{
    public int num;
    public int controllerIndex;
}
