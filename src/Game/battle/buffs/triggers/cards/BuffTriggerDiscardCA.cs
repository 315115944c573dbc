/// <summary>The record of a buff that waits until a card is thrown away. One flag that fits is enough.</summary>
public class BuffTriggerDiscardCA : BuffTriggerCardBaseCA
{
    public bool isIncludeSkill;
    public bool isIncludeDiscardBtn;
}
