namespace Adv;

/// <summary>The buildings of all maps, read when the first one is asked for.</summary>
public class BuildCenter : IResGCKey
{
    public Dictionary<int, BuildInfo> buildInfos = [];
    public Dictionary<string, int> nameMap = [];
    public bool inited;

    public void Init(bool force)
    {
        if (inited && !force)
            return;
        buildInfos.Clear();
        nameMap.Clear();
        inited = true;
        AddBuild("buildings/");
    }

    public void AddBuild(string path)
    {
        var resources = Partner.Manager<ResManager>();
        for (var number = 1; resources.HasRes<Template>($"Adv/{path}Orna{number}"); number++)
            AddBuildInfo(number, resources.GetRes<Template>($"Adv/{path}Orna{number}", this)!);
    }

    public void AddBuildInfo(int id, Template template)
    {
        var name = template.Root.Name;
        buildInfos[id] = new() { id = id, name = name, template = template };
        nameMap[name] = id;
    }

    public BuildInfo? GetBuildInfo(int fileCode)
    {
        Init(false);
        return buildInfos.GetValueOrDefault(fileCode);
    }

    public BuildInfo? GetBuildInfo(string name)
    {
        Init(false);
        return nameMap.TryGetValue(name, out var id) ? GetBuildInfo(id) : null;
    }

    public void Release() { }
}
