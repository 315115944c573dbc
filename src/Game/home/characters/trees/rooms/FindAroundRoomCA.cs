namespace Simple.BehaviorTree;

/// <summary>Whose neighbouring coach, and on which side.</summary>
public class FindAroundRoomCA : ConditionalCA
{
    public static readonly string[] enAroundEnumName = ["左", "右"];

    public ValueCharacter role = new(enValueRegion.tree);
    public ValueRoom room = new(enValueRegion.tree);
    public enAroundEnum rule;
}
