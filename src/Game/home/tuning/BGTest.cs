/// <summary>How far the camera may go before a background.</summary>
public class BGTest : Component
{
    public int left { get; set; }

    public int right { get; set; }
}
