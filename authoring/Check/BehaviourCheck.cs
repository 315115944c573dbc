using System.Xml.Linq;
using Authoring.Build;
using Authoring.Config;
using Engine;
using Simple.BehaviorTree;

namespace Authoring.Check;

/// <summary>Reads behaviours as the game does, and checks that their nodes are of known kinds, that the values which these use are declared, and that everything named by them and by the people's records exists.</summary>
internal sealed class BehaviourCheck(ContentBuild build)
{
    private const string Folder = "resources/ai";
    private static readonly string[] Behaviours = ["aiTree", "trainmanTree", "catchTree"];

    private readonly HashSet<string> _names = [];

    public static void Run(ContentBuild build) => new BehaviourCheck(build).Run();

    private void Run()
    {
        var files = build.Content.In(Folder, ".json").Where(static file => file.Name != $"{Folder}/behaviorTreeMgrCfg.json").Select(Read).ToArray();
        foreach (var (place, file) in files)
            file.DoAll(record => Check($"{place}, node {record.id}", record));
        foreach (var file in build.Content.In("config", ".xml"))
            foreach (var attribute in file.TryReadXml()?.DescendantsAndSelf("HomeCharacterFactory").Attributes() ?? [])
                if (Behaviours.Contains(attribute.Name.LocalName))
                    CheckName(WrittenRecord.PlaceOf(file.Name, attribute), attribute.Value);
    }

    private (string Place, BehaviorTreeFileCfg File) Read(SourceFile source)
    {
        void Hear(string text, string stack, LogType type) => build.Faults.Add(source.Name, text);
        var file = new BehaviorTreeFileCfg();
        Engine.Log.Written += Hear;
        build.Faults.Try(source.Name, () => file = JsonMapper.ToObject<BehaviorTreeFileCfg>(source.Text) ?? file);
        Engine.Log.Written -= Hear;
        file.File = Path.GetFileNameWithoutExtension(source.Name);
        file.Reset();
        _names.UnionWith(file.trees.Select(static tree => tree.BehaviorName));
        return (source.Name, file);
    }

    private void Check(string place, NodeCA record)
    {
        if (record.NodeType is null)
            build.Faults.Add(place, $"no behaviour can have a {record.GetType().Name}");
        if (record is ChangeTreeCA { aiTree: var next } && next != ChangeTree.last)
            CheckName(place, next);
        foreach (var value in record.GetType().GetFields().Select(field => field.GetValue(record)))
            if (value is ValueBase { region: enValueRegion.tree, name: not "" } meant)
            {
                if (!record.Tree!.valueMgrCfg.m_value.Exists(declared => declared.name == meant.name && declared.type == meant.type))
                    build.Faults.Add(place, $"its behaviour declares no {meant.type} '{meant.name}'");
            }
            else if ((value as Value<string>)?.v is { } path && path.Contains('/') && !build.Places.Contains(path))
                build.Faults.Add(place, $"there is no '{path}'");
    }

    private void CheckName(string place, string behaviour)
    {
        if (behaviour != "" && !_names.Contains(behaviour))
            build.Faults.Add(place, $"there is no behaviour '{behaviour}'");
    }
}
