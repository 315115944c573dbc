/// <summary>Never finds two items equal, so that a sorted container keeps both. The game doesn't use this.</summary>
public class RepeatableComparer<T> : IComparer<T> where T : IComparable<T>
{
    public int Compare(T? x, T? y) => x!.CompareTo(y) > 0 ? 1 : -1;
}
