namespace as3;

/// <summary>2D math in double precision.</summary>
public class Gmath : GmathOf<double>;
