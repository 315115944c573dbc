/// <summary>Draws a beam that chains from foe to foe.</summary>
public class ChainLaser : Component
{
    private const float ChainRange = 30;

    private readonly List<RayHit> _hits = [];

    /// <summary>How many foes it chains to after the first.</summary>
    public int maxResearch;

    public SceneObject? HitEffect;
    public float HitOffset;
    public float MaxLength;
    public float MainTextureLength = 1;
    public float NoiseTextureLength = 1;
    public LineRenderer? Laser;
    public Vector4 Length = new(1, 1, 1, 1);
    public bool LaserSaver;
    public bool UpdateSaver;
    public ParticleSystem[] Effects = [];
    public ParticleSystem[] Hit = [];
    public Action<Enemy>? action;

    /// <summary>The foes hit in this frame.</summary>
    public List<Enemy> hitted = [];

    public List<Vector3> point = [];
    public Vector3 lastP;
    public Vector3 lastDir;

    public void ShowEnd()
    {
        var end = Owner.Position + Owner.Forward * MaxLength;
        Laser?.Points.Add(end);
        if (Alive(HitEffect))
            HitEffect.Position = end;
        foreach (var effect in Hit)
            effect.Stop();
        Measure(MaxLength);
    }

    public void DisablePrepare()
    {
        if (Alive(Laser))
            Laser.Enabled = false;
        UpdateSaver = true;
        foreach (var effect in Effects)
            effect.Stop();
    }

    protected override void OnStarted()
    {
        Laser = Owner.GetBelow<LineRenderer>();
        Effects = [.. Owner.GetAllBelow<ParticleSystem>()];
        Hit = HitEffect is null ? [] : [.. HitEffect.GetAllBelow<ParticleSystem>()];
    }

    protected override void OnFrame()
    {
        point.Clear();
        hitted.Clear();
        if (!Alive(Laser) || UpdateSaver)
            return;
        Laser.Values.Set("_MainTex_Scale", new Vector4(Length.x, Length.y, 0, 0));
        Laser.Values.Set("_Noise_Scale", new Vector4(Length.z, Length.w, 0, 0));
        (lastP, lastDir) = (Owner.Position, Owner.Forward);
        point.Add(Laser.Owner.Position);
        Chain();
        Laser.Points.Clear();
        Laser.Points.AddRange(point);
        if (hitted.Count == 0)
            ShowEnd();
        if (Laser.Enabled || LaserSaver)
            return;
        LaserSaver = Laser.Enabled = true;
    }

    private void Chain()
    {
        var (reach, travelled) = (MaxLength, 0f);
        while (hitted.Count <= maxResearch && FindNew(reach) is var (hit, enemy))
        {
            ShowHit(hit);
            travelled += Vector3.Distance(Owner.Position, hit.Point);
            Measure(travelled);
            point.Add(enemy.Owner.Position + Vector3.Up);
            hitted.Add(enemy);
            action?.Invoke(enemy);
            (reach, lastP) = (Math.Clamp(MaxLength - travelled, 0, MaxLength), hit.Point);
            if (Adv.GameManager.Inst?.GetCloseEnemeyExceptAry(hit.Point, [.. hitted], ChainRange) is { } next)
                lastDir = (next.Owner.Position - enemy.Owner.Position) with { y = 0 };
        }
    }

    /// <summary>Finds the nearest foe on the beam that it hasn't hit yet.</summary>
    private (RayHit, Enemy)? FindNew(float reach)
    {
        _hits.Clear();
        Physics.CastAll(new(lastP, lastDir.Normalized), _hits, reach, Layers.Mask("Enemy"));
        foreach (var hit in _hits)
            if (hit.Collider.Owner.GetAbove<Enemy>() is { } enemy && !hitted.Contains(enemy))
                return (hit, enemy);
        return null;
    }

    private void ShowHit(in RayHit hit)
    {
        if (Alive(HitEffect))
            (HitEffect.Position, HitEffect.Rotation) = (hit.Point + hit.Normal * HitOffset, Quaternion.Identity);
        foreach (var effect in Hit)
            if (!effect.IsPlaying)
                effect.Play();
    }

    private void Measure(float length) => (Length.x, Length.z) = (MainTextureLength * length, NoiseTextureLength * length);
}
