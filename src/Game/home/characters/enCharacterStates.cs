/// <summary>What somebody does.</summary>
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
