/// <summary>An item that knows its place in a heap; the greater one belongs nearer the top.</summary>
public interface IHeapItem<T> : IComparable<T>
{
    int HeapIndex { get; set; }
}
