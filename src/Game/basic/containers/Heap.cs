/// <summary>A binary heap with the greatest item on top. An item that has become greater can be moved up.</summary>
public class Heap<T>(int capacity) where T : IHeapItem<T>
{
    private readonly T[] _items = new T[capacity];
    private int _currentItemCount;

    public int Count => _currentItemCount;

    public void Add(T item)
    {
        item.HeapIndex = _currentItemCount;
        _items[_currentItemCount] = item;
        SortUp(item);
        _currentItemCount++;
    }

    public T RemoveFirst()
    {
        var first = _items[0];
        _currentItemCount--;
        _items[0] = _items[_currentItemCount];
        _items[0].HeapIndex = 0;
        SortDown(_items[0]);
        return first;
    }

    public void UpdateItem(T item) => SortUp(item);

    public bool Contains(T item) => Equals(_items[item.HeapIndex], item);

    /// <summary>The whole array, including unused slots.</summary>
    public T[] ToArray() => _items;

    private void SortUp(T item)
    {
        while (true)
        {
            var parent = _items[(item.HeapIndex - 1) / 2];
            if (item.CompareTo(parent) <= 0)
                return;
            Swap(item, parent);
        }
    }

    private void SortDown(T item)
    {
        while (true)
        {
            var left = item.HeapIndex * 2 + 1;
            if (left >= _currentItemCount)
                return;
            var right = left + 1;
            var candidate = right < _currentItemCount && _items[left].CompareTo(_items[right]) < 0 ? _items[right] : _items[left];
            if (item.CompareTo(candidate) >= 0)
                return;
            Swap(item, candidate);
        }
    }

    private void Swap(T a, T b)
    {
        _items[a.HeapIndex] = b;
        _items[b.HeapIndex] = a;
        (a.HeapIndex, b.HeapIndex) = (b.HeapIndex, a.HeapIndex);
    }
}
