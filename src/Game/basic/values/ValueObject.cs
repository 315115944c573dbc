/// <summary>One changeable value that several holders share. The game doesn't use this.</summary>
public class ValueObject<T>(T v)
{
    public T _value = v;

    public T Value { get => _value; set => _value = value; }
}
