namespace tarn.home;

/// <summary>Somebody who may use a piece of furniture.</summary>
public class LockInterativeFurniture
{
    public FactoryOrder id = new();
}
