using Authoring.Build;

namespace Authoring.Check;

/// <summary>Reads the text files of stories as the game does: a story doesn't begin when one of its steps can't be read.</summary>
internal static class StoryCheck
{
    public static void Run(ContentFolder content, ParagraphScriptCA story, Faults faults)
    {
        Read(content, story.path, story.pattern, faults);
        Read(content, story.girlPath == "" ? story.path : story.girlPath, story.girlPattern == "" ? story.pattern : story.girlPattern, faults);
    }

    private static void Read(ContentFolder content, string path, string pattern, Faults faults)
    {
        if (content.Find($"templates/{path}.txt") is not { } file)
            return;
        var step = 1;
        try
        {
            foreach (var _ in new ParseParagraphScript { IsStrict = true }.Read(file.Text, path, pattern))
                step++;
        }
        catch (ParseParagraphScript.ScriptFault fault)
        {
            faults.Add($"{file.Name}, step {step}", $"the game can't read '{fault.Message.Trim()}'");
        }
    }
}
