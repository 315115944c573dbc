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
        var reader = new ParseParagraphScript { OnFault = (index, what) => faults.Add(file.Name, $"line {file.LineAt(index)}: the game can't read '{what.Trim()}'") };
        try
        {
            reader.Read(file.Text, path, pattern);
        }
        catch (ParseParagraphScript.ScriptFault)
        {
            faults.Add(file.Name, $"there is no '[{pattern}]', or no '[/{pattern}]' behind it");
        }
    }
}
