/// <summary>Finds out what a running game keeps alive: it walks from one object through all fields and numbers what it meets.</summary>
public static partial class LocalProfilerTools
{
    /// <summary>How many objects were numbered since the last cleaning.</summary>
    public static ulong objectScaned;

    /// <summary>The number of the next new object.</summary>
    public static long checkedIdx;

    /// <summary>Every numbered object, in the order in which they were met. Two that are equal are still two.</summary>
    public static readonly OrderedDictionary<object, long> checkedObject = new(ReferenceEqualityComparer.Instance);

    /// <summary>The ways by which the objects of interest were met.</summary>
    public static readonly OrderedDictionary<object, List<FieldPath>> fieldPathDic = new(ReferenceEqualityComparer.Instance);

    /// <summary>How many references to objects of each class there are.</summary>
    public static readonly OrderedDictionary<Type, int> instanceHistoryDic = [];

    /// <summary>The simple name of the class of interest; all are with an empty one.</summary>
    public static string checkType = "";

    /// <summary>Forgets what was met, and collects what is garbage.</summary>
    public static void Clean()
    {
        (objectScaned, checkedIdx) = (0, 0);
        instanceHistoryDic.Clear();
        checkedObject.Clear();
        fieldPathDic.Clear();
        GC.Collect();
    }

    /// <summary>Walks through everything that an object holds.</summary>
    public static void deepFind(object root, string path) => Walk(Inside(root, new(null, path)));

    /// <summary>Notes one reference, and walks on from there.</summary>
    public static void AddField(object attr, string path, string pname) => Walk([(attr, new(new(null, path), pname))]);

    // Each object in its turn goes before those beside it. The list is our own: long chains would exhaust the thread's.
    private static void Walk(IEnumerable<(object Thing, FieldPath Path)> first)
    {
        var open = new Stack<IEnumerator<(object Thing, FieldPath Path)>>([first.GetEnumerator()]);
        while (open.TryPeek(out var references))
            if (!references.MoveNext())
                open.Pop().Dispose();
            else if (Meet(references.Current.Thing, references.Current.Path) is { } inside)
                open.Push(inside.GetEnumerator());
    }

    /// <returns>What is inside an object that was met for the first time.</returns>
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

    /// <returns>Whether the object had no number yet.</returns>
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
