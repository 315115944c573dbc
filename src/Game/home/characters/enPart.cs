/// <summary>The parts that make up somebody in the coaches, by their place in the list.</summary>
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
