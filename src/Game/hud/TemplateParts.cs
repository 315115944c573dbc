/// <summary>Finds the required parts of a template, and names a missing one in the error.</summary>
internal static class TemplateParts
{
    public static SceneObject Part(this SceneObject thing, string path) =>
        thing.Find(path) ?? throw new InvalidDataException($"'{thing.Name}' lacks '{path}'.");

    public static T Part<T>(this SceneObject thing, string path) where T : class =>
        thing.Part(path).Get<T>() ?? throw new InvalidDataException($"'{path}' in '{thing.Name}' lacks its {typeof(T).Name}.");
}
