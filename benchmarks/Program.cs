using Bench;

// Windows' own encoding lacks the Chinese names of levels.
Console.OutputEncoding = System.Text.Encoding.UTF8;

if (StartRun.Handle(args) || EveningRun.Handle(args) || EveningCode.Handle(args) || RandomFights.Handle(args) || LapsAroundScenes.Handle(args) || WoodRuns.Handle(args))
    return;

// Names given on the command line choose areas; without any, all are measured.
var areas = typeof(Area).Assembly.GetTypes()
    .Where(type => type.IsSubclassOf(typeof(Area)) && !type.IsAbstract)
    .Where(type => args.Length == 0 || args.Any(name => type.Name.Contains(name, StringComparison.OrdinalIgnoreCase)))
    .OrderBy(type => type.Name, StringComparer.Ordinal);
foreach (var type in areas)
    ((Area)Activator.CreateInstance(type)!).Run();
