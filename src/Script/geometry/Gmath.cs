namespace as3;

/// <summary>The plane's mathematics in doubles.</summary>
public class Gmath : GmathOf<double>;
