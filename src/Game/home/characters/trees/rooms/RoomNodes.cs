namespace Simple.BehaviorTree;

/// <summary>The stages of a walk to another coach.</summary>
public enum ChangeRoomSta
{
    find,
    moveTile,
    moveRoom,
    over,
}

/// <summary>Finds the coach next to a character's own.</summary>
public class FindAroundRoom : Question<FindAroundRoomCA>
{
    protected override bool Test(FindAroundRoomCA cfg)
    {
        if (GetValue(cfg.role)?.curTile is not { } tile || !Enum.IsDefined(cfg.rule) || Home.rooms is not { } rooms)
            return false;
        var index = tile.roomIdx + (cfg.rule == enAroundEnum.left ? -1 : 1);
        if ((uint)index >= (uint)rooms.Length)
            return false;
        SetValue(cfg.room, rooms[index]);
        return true;
    }
}

/// <summary>The character, and on which side of its coach to look.</summary>
public class FindAroundRoomCA : ConditionalCA
{
    public static readonly string[] enAroundEnumName = ["左", "右"];

    public ValueCharacter role = new(enValueRegion.tree);
    public ValueRoom room = new(enValueRegion.tree);
    public enAroundEnum rule;
}

/// <summary>Finds the coach that a character likes best.</summary>
public class FindFavoriteRoom : Question<FindFavoriteRoomCA>
{
    protected override bool Test(FindFavoriteRoomCA cfg)
    {
        if (GetValue(cfg.role) is not { } character || Home.rooms?.MaxBy(room => Liking(character, room)) is not { } best || Liking(character, best) <= 0)
            return false;
        SetValue(cfg.room, best);
        return true;
    }

    private static int Liking(HomeCharacter character, RoomVO room) => character.ca.favoriteCoachList
        .Where(taste => taste.coachType.id == room.ca.coachType.id)
        .Select(taste => taste.weight).DefaultIfEmpty().Max();
}

/// <summary>The character whose preferences count, and where to store the coach.</summary>
public class FindFavoriteRoomCA : ConditionalCA
{
    public ValueCharacter role = new(enValueRegion.tree);
    public ValueRoom room = new(enValueRegion.tree);
}

/// <summary>Compares a coach's tag with a number.</summary>
public class RoomCheckTag : Deed<RoomCheckTagCA>
{
    protected override enNodeState Do(RoomCheckTagCA cfg)
    {
        if (GetValue(cfg.target) is not { } room)
            return enNodeState.failure;
        cfg.showValue = room.FindTag(GetValue(cfg.tagName) ?? "");
        return Tell(Enum.IsDefined(cfg.comp) && Compare(cfg.showValue, cfg.comp, GetValue(cfg.tagValue)));
    }
}

/// <summary>A tag of a coach, and a number to compare it with.</summary>
public class RoomCheckTagCA : NodeCA
{
    public ValueRoom target = new(enValueRegion.tree);
    public Value<string> tagName = new("", enValueRegion.constant);
    public enCompare comp;
    public Value<int> tagValue = new(0, enValueRegion.constant);

    /// <summary>What the editor shows: the number read last.</summary>
    public int showValue;
}

/// <summary>Stores a coach's number, from 1 at the head of the train.</summary>
public class SetCoachIdx : Deed<SetCoachIdxCA>
{
    protected override enNodeState Do(SetCoachIdxCA cfg)
    {
        if (GetValue(cfg.room) is not { } room)
            return enNodeState.failure;
        SetValue(cfg.coachIdx, room.index + 1);
        return enNodeState.success;
    }
}

/// <summary>The coach, and where to store its number.</summary>
public class SetCoachIdxCA : NodeCA
{
    public ValueRoom room = new(enValueRegion.tree);
    public Value<int> coachIdx = new(0, enValueRegion.tree);
}

/// <summary>Counts the crew in a coach.</summary>
public class SetCoachValue : Deed<SetCoachValueCA>
{
    protected override enNodeState Do(SetCoachValueCA cfg)
    {
        if (GetValue(cfg.room) is not { } room)
            return enNodeState.failure;
        SetValue(cfg.characterCount, room.GetCharacterCount());
        return enNodeState.success;
    }
}

/// <summary>The coach, and where to store the count.</summary>
public class SetCoachValueCA : NodeCA
{
    public ValueRoom room = new(enValueRegion.tree);
    public Value<int> characterCount = new(0, enValueRegion.tree);
}

/// <summary>On which side to look.</summary>
public enum enAroundEnum
{
    left,
    right,
}
