namespace as3;

/// <summary>The global functions of scripts.</summary>
public static partial class FlashCore
{
    public static readonly Undefined undefined = new();

    public static double NaN;

    public static bool isUndefined(object? value) => value is Undefined;

    public static string typeof_(object? value) => value switch
    {
        bool => "boolean",
        int or uint or double => "number",
        string => "string",
        _ => "object",
    };

    public static bool isNaN(double value) => double.IsNaN(value);
    public static bool isNaN(float value) => float.IsNaN(value);
    public static bool isFinite(double value) => double.IsFinite(value);
    public static bool isFinite(float value) => float.IsFinite(value);
    public static bool isFinite(int value) => true;

    /// <summary>Whether both are the same object; equal numbers that were boxed separately aren't.</summary>
    public static bool EEE(object a, object b) => a.GetType() == b.GetType() && ReferenceEquals(a, b);

    public static bool IEE(object a, object b) => !EEE(a, b);

    public static bool StringBigThen(string? a, string? b) => string.Compare(a, b, StringComparison.CurrentCulture) > 0;

    public static bool StringSmallThen(string? a, string? b) => string.Compare(a, b, StringComparison.CurrentCulture) < 0;

    public static string getQualifiedClassName(object? value) =>
        value is null ? "null" : (value as Type ?? value.GetType()).FullName!;

    /// <summary>Finds a class by its full name: first in this assembly and the runtime, then in the others, the engine last.</summary>
    public static Type? getDefinitionByName(string id)
    {
        if (!System.Reflection.Metadata.TypeName.TryParse(id, out _))
            return null;
        if (Type.GetType(id) is { } own)
            return own;
        return AppDomain.CurrentDomain.GetAssemblies()
            .OrderBy(module => module == typeof(SceneObject).Assembly)
            .Select(module => module.GetType(id))
            .FirstOrDefault(type => type is not null);
    }

    public static float parseFloat(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    public static float parseInt(string text) => int.Parse(text, CultureInfo.InvariantCulture);

    public static void trace(params object?[] values)
    {
        var line = new StringBuilder(TextForm.OrNull(values[0]) ?? "null");
        foreach (var value in values.Skip(1))
            line.Append('\t').Append(TextForm.OrNull(value) ?? "null");
        LMVCRLogDebugger.Log(line.ToString());
    }

    public static void gLog(params object?[] values) => LMVCRLogDebugger.Log(__ExternWideCast.join(values, "\t"));

    public static void gLogAndTrace(params object?[] values)
    {
        gLog(values);
        trace(values);
    }

    /// <summary>Milliseconds since the start.</summary>
    public static int getTimer() => (int)((float)Clock.RealNow * 1000f);

    /// <summary>Creates an object from alternating keys and values.</summary>
    public static AS3DynamicObject createObject(params object?[] values)
    {
        var made = new AS3DynamicObject();
        for (var i = 0; i < values.Length; i += 2)
            made.Add(values[i]!, values[i + 1]);
        return made;
    }

    public static Dictionary<T, object?> createObject<T>(params object?[] values) where T : notnull
    {
        var made = new Dictionary<T, object?>();
        for (var i = 0; i < values.Length; i += 2)
            made.Add((T)values[i]!, values[i + 1]);
        return made;
    }

    public static Dictionary<T, object?> KeyAsNewType<T>(Dictionary<object, object?> table) where T : notnull =>
        table.ToDictionary(pair => (T)pair.Key, pair => pair.Value);

    public static Seq<T> createSeqWithLength<T>(int length) => new(default!, length);

    public static void delete(object target, object key)
    {
        if (target is Array array && target.GetType() == typeof(Array))
        {
            // Writing past the end would extend the array.
            if (Convert.ToInt32(key, CultureInfo.InvariantCulture) is var index && index < array.Length)
                array[index] = undefined;
        }
        else if (target.GetType() == typeof(AS3DynamicObject))
            ((AS3DynamicObject)target).Remove(key);
        else
            ((AS3Dictionary)target).Remove(key);
    }

    public static void Remove(object target, object key) => delete(target, key);

    public static void Remove(Dictionary<object, object?> table, object key) => table.Remove(key);

    public static void Remove(Dictionary<string, object?> table, string key) => table.Remove(key);

    public static string fromCharCode(params object?[] charCodes) => string.Concat(charCodes.Select(code => (char)WideCast.ToInt(code)));

    public static string escape(string text) => ToDo("FlashCore escape::TODO " + text);

    public static string unescape(string text) => ToDo("FlashCore unescape::TODO " + text);

    public static void registerClassAlias(string aliasName, Type type) => ToDo("TODO registerClassAlias");

    public static Type? getClassByAlias(string aliasName)
    {
        ToDo("TODO getClassByAlias");
        return null;
    }

    public static void ClearStage()
    {
    }

    public static void lateUpdate()
    {
    }

    public static void renderChildrenSortingOrder()
    {
    }

    /// <summary>Sets the sorting order of the renderers of an object and its descendants, parents first.</summary>
    public static void refreshSorting_rec(SceneObject root, ref int currentOrder)
    {
        if (root.Get<Renderer>() is { } renderer)
            renderer.SortingOrder = ++currentOrder;
        foreach (var child in root.Children)
            refreshSorting_rec(child, ref currentOrder);
    }

    private static string ToDo(string text)
    {
        LMVCRLogDebugger.CLog(text);
        return "";
    }
}
