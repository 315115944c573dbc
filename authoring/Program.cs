using Authoring.Build;
using Authoring.Check;
using Authoring.Config;
using Authoring.Publish;

// Windows' own encoding lacks the Chinese names of records.
Console.OutputEncoding = System.Text.Encoding.UTF8;

// One line a command: its name, how many words it needs before its options (null: any number), what it does with them, and how it is used.
(string Name, int? Words, Func<string[], int> Run, string Usage)[] commands =
[
    ("build", 0, args => BundleCommand.Run(args, ConfigBuild.Run), "[--content FOLDER] [--out FOLDER]  make the bundles that have changed"),
    ("check", 0, static args => CheckCommand.Run(args), "[--content FOLDER] [--out FOLDER]  load all content and list what is wrong"),
    ("try", null, TryCommand.Run, "[WORD ...] [--content FOLDER] [--out FOLDER]  play through all content, or what has a WORD in its file or name, and list what fails"),
    ("screen", 1, ScreenCommand.Run, "PATH [--content FOLDER] [--out FOLDER]  write the scripts that a screen's template needs, such as UI/Bag/Bag"),
    ("publish", 3, PublishCommands.Publish, "VERSION FOLDER ADDRESS/ [--content FOLDER] [--out FOLDER] [--key FILE] [--game-server ADDRESS:PORT]  build, check, try, and write an update for players to fetch"),
    ("sign", 1, PublishCommands.SignIndex, "INDEX [--key FILE]  sign an index of versions that was written by hand"),
    ("patch", 2, PublishCommands.Patch, "FOLDER FILE [--key FILE]  sign a hot patch for the game server to hand out"),
    ("key", 1, PublishCommands.MakeKey, "FILE  make the publisher's pair of keys"),
    ("pack", 2, PackCommands.Pack, "FOLDER PACK  put a folder's files into a JAB pack"),
    ("list", 1, PackCommands.List, "PACK  show what a JAB pack holds"),
    ("verify", 1, PackCommands.Verify, "PACK  expand a JAB pack and throw the result away"),
    ("expand", 2, PackCommands.Expand, "PACK FOLDER  expand a JAB pack into a folder"),
];

var given = args.Skip(1).TakeWhile(static word => !word.StartsWith('-')).Count();
var options = args.Skip(1 + given).Chunk(2);
var command = Array.Find(commands, command => args.Length > 0 && command.Name == args[0]);
// With a misspelt "--key", an update would be published unsigned.
if (command.Run != null && given == (command.Words ?? given) && options.All(option => option is [var name, _] && command.Usage.Contains($"[{name} ")))
    try
    {
        return command.Run(args[1..]);
    }
    catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
    {
        Console.Error.WriteLine(failure.Message);
        return 2;
    }
foreach (var (name, _, _, usage) in command.Run == null ? commands : [command])
    Console.WriteLine($"authoring {name,-8}{usage}");
return 2;
