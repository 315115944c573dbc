/// <summary>The model of a coach up to some dirt.</summary>
public class HomeCoachDirtySkin
{
    [Property("脏程度")] public double dirtyPercent;
    [Property("皮肤路径")] public string path = "";
}
