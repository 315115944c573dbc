/// <summary>Makes its holder's figure tremble as long as the attacker lives.</summary>
public class BuffStrikeShake(BuffStrikeShakeCA ca) : BuffSustain(ca, "Stagger")
{
    public new BuffStrikeShakeCA ca = ca;

    private int shakeFrame;
    private int direction;

    public override bool CheckCanAddBuff(Unit target) => !target.buffSystem.Holds("SuperArmor");

    public override void InitParams()
    {
        base.InitParams();
        (shakeFrame, direction) = (0, 1);
    }

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if ((target as Unit)?.currentAction?.actionLevel > (int)Enum_Unit.ActionLevel.NormalAttack)
            Dispel(1, true);
        return 0;
    }

    public override void Update()
    {
        base.Update();
        if (owner is { isAlive: true } && !IsEnd)
            SingleShake();
    }

    public override void OnEnd()
    {
        base.OnEnd();
        (target as Unit)?.view?.ShakeView(0);
    }

    private void SingleShake()
    {
        if (ca.shakeLastFrame < 1)
            return;
        shakeFrame++;
        if (shakeFrame > ca.shakeLastFrame)
            (direction, shakeFrame) = (-direction, -ca.shakeLastFrame);
        else if (shakeFrame == 0)
            direction = -direction;
        (target as Unit)?.view?.ShakeView(ca.shakeOffsetX / ca.shakeLastFrame * shakeFrame * direction * (int)snapshot!.direction);
    }
}
