namespace as3;

/// <summary>The plane's mathematics in floats.</summary>
public class Gmathf : GmathOf<float>;
