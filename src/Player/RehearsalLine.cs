using System.Globalization;

namespace Lanternline;

/// <summary>One command of a rehearsal, with its time.</summary>
/// <param name="Time">Seconds of game time.</param>
/// <param name="Rest">The rest of the line after the command's name.</param>
public sealed record RehearsalLine(int Number, double Time, string Name, string Rest)
{
    private static readonly string[] Names = ["move", "press", "release", "key", "type", "shot", "run", "quit"];

    /// <summary>Parses a file's lines: "at SECONDS COMMAND ...", "expect error", "first start", or a comment after "# ".</summary>
    /// <exception cref="FormatException">A line is invalid; the message names it.</exception>
    public static (List<RehearsalLine> Lines, bool ExpectsError, bool IsFirstStart) Read(IEnumerable<string> text)
    {
        var lines = new List<RehearsalLine>();
        var (expectsError, isFirstStart) = (false, false);
        var number = 0;
        foreach (var written in text)
        {
            number++;
            var line = WithoutComment(written);
            if (line == "")
                continue;
            if (line == "expect error")
                expectsError = true;
            else if (line == "first start")
                isFirstStart = true;
            else
                lines.Add(ReadLine(line, number));
        }
        // Commands at the same time keep their order.
        return ([.. lines.OrderBy(line => line.Time)], expectsError, isFirstStart);
    }

    public float[] Numbers(int count)
    {
        var parts = Rest.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var numbers = new float[count];
        for (var index = 0; index < count; index++)
            if (parts.Length != count || !float.TryParse(parts[index], CultureInfo.InvariantCulture, out numbers[index]))
                throw new FormatException($"line {Number}: '{Name}' needs {count} numbers, not '{Rest}'");
        return numbers;
    }

    private static RehearsalLine ReadLine(string line, int number)
    {
        var parts = line.Split(' ', 4, StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        if (parts is not ["at", var seconds, var name, ..] || !double.TryParse(seconds, CultureInfo.InvariantCulture, out var time))
            throw new FormatException($"line {number}: '{line}' doesn't begin with 'at SECONDS COMMAND'");
        if (!Names.Contains(name))
            throw new FormatException($"line {number}: there is no command '{name}', only {string.Join(", ", Names)}");
        var read = new RehearsalLine(number, time, name, parts.Length > 3 ? parts[3] : "");
        read.Check();
        return read;
    }

    // Reports mistakes before the run, not minutes into it.
    private void Check()
    {
        if (Name == "move")
            Numbers(2);
        else if (Name == "key" && !Enum.TryParse<Key>(Rest, ignoreCase: true, out _))
            throw new FormatException($"line {Number}: there is no key '{Rest}'");
        else if (Name is "shot" or "type" or "run" && Rest == "")
            throw new FormatException($"line {Number}: '{Name}' needs something behind it");
    }

    private static string WithoutComment(string line)
    {
        var start = line.StartsWith('#') ? 0 : line.IndexOf(" # ", StringComparison.Ordinal);
        return (start < 0 ? line : line[..start]).Trim();
    }
}
