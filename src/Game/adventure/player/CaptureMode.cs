/// <summary>The player throws a ball to catch creatures.</summary>
public class CaptureMode : ModeBase
{
    /// <summary>The impulse of a throw.</summary>
    public float distance = 20;

    public string path = "Adv/Capture/CaptureBall";
    public string ani_path = "Adv/Weapon/capture_ani";

    /// <summary>The ball in his hand.</summary>
    public SceneObject? go_ball;

    public override enModeType ModeType => enModeType.creature;

    public override void Enter()
    {
        go_ball = Take(go_ball, path);
        go_ball?.SetActive(false);
        master.SetAni(ani_path);
    }

    public override void Leave() => go_ball?.SetActive(false);

    public override void Update() => Steer();

    public void ReadyThrow()
    {
        go_ball?.SetActive(true);
        master.ani?.Play("Ready");
    }

    public void ThrowOut()
    {
        master.ani?.Play("ThrowOut");
        if (!Alive(go_ball))
            return;
        var thrown = go_ball.Clone();
        thrown.Position = (master.tran_weapon1 ?? master.Owner).Position;
        thrown.LocalScale = Vector3.One;
        thrown.SetActive(true);
        go_ball.SetActive(false);
        if (thrown.Get<Body>() is { } body)
        {
            (body.UsesGravity, body.IsKinematic) = (true, false);
            body.AddImpulse(master.Owner.Forward * distance);
        }
        if (thrown.Get<CaptureBall>() is not { } ball)
            return;
        ball.player = master;
        ball.go_fx?.SetActive(true);
    }

    // As in combat, the joystick's directions don't depend on where he looks.
    public void Move(float horizontal, float vertical) => Walk(horizontal, vertical);
}
