namespace as3;

/// <summary>2D math in single precision.</summary>
public class Gmathf : GmathOf<float>;
