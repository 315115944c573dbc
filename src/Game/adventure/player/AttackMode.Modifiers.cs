// What skills change; weapons, bullets and other skills read it.
public partial class AttackMode
{
    /// <summary>Seconds off the time between two shots.</summary>
    public float cdDown;

    /// <summary>Balls that circle the player: how many are added, and by what their number is multiplied.</summary>
    public int meetleCountPlus, meetleDouble = 1;

    /// <summary>How large, how far away and how fast the balls are.</summary>
    public float meetleSize = 1, meetleRange = 1, meetleSpeed = 3;

    /// <summary>How much more balls hurt, as a number and as a share.</summary>
    public float meetleDamage, meetleDamagePlus;

    public int remoteWeaponLv, gunLv, meetleShootCount;

    /// <summary>Foes that a bullet goes through.</summary>
    public int throughTime;

    public float throughtDown;

    /// <summary>Walls that a bullet comes back from.</summary>
    public int remoteRef;

    /// <summary>How often a bullet finds another foe.</summary>
    public int maxResearch;

    /// <summary>How much less each hit hurts the player, as a number and as a share.</summary>
    public int defand;
    public float defandPercent;

    public bool isInvincible;

    /// <summary>Foes chase the player only while this is set.</summary>
    public bool isSelectable = true;

    public List<Enemy> enemys = [];
    public List<float> enemysDistance = [];
    public List<SceneObject> ballList = [];
}
