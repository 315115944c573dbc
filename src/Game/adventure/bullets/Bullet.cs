/// <summary>Flies straight and tests what it hits. The weapon that fires it sets its properties.</summary>
public class Bullet : Component, IContactTarget
{
    /// <summary>A range that counts as unlimited.</summary>
    public const float Endless = 9999;

    private const float UnlimitedTime = 1000;
    private const int ThroughWalls = 999;

    public float damage;

    /// <summary>The player's bullets hit foes, all others the player.</summary>
    public bool player;

    public enHitType isRemote = enHitType.remote;

    /// <summary>The velocity in the last frame; the collision with a wall may have changed the current one.</summary>
    public Vector3 lastDir;

    public Body? rigid;

    /// <summary>Remaining ricochets off walls, less one; a negative value ends the bullet at the next wall.</summary>
    public int maxRef;

    /// <summary>Remaining redirections to another foe after a hit.</summary>
    public int maxResearch;

    /// <summary>Remaining lifetime in seconds; 1000 or more is unlimited.</summary>
    public float time = 10;

    /// <summary>Remaining foes that it pierces; 999 pierces only walls, and more than that pierces everything.</summary>
    public int throughTime;

    public enBuffType buffType;

    /// <summary>The maximum distance from its start.</summary>
    public float distance = 10;

    public float sp = 20;
    public Vector3 startPos;
    public Enemy? lastHitted;

    /// <summary>Whether shields reflect it.</summary>
    public bool canRefle = true;

    public Action? OnHit;
    public Action? OnDestory;

    /// <summary>Starts the flight at the current position.</summary>
    public void Init()
    {
        (startPos, lastHitted) = (Owner.Position, null);
        if (Alive(rigid))
            lastDir = rigid.Velocity;
    }

    public void Recycle() => OnDestory?.Invoke();

    /// <summary>Redirects the bullet to the nearest other foe; false if that isn't possible.</summary>
    public bool DoResearch()
    {
        if (maxResearch <= 0 || Adv.GameManager.Inst?.GetCloseEnemy(Owner.Position, lastHitted, Adv.GameManager.Sight) is not { } next)
            return false;
        Arena.Face(Owner, next.Owner.Position);
        if (Alive(rigid))
            rigid.Velocity = Owner.Forward * sp;
        maxResearch--;
        return true;
    }

    /// <summary>Whether the bullet pierces the foe it has hit; uses up one of the remaining ones.</summary>
    public bool DoThroughTime()
    {
        if (throughTime > ThroughWalls)
            return true;
        if (throughTime is ThroughWalls or < 1)
            return false;
        throughTime--;
        return true;
    }

    public void OnContact(ContactKind kind, Contact contact)
    {
        if (kind != ContactKind.Begin || OEF.Instance.isSysPause)
            return;
        var other = contact.Other.Owner;
        if (!player && canRefle && other.Tag == "RefShield")
        {
            other.GetAbove<RefShield>()?.Cast(damage);
            Reflect(-other.Right);
            // The shield is closed all around, but a shot along its plane would fly on to the player inside.
            var inward = ((other.Position - Owner.Position) with { y = 0 }).Normalized;
            if (Vector3.Dot(Owner.Forward, inward) > 0)
                Reflect(inward);
        }
        if (throughTime < ThroughWalls && other.Tag == "Wall")
        {
            if (maxRef-- < 0)
            {
                Recycle();
                return;
            }
            Reflect(other.Up);
        }
        if (player && other.Tag == "Enemy" && other.GetAbove<Enemy>() is { } enemy)
            Hit(enemy);
        else if (!player && other.Tag == "Player" && other.GetAbove<AdvPlayer>() is { } target)
            Hit(target);
    }

    protected override void OnAfterFrame()
    {
        if (OEF.Instance.isSysPause)
            return;
        if (distance < Endless && Vector3.Distance(Owner.Position, startPos) > distance)
        {
            Recycle();
            return;
        }
        if (!Alive(rigid))
            return;
        lastDir = rigid.Velocity;
        if (time >= UnlimitedTime)
            return;
        time -= Clock.Delta;
        if (time < 0)
            Recycle();
    }

    private void Hit(Enemy enemy)
    {
        lastHitted = enemy;
        OnHit?.Invoke();
        enemy.Hit(damage, isRemote);
        enemy.buffPart?.Add(buffType);
        if (!DoResearch() && !DoThroughTime())
            Recycle();
    }

    private void Hit(AdvPlayer target)
    {
        if (target.attackMode.skillPart.CheckSkillUseableByID(1))
        {
            Reflect(target.Owner.Up);
            return;
        }
        OnHit?.Invoke();
        target.Hit(damage, isRemote);
        target.attackMode.buffPart.Add(buffType);
        Recycle();
    }

    private void Reflect(Vector3 normal)
    {
        var along = lastDir.x * normal.x + lastDir.y * normal.y + lastDir.z * normal.z;
        var direction = (lastDir - normal * (2 * along)).Normalized;
        if (direction == Vector3.Zero)
            return;
        Owner.Rotation = Quaternion.LookRotation(direction);
        // The next contact may come in the same frame.
        lastDir = direction * lastDir.Length;
        if (Alive(rigid))
            rigid.Velocity = lastDir;
    }
}
