using Jitter2.Collision.Shapes;

namespace Engine;

/// <summary>An upright capsule.</summary>
public sealed class CapsuleCollider : Collider
{
    private readonly CapsuleShape _form;

    public CapsuleCollider() : this(new(0.5f, 1)) { }

    private CapsuleCollider(CapsuleShape form) : base(form) => _form = form;

    public float Radius
    {
        get;
        set
        {
            field = value;
            Form();
        }
    } = 0.5f;

    /// <summary>From end to end; never less than twice the radius.</summary>
    public float Height
    {
        get;
        set
        {
            field = value;
            Form();
        }
    } = 2;

    private void Form()
    {
        _form.Radius = MathF.Max(Radius, 0.001f);
        _form.Length = MathF.Max(Height - 2 * Radius, 0.001f);
        Changed();
    }
}
