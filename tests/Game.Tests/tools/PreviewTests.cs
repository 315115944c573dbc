using System.Xml;
using Array = as3.Array;

namespace Game.Tests.tools;

/// <summary>What an editor shows of its records in the running game.</summary>
public sealed class PreviewTests : StartedGameTest
{
    private readonly SimulatorA2UCommandProxy _editor = new();

    [Fact]
    public void A_chapter_opens_its_map_and_a_paragraph_its_scene()
    {
        Lua("PlayerData.Enter('') PlayerData.SetGuide(99) Travel('Main', 'Saltlamp', 'Saltlamp')");
        GameLoop.RunFor(4);
        Apply(FactoryName.ChapterFactory, "归途");
        GameLoop.RunFor(2);
        var words = Panels.GetPanel("UI/Chapter/Chapter")!.Owner.GetAllBelow<Label>().Select(label => label.Text).ToArray();
        Assert.Contains("The Way Back", words);

        foreach (var (paragraph, step) in new[] { ("初到盐灯", "初到盐灯/天黑"), ("初到盐灯/点灯", "初到盐灯/不看灯外了") })
        {
            Apply(FactoryName.ParagraphFactory, paragraph);
            GameLoop.RunFor(2);
            Assert.Equal("Plot", CBus.Instance.currentScene);
            var scene = World.FindFirst<PlotScene>()!;
            scene.ClickNext();
            Assert.Equal(step, scene._text!.Text);
        }
        AssertNothingFailed();
    }

    private void Apply(string factory, string name)
    {
        var records = new XmlDocument();
        records.Load(Path.Combine(Folders.Installed, "Config", factory + ".xml"));
        _editor.DealWithCommand("Apply", [records.SelectSingleNode($"//item[@idCN='{name}']")!.OuterXml], 0);
    }
}
