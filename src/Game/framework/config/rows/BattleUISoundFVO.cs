/// <summary>A sound and how long it waits.</summary>
public class BattleUISoundFVO
{
    public int delayFrame;
    public FactoryOrder soundId = new();
}
