/// <summary>The camera's limits in front of a background.</summary>
public class BGTest : Component
{
    public int left { get; set; }

    public int right { get; set; }
}
