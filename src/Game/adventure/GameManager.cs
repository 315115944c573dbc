namespace Adv;

/// <summary>Runs the adventure; so far there is none.</summary>
public class GameManager : Component
{
    public MapCreator? mapCreator;

    public static GameManager? Inst { get; set; }
}
