/// <summary>The ball that is thrown at creatures, and returns to the player.</summary>
public class CaptureBall : Component, IContactTarget
{
    private bool _hasLanded;

    public float speed = 1;
    public Body? rig;
    public AdvPlayer? player;
    public bool isBack;
    public SceneObject? go_fx;

    public void OnContact(ContactKind kind, Contact contact)
    {
        if (kind != ContactKind.Begin || contact.Other.Owner.Layer != Layers.Number("Nav") || _hasLanded)
            return;
        if (Partner.ManagerOrNone<ResManager>()?.GetRes<Template>("Adv/Effect/Caught/Range")?.Instantiate() is { } ring)
            ring.Position = Owner.Position;
        _hasLanded = true;
        Stop();
    }

    public void Stop()
    {
        Settle(true);
        rig?.Sleep();
        Tweens.After(0.5f, Over, this);
    }

    public void Over()
    {
        Settle(false);
        rig?.AddImpulse(Vector3.Forward);
        Tweens.After(1, GoBack, this);
    }

    public void GoBack()
    {
        isBack = true;
        go_fx?.SetActive(true);
        if (Alive(player))
            Tweens.Jump(Owner, player.Owner.Position, 4, 1, 1).OnComplete(Owner.Destroy);
        else
            Owner.Destroy();
    }

    protected override void OnCreated()
    {
        rig ??= Get<Body>();
        // Otherwise the thrower, foes and the next ball in the hand would deflect it.
        foreach (var layer in (ReadOnlySpan<int>)[8, 9, Owner.Layer])
            Physics.KeepApart(Owner.Layer, layer);
    }

    private void Settle(bool isStill)
    {
        if (Alive(rig))
            (rig.IsKinematic, rig.UsesGravity) = (isStill, !isStill);
    }
}
