using System.Diagnostics.CodeAnalysis;

namespace Plume;

/// <summary>Extension methods for objects and their names that panels use.</summary>
public static class Extension
{
    /// <summary>Whether one string is a prefix of the other; false when either is empty.</summary>
    public static bool CustomStartsWith(this string? a, string? b) =>
        !string.IsNullOrEmpty(a) && !string.IsNullOrEmpty(b) && StringUtility.CustomStartsWith(a, b);

    public static bool CustomEndsWith(this string a, string b) => StringUtility.CustomEndsWith(a, b);

    /// <summary>Adds the object and all its descendants to the list, parents before children.</summary>
    public static void FindChild(SceneObject child, List<SceneObject> allTransforms)
    {
        allTransforms.Add(child);
        foreach (var next in child.Children)
            FindChild(next, allTransforms);
    }

    public static bool IsNull([NotNullWhen(false)] this Living? thing) => !Alive(thing);

    public static T GetOrAddComponent<T>(this SceneObject thing) where T : Component, new() => thing.GetOrAdd<T>();
}
