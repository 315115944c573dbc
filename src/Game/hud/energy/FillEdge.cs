/// <summary>Keeps its object at the end of an image's filled part, such as the surface of a liquid.</summary>
public class FillEdge : Component
{
    public Image? Image { get; set; }

    protected override void OnAfterFrame()
    {
        if (!Alive(Image))
            return;
        var area = Image.Rect.Local;
        Owner.LocalPosition = Image.Owner.LocalPosition + new Vector3(area.x + area.width * Image.FillAmount, 0, 0);
    }
}
