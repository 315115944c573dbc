using System.Security.Cryptography;
using System.Text;
using System.Xml.Linq;
using Authoring.Build;

namespace Authoring.Config;

/// <summary>
/// Turns the records in "content/config" into the data files of the game: for each factory an XML file, a binary section
/// file and a file of English texts. The texts in "content/texts" become a file for each language. Other files beside the
/// records, and the scripts in "content/lua", are copied as they are.
/// </summary>
public sealed class ConfigBuild(ContentFolder content, string outputFolder, Faults faults)
{
    private const string Folder = "config";
    private const string ScriptFolder = "lua";
    private const string TextFolder = "texts";
    private const string StateName = "config.txt";

    /// <summary>Builds unless nothing has changed; while something is wrong the last good files stay.</summary>
    public bool Run()
    {
        var key = Key();
        var state = Path.Combine(outputFolder, StateName);
        if (File.Exists(state) && File.ReadAllText(state) == key)
            return false;
        var files = new Dictionary<string, byte[]>();
        var found = new Faults();
        found.Try(Folder, () => Make(files, found));
        foreach (var fault in found.All)
            faults.Add(fault);
        if (found.All.Count > 0)
            return false;
        foreach (var name in new[] { "Config", "BinaryConfig", "Script", "Translate" })
            if (Directory.Exists(Path.Combine(outputFolder, name)))
                Directory.Delete(Path.Combine(outputFolder, name), recursive: true);
        foreach (var (name, bytes) in files)
        {
            var path = Path.Combine(outputFolder, name);
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllBytes(path, bytes);
        }
        File.WriteAllText(state, key);
        return true;
    }

    private void Make(Dictionary<string, byte[]> files, Faults found)
    {
        using var factories = new GameFactories(content);
        var records = new RecordReader(factories, found);
        foreach (var file in content.In(Folder))
        {
            if (file.Extension == ".xml")
                records.Read(file);
            else
                files["Config/" + file.Name[(Folder.Length + 1)..]] = file.Bytes;
        }
        foreach (var script in content.In(ScriptFolder, ".lua"))
            files["Script/" + script.Name[(ScriptFolder.Length + 1)..]] = script.Bytes;
        foreach (var text in content.In(TextFolder, ".xml"))
            found.Try(text.Name, () =>
            {
                var (chinese, english) = TextFile.Read(text, found);
                files[$"Translate/{RowWriter.BaseLanguage}/{text.PathBelow(TextFolder)}"] = Encoding.UTF8.GetBytes(chinese);
                files[$"Translate/{RowWriter.Language}/{text.PathBelow(TextFolder)}"] = Encoding.UTF8.GetBytes(english);
            });
        var writer = new RowWriter(records, found);
        var rows = records.All.ToLookup(record => record.Factory, record => (Row: writer.Write(record, out var texts), Texts: texts));
        if (found.All.Count > 0)
            return;
        var translated = new List<string>();
        foreach (var factory in factories.All)
        {
            // A factory without records needs its file too: the game may ask whether it has some.
            var own = rows[factory].ToArray();
            files[$"Config/{factory.alias}.xml"] = RowFile.Write(own.Select(one => one.Row));
            files[$"BinaryConfig/{factory.alias}.bin"] = SectionFile.Write(factory, [.. own.Select(one => one.Row)]);
            var texts = own.Select(one => one.Texts).Where(one => one.HasElements).ToArray();
            if (texts.Length == 0)
                continue;
            files[$"Translate/{RowWriter.Language}/Config/{factory.alias}.xml"] = RowFile.Write(texts);
            translated.Add(factory.alias);
        }
        if (translated.Count > 0)
            files[$"Translate/{RowWriter.Language}/Config/List.txt"] = Encoding.UTF8.GetBytes(string.Join('#', translated));
    }

    // The game's own code says which properties there are.
    private string Key()
    {
        var parts = content.In(Folder).Concat(content.In(ScriptFolder)).Concat(content.In(TextFolder)).Select(file => file.Name + file.Hash).Append(typeof(CBus).Module.ModuleVersionId.ToString());
        return Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(string.Join('\n', parts))));
    }
}
