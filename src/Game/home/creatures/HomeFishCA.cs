/// <summary>How a fish swims.</summary>
public class HomeFishCA : HomeCreatureCA
{
    public double speed = 0.4;

    /// <summary>How many frames a turn takes.</summary>
    public double rotateRatio = 20;
    public double waitProbability = 0.5;
    public double waitMinTime = 1.5;
    public double waitMaxTime = 10;
    public double moveTime = 5;
    public double fastSpeed = 1.2;
    public double fastMoveTime = 1.5;
}
