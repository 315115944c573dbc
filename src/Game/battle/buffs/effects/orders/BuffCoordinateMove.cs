/// <summary>Lets its holder drift.</summary>
public class BuffCoordinateMove(BuffCoordinateMoveCA ca) : BuffSustain(ca)
{
    public new BuffCoordinateMoveCA ca = ca;

    private long _speedX_SN;
    private long _speedY_SN;
    private long _speedZ_SN;

    public override void InitParams()
    {
        base.InitParams();
        _speedX_SN = Draw(ca.speedX_SN, ca.randomX_SN);
        _speedY_SN = Draw(ca.speedY_SN, ca.randomY_SN);
        _speedZ_SN = Draw(ca.speedZ_SN, ca.randomZ_SN);
    }

    public override void Update()
    {
        base.Update();
        (target as Unit)?.CoordinateMove(_speedX_SN, _speedY_SN, _speedZ_SN);
    }

    private static long Draw(long speedSN, long randomSN) => speedSN + SafeMath.Multiplication(SafeMath.RandomSN(), randomSN);
}
