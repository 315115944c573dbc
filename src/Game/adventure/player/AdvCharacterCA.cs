/// <summary>What every figure of the arena has.</summary>
public class AdvCharacterCA : CABase
{
    public int hp;
    public int speed;
}
