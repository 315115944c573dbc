namespace Simple.BehaviorTree;

/// <summary>Finds the coach that somebody likes best.</summary>
public class FindFavoriteRoom : Question<FindFavoriteRoomCA>
{
    protected override bool Test(FindFavoriteRoomCA cfg)
    {
        if (GetValue(cfg.role) is not { } who || Home?.rooms?.MaxBy(room => Liking(who, room)) is not { } best || Liking(who, best) <= 0)
            return false;
        SetValue(cfg.room, best);
        return true;
    }

    private static int Liking(HomeCharacter who, RoomVO room) => who.ca.favoriteCoachList
        .Where(taste => taste.coachType.id == room.ca.coachType.id)
        .Select(taste => taste.weight).DefaultIfEmpty().Max();
}
