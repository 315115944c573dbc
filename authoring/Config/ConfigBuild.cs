using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;
using Authoring.Build;
using Authoring.Steps;

namespace Authoring.Config;

/// <summary>
/// Turns the records in "content/config" into the data files of the game: for each factory an XML file, a binary section
/// file and a file of texts for each translation. The texts in "content/texts" become a file for each language, the names of the scenes a
/// table, and what testers can give a list. Other files beside the records, scripts and what lies in "content/resources" are copied as they are.
/// </summary>
public sealed class ConfigBuild(ContentFolder content, string outputFolder, Faults faults)
{
    private const string StateName = "config.txt";

    /// <summary>Folders that are copied, and their targets.</summary>
    private static readonly (string From, string To)[] Copied = [("config", "Config"), ("lua", "Script"), ("resources", "Resources")];

    /// <summary>Folders that are created again by each build.</summary>
    private static readonly string[] Outputs = [.. Copied.Select(static folder => folder.To), "BinaryConfig", "Translate"];

    /// <summary>Whether the bundles are encrypted: the game reads it in its settings.</summary>
    public bool LocksBundles { get; init; }

    /// <summary>Makes the data files that belong to a build's bundles.</summary>
    public static void Run(ContentBuild build) => Of(build).Run();

    /// <summary>Whether the data files belong to the present content; content with faults keeps the last good ones.</summary>
    public static bool IsCurrent(ContentBuild build) => Of(build) is var config && config.IsCurrent(config.Key());

    /// <summary>Builds unless nothing has changed; if there are faults, the last good files stay.</summary>
    public void Run()
    {
        var key = Key();
        if (IsCurrent(key))
            return;
        var files = new Dictionary<string, byte[]>();
        var found = new Faults();
        found.TryLua("config", () => Make(files, found));
        foreach (var fault in found.All)
            faults.Add(fault);
        if (found.All.Count > 0)
            return;
        // Without the state file, an interrupted build starts over.
        Directory.CreateDirectory(outputFolder);
        File.Delete(State);
        foreach (var name in Outputs)
            if (Directory.Exists(Path.Combine(outputFolder, name)))
                Directory.Delete(Path.Combine(outputFolder, name), recursive: true);
        foreach (var (name, bytes) in files)
        {
            var path = Path.Combine(outputFolder, name);
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllBytes(path, bytes);
        }
        File.WriteAllText(State, key);
    }

    private string State => Path.Combine(outputFolder, StateName);

    private static ConfigBuild Of(ContentBuild build) =>
        new(build.Content, build.OutputFolder, build.Faults) { LocksBundles = !string.IsNullOrEmpty(build.BundleKey) };

    private bool IsCurrent(string key) => File.Exists(State) && File.ReadAllText(State) == key;

    private void Make(Dictionary<string, byte[]> files, Faults found)
    {
        Copy(files);
        files["Config/Scene.data"] = Encoding.UTF8.GetBytes(SceneStep.Table(content, found));
        using var factories = new GameFactories(content);
        var records = RecordReader.ReadAll(factories, content, found);
        files[GrantList.Name] = GrantList.Write(records.All);
        WriteTexts(files, records.Translations, found);
        // The rows are the same each time; only their texts differ.
        foreach (var language in records.Translations)
            WriteRecords(files, factories, records, language, found);
    }

    private static void WriteRecords(Dictionary<string, byte[]> files, GameFactories factories, RecordReader records, string language, Faults found)
    {
        var writer = new RowWriter(records, language, found);
        var rows = records.All.ToLookup(record => record.Factory, record => (Row: writer.Write(record, out var texts), Texts: texts));
        if (found.All.Count > 0)
            return;
        var translated = new List<string>();
        foreach (var factory in factories.All)
        {
            // A factory without records also needs its file: the game may ask whether it has any.
            var factoryRows = rows[factory].ToArray();
            files[$"Config/{factory.alias}.xml"] = RowFile.Write(factoryRows.Select(one => one.Row));
            files[$"BinaryConfig/{factory.alias}.bin"] = SectionFile.Write(factory, [.. factoryRows.Select(one => one.Row)]);
            var texts = factoryRows.Select(one => one.Texts).Where(one => one.HasElements).ToArray();
            if (texts.Length == 0)
                continue;
            files[$"Translate/{language}/Config/{factory.alias}.xml"] = RowFile.Write(texts);
            translated.Add(factory.alias);
        }
        if (translated.Count > 0)
            files[$"Translate/{language}/Config/List.txt"] = Encoding.UTF8.GetBytes(string.Join('#', translated));
    }

    private void Copy(Dictionary<string, byte[]> files)
    {
        foreach (var (from, to) in Copied)
            foreach (var file in content.In(from).Where(file => from != "config" || file.Extension != ".xml"))
                files[to + file.Name[from.Length..]] = file.Bytes;
        if (!LocksBundles)
            return;
        const string settings = "Resources/SAssets/GameSettings.json";
        var text = JsonNode.Parse(files[settings])!;
        text["body"]!["encryption"] = true;
        files[settings] = Encoding.UTF8.GetBytes(text.ToJsonString());
    }

    private void WriteTexts(Dictionary<string, byte[]> files, string[] translations, Faults found)
    {
        foreach (var file in content.In("texts", ".xml"))
            foreach (var language in translations.Prepend(RowWriter.BaseLanguage))
                found.Try(file.Name, () => files[$"Translate/{language}/{file.PathBelow("texts")}"] = Encoding.UTF8.GetBytes(TextFile.Read(file, language, found)));
    }

    // The game's code defines the properties, so its build belongs to the key.
    private string Key()
    {
        var inputs = Copied.Select(folder => folder.From).Append("texts").SelectMany(folder => content.In(folder)).Select(file => file.Name + file.Hash);
        var parts = inputs.Concat(content.In("scenes").Select(file => file.Name)).Append(typeof(CBus).Module.ModuleVersionId.ToString()).Append(LocksBundles.ToString());
        return Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(string.Join('\n', parts))));
    }
}
