/// <summary>An item that knows its index in a heap; greater ones are nearer the top.</summary>
public interface IHeapItem<T> : IComparable<T>
{
    int HeapIndex { get; set; }
}
