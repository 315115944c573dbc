// Modifiers that skills set, and that weapons, bullets and other skills read.
public partial class AttackMode
{
    /// <summary>Seconds off the time between two shots.</summary>
    public float cdDown;

    /// <summary>Balls that circle the player: how many are added, and the factor for their number.</summary>
    public int meetleCountPlus, meetleDouble = 1;

    /// <summary>How large, how far away and how fast the balls are.</summary>
    public float meetleSize = 1, meetleRange = 1, meetleSpeed = 3;

    /// <summary>Extra damage of balls, absolute and relative.</summary>
    public float meetleDamage, meetleDamagePlus;

    public int remoteWeaponLv, gunLv, meetleShootCount;

    /// <summary>Foes that a bullet pierces.</summary>
    public int throughTime;

    public float throughtDown;

    /// <summary>Additional ricochets of a bullet off walls.</summary>
    public int remoteRef;

    /// <summary>How often a bullet redirects to another foe.</summary>
    public int maxResearch;

    /// <summary>Reduces the damage that the player takes, absolute and relative.</summary>
    public int defand;
    public float defandPercent;

    /// <summary>The skills that protect the player, and those that hide him, each for as long as it is active.</summary>
    internal readonly Holders Guards = new(), Hiders = new();

    public bool isInvincible { get => Guards.Any; set => Guards.Set(this, value); }

    /// <summary>Foes chase the player only while this is set.</summary>
    public bool isSelectable { get => !Hiders.Any; set => Hiders.Set(this, !value); }

    public List<Enemy> enemys = [];
    public List<float> enemysDistance = [];
    public List<SceneObject> ballList = [];
}
