/// <summary>
/// The holders of a pause or a lock. Each counts once, however often it sets the pause, and releases only its own hold.
/// One that has ended drops out by itself: a finished or killed tween, a destroyed object or panel, an operation that is done.
/// </summary>
public sealed class Holders
{
    private readonly List<object> _all = [];

    public bool Any
    {
        get
        {
            _all.RemoveAll(static holder => !Alive(holder) || holder is IWaitable { IsDone: true });
            return _all.Count > 0;
        }
    }

    public void Set(object holder, bool isHolding)
    {
        var place = _all.FindIndex(other => ReferenceEquals(other, holder));
        if (isHolding && place < 0)
            _all.Add(holder);
        else if (!isHolding && place >= 0)
            _all.RemoveAt(place);
    }

    public bool Has(object holder) => _all.Exists(other => ReferenceEquals(other, holder));

    public void Clear() => _all.Clear();

    public override string ToString() => string.Join(", ", _all);
}
