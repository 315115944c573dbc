/// <summary>The record of a tremble: how far, and in how many frames.</summary>
public class BuffStrikeShakeCA : BuffSustainCA
{
    public double shakeOffsetX;
    public int shakeLastFrame;
}
