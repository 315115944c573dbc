namespace as3;

/// <summary>Reserves the name that scripts use for booleans.</summary>
public class Boolean
{
    private Boolean() { }
}
