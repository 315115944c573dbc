/// <summary>One of the sounds that take turns.</summary>
public class SoundRandomFVO
{
    public FactoryOrder sound = new();
}
