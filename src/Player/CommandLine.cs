using System.Globalization;

namespace Lanternline;

/// <summary>The parsed command line.</summary>
/// <param name="Stage">A small scene to run instead of the game.</param>
/// <param name="Rehearsal">A file that drives the run.</param>
/// <param name="Scripts">A folder whose scripts replace the installed ones, and are reloaded when they change.</param>
/// <param name="Width">The window's width in pixels; 0 for the default.</param>
public sealed record CommandLine(string? Stage, string? Rehearsal, string? Scripts, int Width, int Height)
{
    public const string Usage = """
        ./play                    the game
        ./play --stage NAME       one of the small scenes in tests/stages/
        ./play --rehearse FILE    runs by the file's commands
        ./play --scripts FOLDER   runs the scripts of a folder and takes them up anew as they are saved
        ./play --size 1280x720    with a window of this size
        """;

    /// <exception cref="FormatException">An argument is unknown or invalid; the message names it.</exception>
    public static CommandLine Parse(string[] arguments)
    {
        var line = new CommandLine(null, null, null, 0, 0);
        for (var index = 0; index < arguments.Length; index += 2)
        {
            var value = index + 1 < arguments.Length ? arguments[index + 1] : "";
            line = arguments[index] switch
            {
                "--stage" => line with { Stage = value },
                "--rehearse" when value != "" => line with { Rehearsal = value },
                "--scripts" when Directory.Exists(value) => line with { Scripts = value },
                "--size" when value.Split('x') is [var width, var height] && int.TryParse(width, NumberStyles.None, null, out var wide) && int.TryParse(height, NumberStyles.None, null, out var high)
                    => line with { Width = wide, Height = high },
                _ => throw new FormatException($"'{arguments[index]} {value}' is not understood."),
            };
        }
        return line;
    }
}
