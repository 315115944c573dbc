namespace Authoring.Build;

/// <summary>Processes many items in parallel, in their order. The caller's thread takes part, unlike in a parallel query, where nested calls could all wait for a free thread.</summary>
public static class ParallelItems
{
    public static TResult[] Make<T, TResult>(IReadOnlyList<T> things, Func<T, TResult> make)
    {
        var made = new TResult[things.Count];
        Parallel.For(0, things.Count, index => made[index] = make(things[index]));
        return made;
    }
}
