/*
 * Shows a screen of speech, icons and prices, and builds it anew whenever the language changes.
 * The button's script only tells the LanguageManager to change; OnFixedStep notices that
 * languageType differs from _shown, destroys the panel and opens another, whose start fills in all
 * texts again. The markup is Parts plus the rows from IconParts, and the same Icons list is
 * written into the script, so both sides agree on the names.
 */
using System.Text;

namespace Stages;

/// <summary>The same screen in both languages after one click, with small pictures in its texts and speech that is typed.</summary>
public sealed class LanguagesStage : PanelStage
{
    private static readonly string[] Icons = ["attack", "clock", "draw", "energy", "glims", "heal", "lock", "mark", "oil", "shield", "stagger", "star", "tickets", "wicks"];

    private const string Parts = """
        <Object name="Room" rect="center 1920 1080"><Backdrop /><Image sprite="scene/harbour_hush_far" color="#8d93b8" /></Object>
        <Object name="Wren" rect="left bottom 330 40 0 0">
          <SkeletonGraphic data="skeletons/large/wren" startAnimation="stand" catchesPointer="false" />
        </Object>
        <Object name="Btn_Speech" rect="left top 560 120 800 190">
          <Image sprite="ui/speech" kind="Sliced" /><ButtonExtension /><UIBtn />
          <Object name="Tail" rect="left bottom 60 -26 38 31"><Image sprite="ui/speech_tail" catchesPointer="false" /></Object>
          <Object name="Txt_Words" rect="fill 36 26 36 16">
            <Label size="33" align="TopLeft" color="#2b2440" catchesPointer="false" /><UITxt />
          </Object>
        </Object>
        <Use template="UI/Common/Plate" name="Btn_Language" rect="right top 40 40 180 64">
          <Object name="Icon" active="false" />
          <Object name="Txt_Label" rect="fill 10 8 10 0"><Label size="25" align="Middle" /><UITxt /></Object>
        </Use>
        """;

    /// <summary>
    /// ICONS is filled in before the script is run. tip % 6 + 1 goes from 1 to 6 and then back to
    /// 1, and heard returns to 0 with each sentence. update plays a tick whenever the length has
    /// grown by three or more since the last one, so ticks stop when the text does. The language
    /// button is labelled with the language that a click leads to. The numbers beside the icons are
    /// 3 * index * index: 3, 12, 27 and so on up to 588.
    /// </summary>
    private const string Script = """
        local languages = CS.CBus.Instance:GetManager("LanguageManager")
        local icons = { ICONS }
        local tip, heard = 0, 0

        -- Each click brings the next sentence, or the rest of one that is still being said.
        function Functions.Languages_Btn_Speech_Click()
          tip, heard = tip % 6 + 1, 0
          View.Btn_Speech.Txt_Words:SetTweenContent(Text("Loading/Tip" .. tip), nil, 0.05)
        end

        function Functions.Languages_Btn_Language_Click()
          languages:ChangeLanguage(languages:IsChineseSimplified() and "en" or "zh")
        end

        function Behaviour.update()
          local length = View.Btn_Speech.Txt_Words:GetLength()
          if length >= heard + 3 then
            heard = length
            PlaySound("type_tick")
          end
        end

        function Behaviour.start()
          View.Btn_Language.Txt_Label:SetText(languages:IsChineseSimplified() and "English" or "中文")
          for index, name in ipairs(icons) do
            View.Group_Icons["TextIcon_" .. name]:SetText("{" .. name .. "} " .. Text("Icon/" .. name))
            View.Group_Icons["CardCost_" .. name]:SetNum(index * index * 3)
          end
          Functions.Languages_Btn_Speech_Click()
        end
        """;

    private LanguageManager _languages = null!;
    private SceneObject? _panel;
    /// <summary>
    /// The languageType that the open panel was built for.
    /// </summary>
    private string _shown = "";

    protected override void OnCreated()
    {
        base.OnCreated();
        // No panel is opened here; that is left to OnFixedStep, so the first one and all later
        // ones are built in the same way.
        Board.LoadData();
        _languages = (LanguageManager)CBus.Instance.GetManager("LanguageManager")!;
    }

    protected override void OnFixedStep()
    {
        base.OnFixedStep();
        if (_shown == _languages.languageType)
            return;
        _shown = _languages.languageType;
        // Goes before the new panel opens, so that there are not two panels called "Languages" at
        // once.
        _panel?.DestroyNow();
        // Replace heeds case, so it changes ICONS but not the variable icons. The names become a
        // quoted Lua list: 'attack', 'clock' and so on.
        _panel = Board.Open("Languages", Parts + IconParts(), Script.Replace("ICONS", string.Join(", ", Icons.Select(name => $"'{name}'")))).Owner;
    }

    private static string IconParts()
    {
        // Opens Group_Icons, which stays open while the rows are added and is closed by the last
        // Append.
        var parts = new StringBuilder("""<Object name="Group_Icons" rect="left top 780 380 1100 620"><UIGroup /><Image sprite="ui/panel" kind="Sliced" />""");
        for (var index = 0; index < Icons.Length; index++)
        {
            // Fills two columns row by row: index 5 is in the second column and third row, at x
            // 580 and y 196. The last, index 13, starts at y 500 and ends at 560, within the
            // panel's height of 620.
            var (x, y) = (60 + index % 2 * 520, 44 + index / 2 * 76);
            // The script finds these objects by "TextIcon_" and "CardCost_" plus the icon's name,
            // so a prefix changed here must change there too.
            parts.Append($"""
                <Object name="TextIcon_{Icons[index]}" rect="left top {x} {y} 340 60">
                  <TextIcon size="33" align="Left" color="#fff4d6" /><UITextIcon />
                </Object>
                <Object name="CardCost_{Icons[index]}" rect="left top {x + 340} {y} 120 60">
                  <Label size="33" align="Right" /><UICardCost />
                </Object>
                """);
        }
        return parts.Append("</Object>").ToString();
    }
}
