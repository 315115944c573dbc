/// <summary>What a character does.</summary>
public enum enCharacterStates
{
    empty = 0,
    born = 1,
    idle = 2,
    move = 3,
    work = 4,
    emoj = 5,
    leave = 6,
    wait = 7,
    pick = 8,
    normal = 9,
    changeSkin = 10,
}

/// <summary>A character's role on the train.</summary>
public enum enHomeProType
{
    normal = 0,

    /// <summary>A member of the crew.</summary>
    trainman = 1,
    speical = 2,
}

/// <summary>The parts of a character in the coaches, by their index.</summary>
public enum enPart
{
    ai = 0,
    flag = 1,
    ani = 2,
    tran = 3,
    move = 4,
    sta = 5,
    pick = 6,
    flip = 7,
    group = 8,
    face = 9,
    talk = 10,
    tag = 11,
    work = 12,
    effect = 13,
    changeSkin = 14,
    max = 15,
}
