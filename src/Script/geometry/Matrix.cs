namespace as3.flash.geom;

/// <summary>A 2D affine transformation: (x, y) becomes (a·x + c·y + tx, b·x + d·y + ty).</summary>
public class Matrix(double a, double b, double c, double d, double tx, double ty) : WideCast
{
    public const double MAGIC_GRADIENT_FACTOR = 1638.0;

    public static readonly Matrix Zero = new(0, 0, 0, 0, 0, 0);
    public static readonly Matrix One = new(1, 1, 1, 1, 1, 1);

    public double a = a, b = b, c = c, d = d, tx = tx, ty = ty;
    public double u, v, w = 1;

    public Matrix(Matrix source) : this(source.a, source.b, source.c, source.d, source.tx, source.ty)
    {
    }

    public void identity() => setTo(1, 0, 0, 1, 0, 0);

    public void setTo(double a, double b, double c, double d, double tx, double ty) =>
        (this.a, this.b, this.c, this.d, this.tx, this.ty) = (a, b, c, d, tx, ty);

    public void copyFrom(Matrix? sourceMatrix)
    {
        var m = sourceMatrix ?? throw new Exception("Matrix CopyFrom Null Object!");
        setTo(m.a, m.b, m.c, m.d, m.tx, m.ty);
    }

    /// <summary>Appends the other transformation to this one.</summary>
    public Matrix concat(Matrix other)
    {
        setTo(
            a * other.a + b * other.c, a * other.b + b * other.d, c * other.a + d * other.c, c * other.b + d * other.d,
            tx * other.a + ty * other.c + other.tx, tx * other.b + ty * other.d + other.ty);
        return this;
    }

    public void invert()
    {
        var det = a * d - b * c;
        setTo(d / det, -b / det, -c / det, a / det, tx, ty);
        (tx, ty) = (-(tx * a + ty * c), -(tx * b + ty * d));
    }

    public void translate(double x, double y) => (tx, ty) = (tx + x, ty + y);

    public void scale(double sx, double sy) => setTo(a * sx, b * sy, c * sx, d * sy, tx * sx, ty * sy);

    public void rotate(double angle)
    {
        if (angle != 0)
            concat(new(Math.cos(angle), Math.sin(angle), -Math.sin(angle), Math.cos(angle), 0, 0));
    }

    public void createBox(double scaleX, double scaleY, double rotation = 0, double tx = 0, double ty = 0) => setTo(
        Math.cos(rotation) * scaleX, Math.sin(rotation) * scaleY, -Math.sin(rotation) * scaleX, Math.cos(rotation) * scaleY, tx, ty);

    public void createGradientBox(double width, double height, double rotation = 0, double tx = 0, double ty = 0) => createBox(
        width / MAGIC_GRADIENT_FACTOR, height / MAGIC_GRADIENT_FACTOR, rotation, width / 2 + tx, height / 2 + ty);

    public static implicit operator bool(Matrix? matrix) => matrix is not null;

    public static bool operator ==(Matrix? one, Matrix? two) =>
        ReferenceEquals(one, two) || one is not null && two is not null && one.Equals(two);

    public static bool operator !=(Matrix? one, Matrix? two) => !(one == two);

    public bool Equals(Matrix? other) => other is not null && Values.SequenceEqual(other.Values);

    public override bool Equals(object? obj) => Equals((Matrix?)obj);

    public override int GetHashCode() => Values.Aggregate(0, (hash, value) => hash ^ unchecked(Truncate(value) * 1000));

    public override string ToString()
    {
        string[] names = ["a", "b", "c", "d", "tx", "ty"];
        return $"({string.Join(", ", names.Zip(Values, (name, value) => $"{name} = {TextForm.Of(System.Math.Round(value, 5))}"))})";
    }

    private double[] Values => [a, b, c, d, tx, ty];
}
