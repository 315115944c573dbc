namespace as3;

/// <summary>Holds the name that scripts give their truth values.</summary>
public class Boolean
{
    private Boolean() { }
}
