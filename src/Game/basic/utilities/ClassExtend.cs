/// <summary>Small operations on maps, lists, scene objects and plane geometry that the whole game uses.</summary>
public static class ClassExtend
{
    /// <summary>The value of a key, or the type's default.</summary>
    public static TValue? Get<TKey, TValue>(this IDictionary<TKey, TValue> map, TKey key) => map.TryGetValue(key, out var value) ? value : default;

    /// <summary>The value of a key; a missing one is created and added.</summary>
    public static TValue GetNewIfNo<TKey, TValue>(this IDictionary<TKey, TValue> map, TKey key) where TValue : new()
    {
        if (!map.TryGetValue(key, out var value))
            map.Add(key, value = new TValue());
        return value;
    }

    public static T? Get<T>(this IList<T> list, int index) => index >= 0 && index < list.Count ? list[index] : default;

    public static T AddComponentIfNoExist<T>(this SceneObject thing) where T : Component, new() => thing.GetOrAdd<T>();

    public static T AddComponentIfNoExist<T>(this Component component) where T : Component, new() => component.Owner.GetOrAdd<T>();

    /// <summary>The names of an animator's states; none for a missing one.</summary>
    public static string[] GetNames(this Animator? animator) => Alive(animator) ? [.. animator.StateNames.Where(name => name != "")] : [];

    /// <summary>Sorts in place; the sort is stable.</summary>
    public static void SortEx<T>(this IList<T> list, Comparison<T> comparison)
    {
        for (var index = 1; index < list.Count; index++)
        {
            var item = list[index];
            var place = index;
            for (; place > 0 && comparison(list[place - 1], item) > 0; place--)
                list[place] = list[place - 1];
            list[place] = item;
        }
    }

    /// <summary>Sorts in place; the sort is stable.</summary>
    public static void SortEx<T>(this LinkedList<T> list, Comparison<T> comparison)
    {
        for (var sorted = list.First; sorted?.Next is { } node;)
        {
            var place = sorted;
            while (place is not null && comparison(node.Value, place.Value) < 0)
                place = place.Previous;
            if (place == sorted)
            {
                sorted = node;
                continue;
            }
            list.Remove(node);
            if (place is null)
                list.AddFirst(node);
            else
                list.AddAfter(place, node);
        }
    }

    /// <summary>Shuffles without a seed: only for presentation, never for battle logic.</summary>
    public static void Shuffle<T>(this IList<T> list)
    {
        for (var place = list.Count - 1; place >= 0; place--)
        {
            var other = Random.Shared.Next(0, place + 1);
            (list[place], list[other]) = (list[other], list[place]);
        }
    }

    public static Rect ScaleSizeBy(this Rect rect, float scale, Vector2 pivot) =>
        Rect.FromCorners((rect.Min - pivot) * scale + pivot, (rect.Max - pivot) * scale + pivot);

    /// <summary>The horizontal part of a direction, rotated by 90° to the left.</summary>
    public static Vector3 HorizontalLeft(this Vector3 v) => new(-v.z, 0, v.x);

    public static Vector3 HorizontalRight(this Vector3 v) => new(v.z, 0, -v.x);
}
