/// <summary>The model of a coach up to a degree of dirt.</summary>
public class HomeCoachDirtySkin
{
    [Property("脏程度")] public double dirtyPercent;
    [Property("皮肤路径")] public string path = "";
}
