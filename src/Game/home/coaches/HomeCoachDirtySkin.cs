/// <summary>The model of a coach up to some dirt.</summary>
public class HomeCoachDirtySkin
{
    public double dirtyPercent;
    public string path = "";
}
