/*
 * Opens one panel in which five crew members stand side by side, each built from the Person
 * template, which in turn holds the Plate template. OnCreated registers both templates, writes one
 * Group_ place for each name in Crew and opens the panel with the script. The script's start then
 * walks over those places, loads the template in each, gives the figure its skeleton and ties a
 * click to the next animation.
 */
namespace Stages;

/// <summary>The crew as widgets: a click on a figure plays its next animation. Also shows templates within templates, and a ghost that fades as one picture.</summary>
public sealed class FiguresStage : PanelStage
{
    private static readonly string[] Crew = ["bruno", "tam", "wren", "sister-joan", "ilse"];

    /// <summary>
    /// The figure, the plate's picture and the label let the pointer through, so a click anywhere
    /// on the person reaches Btn_1, which fills the whole area.
    /// </summary>
    private const string Person = """
        <Object name="Person" rect="center 320 760">
          <UIGroup />
          <Object name="Skel_Figure" rect="center bottom 0 90 0 0"><SkeletonGraphic scale="0.5" catchesPointer="false" /><UISkel /></Object>
          <Object name="Btn_1" rect="fill"><HitArea /><ButtonExtension /><UIBtn /></Object>
          <Object name="Prefab_Plate" rect="center bottom 0 36 0 0"><UITemplate resPath="UI/Stage/Plate" /></Object>
          <Object name="Txt_Act" rect="center bottom 0 10 260 52"><Label text="stand" size="22" align="Middle" color="#fff4d6" catchesPointer="false" /><UITxt /></Object>
        </Object>
        """;

    private const string Plate = """
        <Object name="Plate" rect="center 260 60">
          <UIGroup />
          <Object name="Img_Back" rect="fill"><Image kind="Sliced" catchesPointer="false" /><UIImg resPath="ui/panel_plain" /></Object>
        </Object>
        """;

    /// <summary>
    /// person and act are local to each turn of the loop, so every figure keeps its own place in
    /// acts. The click handler exists before the template is loaded and sees person once it is set
    /// below. With eight acts, act % #acts + 1 leads from 1 to 2 and from 8 back to 1, where the
    /// figure also fades in. name:sub(7) cuts off "Group_", so "Group_tam" loads
    /// "skeletons/large/tam".
    /// </summary>
    private const string Script = """
        local acts = { "stand", "wave", "attack", "skill_1", "victory", "talk", "hit", "move" }

        function Behaviour.start()
          for name, place in pairs(View) do
            if name:sub(1, 6) == "Group_" then
              local person, act = nil, 1
              Functions[name .. "_Prefab_Btn001_Click"] = function()
                act = act % #acts + 1
                person.Skel_Figure:SetAction(acts[act], true, true)
                person.Txt_Act:SetText(acts[act])
                if act == 1 then person.Skel_Figure:SetColorFadeIn() end
              end
              place.Prefab_Person.self:LoadDefaultRes()
              person = place.Prefab_Person.Group_CommonTable
              person.Skel_Figure:SetData("skeletons/large/" .. name:sub(7))
            end
          end
        end
        """;

    protected override void OnCreated()
    {
        base.OnCreated();
        // Both templates must be known before LoadDefaultRes runs, since the panel and Person name
        // them only by path.
        PanelBoard.AddTemplate("UI/Stage/Person", Person);
        PanelBoard.AddTemplate("UI/Stage/Plate", Plate);
        // With five names, index - 2 puts the middle one at 0 and the others at -700, -350, 350
        // and 700. The Group_ prefix has to match the one that the script looks for.
        var places = Crew.Select((name, index) => $"""
            <Object name="Group_{name}" rect="center {(index - 2) * 350} 20 320 760">
              <UIGroup />
              <Object name="Prefab_Person"><UITemplate resPath="UI/Stage/Person" useLuaTable="true" /></Object>
            </Object>
            """);
        Board.Open("Figures", $"""
            {Place}
            <Object name="SkelAnimation_Ghost" rect="center middle 175 -170 0 0">
              <SkeletonRenderer scale="0.4" />
              <UISkelAnimation resPath="skeletons/large/tam" useSkel2RawImg="true" maxRenderTextureSize="1024" color="#ffffff80" />
            </Object>
            {string.Concat(places)}
            """, Script).LoadDefaultRes();
    }
}
