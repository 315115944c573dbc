namespace Simple.BehaviorTree;

/// <summary>Whose taste counts.</summary>
public class FindFavoriteRoomCA : ConditionalCA
{
    public ValueCharacter role = new(enValueRegion.tree);
    public ValueRoom room = new(enValueRegion.tree);
}
