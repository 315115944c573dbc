using System.Collections;

namespace as3.flash.geom;

/// <summary>A rectangle whose y grows downwards.</summary>
public class Rectangle(double x, double y, double width, double height) : WideCast, IEnumerable
{
    public double x = x;
    public double y = y;
    public double width = width;
    public double height = height;
    public Point? bottomRight;
    public Point? topLeft;

    public Point size
    {
        get => new(width, height);
        set => setSize(value.x, value.y);
    }

    public double left => x;
    public double right => x + width;
    public double top => y;
    public double bottom => y + height;

    public void setSize(double w, double h) => (width, height) = (w, h);

    public void setTo(double xValue, double yValue, double widthValue, double heightValue) => (x, y, width, height) = (xValue, yValue, widthValue, heightValue);

    public void copyFrom(Rectangle from) => setTo(from.x, from.y, from.width, from.height);

    public Rectangle clone() => new(x, y, width, height);

    public bool equals(Rectangle? rect) =>
        rect is not null && x == rect.x && y == rect.y && width == rect.width && height == rect.height;

    public bool contains(double x, double y)
    {
        LMVCRLogDebugger.CLog(Error.Unsupported);
        return false;
    }

    public IEnumerator GetEnumerator() => new[] { x, y, width, height }.GetEnumerator();

    public override string ToString()
    {
        string[] names = ["x", "y", "width", "height", "left", "right", "top"];
        double[] values = [x, y, width, height, left, right, top];
        return string.Join(", ", names.Zip(values, (name, value) => $"{name} = {TextForm.Of(value)}"));
    }
}
