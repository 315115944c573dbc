using System.Reflection;

namespace Engine.Desktop;

/// <summary>
/// Finds shaders by name. A shader is a small text with one function, <c>vec4 paint(vec2 at)</c>; the first lines of flat.glsl, mesh.glsl
/// and effect.glsl say what it can use. Files in the folder "shaders" beside the program come before the built-in ones.
/// </summary>
internal static class ShaderLibrary
{
    private const string Plain = "Plain";
    private const string PassCount = "// passes ";

    private static readonly Dictionary<(ShaderKind Kind, string Name, int Pass), ShaderProgram?> Programs = [];
    private static readonly HashSet<string> Missed = [];

    /// <summary>The program of a material's shader. If the shader is missing or can't be compiled, logs that once and returns the plain one.</summary>
    /// <param name="pass">Each pass of an image effect is a separate program, so that it contains only its own code.</param>
    public static ShaderProgram Get(ShaderKind kind, string? name, int pass = 0)
    {
        name = string.IsNullOrEmpty(name) ? Plain : name;
        if (!Programs.TryGetValue((kind, name, pass), out var program))
            Programs[(kind, name, pass)] = program = Make(kind, name, pass);
        return program ?? Get(kind, Plain);
    }

    /// <summary>Called when the window has closed, which deletes all programs.</summary>
    public static void Forget()
    {
        Programs.Clear();
        Missed.Clear();
    }

    private static ShaderProgram? Make(ShaderKind kind, string name, int pass)
    {
        var text = Read(name);
        if (text is null)
        {
            if (Missed.Add(name))
                Log.Warning($"There is no shader '{name}': the plain one takes its place.");
            return null;
        }
        try
        {
            var common = Embedded("common")!;
            var (file, define) = kind == ShaderKind.MaskedFlat ? ("flat", "#define MASKED\n") : (kind.ToString().ToLowerInvariant(), "");
            var frame = Embedded(file)!.Split("// fragment");
            var passes = text.StartsWith(PassCount, StringComparison.Ordinal) ? int.Parse(text.AsSpan(PassCount.Length, text.IndexOf('\n') - PassCount.Length)) : 1;
            define += $"const int pass = {Math.Min(pass, passes - 1)};\n";
            return new("#version 330 core\n" + frame[0], $"#version 330 core\n{define}{common}{frame[1]}\n#line 1\n{text}", passes);
        }
        catch (InvalidDataException failure) when (name != Plain)
        {
            Log.Error($"Shader '{name}' can't be used: {failure.Message}");
            return null;
        }
    }

    private static string? Read(string name)
    {
        // Names may be paths such as "Effects/Wave"; only the last part is used, so that they can't leave the folder.
        var file = Path.GetFileName(name.Replace('\\', '/'));
        var path = Path.Combine(Folders.Installed, "shaders", file + ".glsl");
        return File.Exists(path) ? File.ReadAllText(path) : Embedded("Materials." + file);
    }

    private static string? Embedded(string name)
    {
        using var stream = Assembly.GetExecutingAssembly().GetManifestResourceStream($"Shaders.{name}.glsl");
        return stream is null ? null : new StreamReader(stream).ReadToEnd();
    }
}
