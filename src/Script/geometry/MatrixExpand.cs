namespace as3.flash.geom;

/// <summary>Copies a matrix.</summary>
public static class MatrixExpand
{
    public static Matrix clone(Matrix matrix) => new(matrix);
}
