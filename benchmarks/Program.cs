using Bench;

// Windows' own encoding lacks the Chinese names of levels.
Console.OutputEncoding = System.Text.Encoding.UTF8;

if (args is [StartRun.Name, var begun, .. var more])
{
    StartRun.Play(long.Parse(begun), more is [StartRun.Newcomer]);
    return;
}

if (args is [EveningRun.Name, .. var profile])
{
    EveningRun.Play(profile.FirstOrDefault());
    return;
}

if (EveningCode.Handle(args) || RandomFights.Handle(args) || LapsAroundScenes.Handle(args) || WoodRuns.Handle(args))
    return;

// Names given on the command line choose areas; without any, all are measured.
var areas = typeof(Area).Assembly.GetTypes()
    .Where(type => type.IsSubclassOf(typeof(Area)) && !type.IsAbstract)
    .Where(type => args.Length == 0 || args.Any(name => type.Name.Contains(name, StringComparison.OrdinalIgnoreCase)))
    .OrderBy(type => type.Name, StringComparer.Ordinal);
foreach (var type in areas)
    ((Area)Activator.CreateInstance(type)!).Measure();
