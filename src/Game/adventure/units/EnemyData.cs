/// <summary>The settings of a foe that a scene places itself. The game doesn't use this.</summary>
public class EnemyData : Asset
{
    public float hp = 100;
    public float hpMax;
    public float attack = 10;
    public float speed = 1.5f;
    public float cd = 0.33f;
    public float stopDistance = 1.5f;
    public float attackRange = 1.8f;
    public float attackDelay = 0.8f;
    public Vector3 attackOffset;
    public float bulletSpeed;
    public Vector2 coinRange;
}
