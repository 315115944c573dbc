/// <summary>What every figure of the arena has.</summary>
public class AdvCharacterCA : CABase
{
    [Property("初始血量")] public int hp;
    [Property("初始移速")] public int speed;
}
