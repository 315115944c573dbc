/// <summary>Finds the objects that the running game keeps alive, by following all fields from one object. Each gets a number.</summary>
public static partial class LocalProfilerTools
{
    /// <summary>The number of objects that were visited since the last <see cref="Clean"/>.</summary>
    public static ulong objectScaned;

    /// <summary>The number of the next new object.</summary>
    public static long checkedIdx;

    /// <summary>The number of each visited object, in the order of the visits. Objects are compared by reference.</summary>
    public static readonly OrderedDictionary<object, long> checkedObject = new(ReferenceEqualityComparer.Instance);

    /// <summary>The paths by which the objects to report were reached.</summary>
    public static readonly OrderedDictionary<object, List<FieldPath>> fieldPathDic = new(ReferenceEqualityComparer.Instance);

    /// <summary>The number of references to objects of each class.</summary>
    public static readonly OrderedDictionary<Type, int> instanceHistoryDic = [];

    /// <summary>The simple name of the class to report; an empty string for all classes.</summary>
    public static string checkType = "";

    /// <summary>Clears all results and runs the garbage collector.</summary>
    public static void Clean()
    {
        (objectScaned, checkedIdx) = (0, 0);
        instanceHistoryDic.Clear();
        checkedObject.Clear();
        fieldPathDic.Clear();
        GC.Collect();
    }

    /// <summary>Visits everything that can be reached from an object.</summary>
    public static void deepFind(object root, string path) => Walk(Inside(root, new(null, path)));

    /// <summary>Records one reference, and visits everything that can be reached from there.</summary>
    public static void AddField(object thing, string path, string field) => Walk([(thing, new(new(null, path), field))]);

    // Depth first, with a stack of its own: on long chains, recursion would cause a stack overflow.
    private static void Walk(IEnumerable<(object Thing, FieldPath Path)> first)
    {
        var open = new Stack<IEnumerator<(object Thing, FieldPath Path)>>([first.GetEnumerator()]);
        while (open.TryPeek(out var references))
            if (!references.MoveNext())
                open.Pop().Dispose();
            else if (Meet(references.Current.Thing, references.Current.Path) is { } inside)
                open.Push(inside.GetEnumerator());
    }

    /// <returns>The references in an object that is visited for the first time.</returns>
    private static IEnumerable<(object Thing, FieldPath Path)>? Meet(object thing, FieldPath path)
    {
        var type = HeldType.Of(thing);
        if (type.IsSkipped)
            return null;
        instanceHistoryDic[thing.GetType()] = instanceHistoryDic.GetValueOrDefault(thing.GetType()) + 1;
        if (checkType == "" || checkType == thing.GetType().Name)
        {
            if (!fieldPathDic.TryGetValue(thing, out var paths))
                fieldPathDic[thing] = paths = [];
            paths.Add(path);
        }
        if (!Number(thing))
            return null;
        return type.IsCollection ? Elements(thing, path) : Inside(thing, path);
    }

    /// <returns>Whether the object is visited for the first time.</returns>
    private static bool Number(object thing)
    {
        if (!checkedObject.TryAdd(thing, checkedIdx))
            return false;
        checkedIdx++;
        objectScaned++;
        return true;
    }

    private static IEnumerable<(object Thing, FieldPath Path)> Inside(object holder, FieldPath path)
    {
        foreach (var field in HeldType.Of(holder).Fields)
            if (HeldType.Read(field, holder) is { } value && value != holder)
                yield return (value, new(path, field.Name));
    }

    private static IEnumerable<(object Thing, FieldPath Path)> Elements(object collection, FieldPath path)
    {
        if (!HeldType.Of(collection).HoldsObjects)
            yield break;
        var index = 0;
        foreach (var element in HeldType.Elements((System.Collections.IEnumerable)collection))
        {
            var name = $"{path.Name}[{index++}]";
            if (!HeldType.IsPair(element.GetType()))
            {
                yield return (element, new(path.Before, name + collection));
                continue;
            }
            var (key, value) = HeldType.Split(element);
            if (key is not null)
                yield return (key, new(path.Before, $"{name}KEY:{collection.GetType().Name}"));
            if (value is not null)
                yield return (value, new(path.Before, $"{name}VALUE:{collection.GetType().Name}"));
        }
    }
}
