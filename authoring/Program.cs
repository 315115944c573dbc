using Authoring.Build;
using Authoring.Check;
using Authoring.Config;
using Authoring.Publish;

// Windows' own encoding lacks the Chinese names of records.
Console.OutputEncoding = System.Text.Encoding.UTF8;

// One line a command: its name, what it does with the rest of the line, and how it is used.
(string Name, Func<string[], int> Run, string Usage)[] commands =
[
    ("build", args => BundleCommand.Run(args, ConfigBuild.Run), "[--content FOLDER] [--out FOLDER]  make the bundles that have changed"),
    ("check", static args => CheckCommand.Run(args), "[--content FOLDER] [--out FOLDER]  load all content and list what is wrong"),
    ("try", TryCommand.Run, "[WORD ...] [--content FOLDER] [--out FOLDER]  play through all content, or what has a WORD in its file or name, and list what fails"),
    ("screen", ScreenCommand.Run, "PATH [--content FOLDER]  write the scripts that a screen's template needs, such as UI/Bag/Bag"),
    ("publish", PublishCommands.Publish, "VERSION FOLDER ADDRESS/ [--content FOLDER] [--out FOLDER] [--key FILE] [--game-server ADDRESS:PORT]  build, check, try, and write an update for players to fetch"),
    ("sign", PublishCommands.SignIndex, "INDEX [--key FILE]  sign an index of versions that was written by hand"),
    ("patch", PublishCommands.Patch, "FOLDER FILE [--key FILE]  sign a hot patch for the game server to hand out"),
    ("key", PublishCommands.MakeKey, "FILE  make the publisher's pair of keys"),
];

var command = Array.Find(commands, command => args.Length > 0 && command.Name == args[0]);
if (command.Run != null)
    try
    {
        return command.Run(args[1..]);
    }
    catch (DirectoryNotFoundException failure)
    {
        Console.Error.WriteLine(failure.Message);
        return 2;
    }
foreach (var (name, _, usage) in commands)
    Console.WriteLine($"authoring {name,-8}{usage}");
return 2;
