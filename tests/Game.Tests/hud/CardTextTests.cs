namespace Game.Tests.hud;

public sealed class CardTextTests : StartedGameTest
{
    private const string Leading = "L";

    // What each card says at each level; those with which somebody leads are marked, since their cards have less room.
    private const string Texts = $$"""
        local leading, texts = {}, {}
        for _, unit in ipairs(Records('UnitFactory')) do
          if unit.skillList and unit.skillList[3] then leading[unit.skillList[3].skillId] = '{{Leading}}' end
        end
        for _, skill in ipairs(Records('SkillFactory')) do
          for level = 1, (skill.cardID or 0) > 0 and math.max(1, #skill.skillParamList) or 0 do
            texts[#texts + 1] = (leading[skill.id] or ' ') .. SkillWords(skill, level)
          end
        end
        return table.concat(texts, '|')
        """;

    [Theory]
    [InlineData("en")]
    [InlineData("zh")]
    public void Every_card_has_room_for_its_words_and_breaks_none(string language)
    {
        Lua($"Manager('LanguageManager'):ChangeLanguage('{language}')");
        var texts = ((string)Lua(Texts)!).Split('|').ToLookup(static text => text.StartsWith(Leading), static text => text[1..]);
        Check(texts[false], "UI/Common/Card", "Txt_Words");
        Check(texts[false], "UI/Common/Card/Card", "Group_Front/Txt_Words");
        Check(texts[true], "UI/Common/LeaderCard", "Txt_Words");
        Check(texts[true], "UI/Battle/Leader", "MoveArea/Txt_Words");
    }

    private static void Check(IEnumerable<string> texts, string card, string node)
    {
        var label = Partner.Manager<ResManager>().GetRes<Template>(card)!.Instantiate().Find(node)!.Get<Label>()!;
        Assert.NotEmpty(texts);
        Assert.All(texts, text =>
        {
            label.Text = text;
            var layout = label.Layout;
            Assert.InRange(layout.Size.y, 1, label.Rect.Height);
            foreach (var line in layout.Lines.SkipLast(1))
                Assert.Contains((char)layout.Letters[line.First + line.Count - 1].Letter.Value, " ，。：的");
        });
    }
}
