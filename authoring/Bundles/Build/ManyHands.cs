namespace Authoring.Build;

/// <summary>Work on many things at once, in their order. Whoever asks works with the others: a query would wait for threads that all wait themselves.</summary>
public static class ManyHands
{
    public static TResult[] Make<T, TResult>(IReadOnlyList<T> things, Func<T, TResult> make)
    {
        var made = new TResult[things.Count];
        Parallel.For(0, things.Count, index => made[index] = make(things[index]));
        return made;
    }
}
