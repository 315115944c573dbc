namespace Simple.BehaviorTree;

/// <summary>Finds the free furniture that a character likes best in its room.</summary>
public class FindFavoriteFurniture : Question<FindFavoriteFurnitureCA>
{
    protected override bool Test(FindFavoriteFurnitureCA cfg)
    {
        if (GetValue(cfg.role) is not { } character || ValueRoom.RoomOf(character) is not { } room)
            return false;
        var best = room.floorFurniture
            .Where(furniture => furniture.ca.type.id != HomeFurniture.ReceptionID && !furniture.CheckUserFull())
            .MaxBy(furniture => Liking(character, furniture));
        if (best is null || Liking(character, best) <= 0)
            return false;
        SetValue(cfg.furniture, best);
        return true;
    }

    private static int Liking(HomeCharacter character, HomeFurniture furniture) => character.ca.favoriteFurnitureList
        .Where(taste => furniture.skinCA?.tagList.Exists(tag => tag.id.id == taste.id.id) == true)
        .Select(taste => taste.weight).DefaultIfEmpty().Max();
}

/// <summary>The character whose preferences count, and where to store the furniture.</summary>
public class FindFavoriteFurnitureCA : ConditionalCA
{
    public ValueCharacter role = new(enValueRegion.tree);
    public ValueFurniture furniture = new(enValueRegion.tree);
}
