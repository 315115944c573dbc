/// <summary>Holds what the player gathers in a run.</summary>
public class PlayerDataManager : Component
{
    public static PlayerDataManager? Inst;

    public AdvCharacterData data = new();
    public int level;

    public void Init() => (level, Inst, data) = (0, this, new());
}
