/// <summary>Marks the model of something that gives a resource.</summary>
public class Crystal : Component
{
    public ProcessBar? bar;
    public int resType;
    public float speed;
}
