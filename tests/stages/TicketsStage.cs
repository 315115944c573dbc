/*
 * Runs two linked panels, a form named Login and a room named Crew, whose behaviour lies in Lua
 * strings. OnCreated registers the guest template and the bell animation, opens both panels, hides
 * them, hands them to the UIManager under their urls and then opens Login by url. From there the
 * scripts steer: a good name and phrase open Crew with the name as argument, Crew fills itself in
 * deserialize and update, and Btn_Back goes back. Markup and scripts are joined by object names,
 * so a rename must be made in both.
 */
using Plume;

namespace Stages;

/// <summary>Two screens with music of their own: a form to sign in with, and a waiting room with lists, a film, a lamp, a guest and a bell.</summary>
public sealed class TicketsStage : PanelStage
{
    /// <summary>
    /// The phrase field starts as a password and its switch starts off, so the two agree until
    /// Toggle_Show calls ShowPassword.
    /// </summary>
    private const string Office = """
        <Object name="Group_Form" rect="center 700 500">
          <Image sprite="ui/panel_paper" kind="Sliced" /><UIGroup />
          <Object name="Title" rect="stretch top 60 44 60 50"><Label text="Tickets" size="33" isBold="true" color="#2b2440" catchesPointer="false" /></Object>
          <Object name="Name" rect="left top 60 124 180 64"><Label text="Name" size="25" color="#2b2440" align="Left" catchesPointer="false" /></Object>
          <Use template="UI/Common/Field" name="InputField_Name" rect="right top 60 124 390 64"><UIInputField custom="Special" /></Use>
          <Object name="Phrase" rect="left top 60 212 180 64"><Label text="Passphrase" size="25" color="#2b2440" align="Left" catchesPointer="false" /></Object>
          <Use template="UI/Common/Field" name="InputField_Phrase" rect="right top 60 212 390 64"><InputField isPassword="true" /></Use>
          <Object name="Show" rect="left top 60 296 180 56"><Label text="Show it" size="25" color="#2b2440" align="Left" catchesPointer="false" /></Object>
          <Use template="UI/Common/Switch" name="Toggle_Show" rect="left top 250 296 82 56"><Toggle isOn="false" /></Use>
          <Object name="Txt_Answer" rect="right top 60 296 290 56"><Label text="It is “lamp”." size="22" color="#5c4636" align="Right" catchesPointer="false" /><UITxt /></Object>
          <Use template="UI/Common/Button" name="Btn_Enter" rect="center bottom 0 50 300 72"><Object name="Txt_Label"><Label text="Come in" /></Object></Use>
        </Object>
        """;

    /// <summary>
    /// Enter serves both the button and the phrase field's Submitted, while Submitted in the name
    /// field only moves the focus on. CheckText gives 0 for a name that passes, so the answer at 0
    /// is shown when the name is good but the phrase is not; the entries after it count from 1 and
    /// answer the other results. The variable form is declared at the top and set in start, so that
    /// Enter, written before start, can use it.
    /// </summary>
    private const string OfficeScript = """
        local form
        local answers = { [0] = "Not quite. Try “lamp”.", "Not with that sign.", "Who is it, please?", "That is rather long." }

        local function Enter()
          local check = form.InputField_Name.self:CheckText(20)
          if check == 0 and form.InputField_Phrase.self:GetText() == "lamp" then
            Panels():Open("UI/Crew/Crew", form.InputField_Name.self:GetText())
          else
            form.Txt_Answer:SetText(answers[check])
          end
        end

        Functions.Login_Group_Form_Btn_Enter_Click = Enter

        function Functions.Login_Group_Form_Toggle_Show_Toggle(_, isOn) form.InputField_Phrase.self:ShowPassword(isOn) end

        function Behaviour.start()
          form = View.Group_Form
          form.InputField_Name.self.Input.Submitted:Add(function() form.InputField_Phrase.self:FocusInputField() end)
          form.InputField_Phrase.self.Input.Submitted:Add(Enter)
          form.InputField_Name.self:FocusInputField()
        end
        """;

    /// <summary>
    /// A train's row comes from its index alone: 13 gives 01:05 and, as 91 % 5 + 1 = 2, The Glass
    /// Flats. The hour is floored because the format needs a whole number. Each town goes to
    /// SetClickParam and comes back as the second argument of the click function. The function
    /// deserialize needs a name, since Lua cannot join nil to a string. The function update fills
    /// the list once, and sets isFilled first so that a failing call is not repeated in each frame.
    /// </summary>
    private const string RoomScript = """
        local isLit = true
        local towns = { "Ferrow", "The Glass Flats", "Pinewatch", "Deepcut", "Saltlamp" }

        function Functions.Crew_Group_Towns_StaticGrid_Towns_SetGrid(cell, index)
          cell.Btn_Town.Txt_Label:SetText(towns[index])
          cell.Btn_Town.self:SetClickParam(towns[index])
        end

        function Functions.Crew_Group_Towns_StaticGrid_Towns_Item_Btn_Town_Click(_, town) View.Txt_Title:SetText("A ticket to " .. town .. ".") end

        function Functions.Crew_Group_Trains_NewScrollGrid_Trains_SetGrid(cell, index)
          cell.Txt_Train:SetText(string.format("%02d:%02d   %s", math.floor(index / 12) % 24, index % 12 * 5, towns[index * 7 % #towns + 1]))
        end

        function Functions.Crew_Group_Guest_Btn_Light_Click()
          isLit = not isLit
          View.Group_Guest.SkelSecondMode_Guest:SetActiveAllEffects(isLit)
        end

        function Functions.Crew_Group_Bell_Btn_Bell_Click(bell)
          PlaySound("bell_heal")
          View.Group_Bell.Txt_Bell:SetText("Ding")
          View.self:SelectPlayAnim(bell, "ring", function() View.Group_Bell.Txt_Bell:SetText("It has rung.") end)
        end

        function Functions.Crew_Btn_Back_Click() Panels():GoBack() end

        -- A figure with what belongs to it, from a template of its own
        local function Invite()
          local guest = View.Group_Guest.SkelSecondMode_Guest
          guest:SetTemplate("UI/Stage/Guest")
          guest:SetData("skeletons/large/tam", "stand", true)
          View.self:LoadSplitTemplateDefaultRes(guest.Owner, View.self)
        end

        function Behaviour.deserialize(name)
          Invite()
          View.Txt_Title:SetText("Good evening, " .. name .. ".")
          View.Group_Towns.StaticGrid_Towns.self:RefreshAllElement()
        end

        -- This kind of list knows its window's size only when it has started.
        local isFilled
        function Behaviour.update()
          if isFilled then return end
          isFilled = true
          View.Group_Trains.NewScrollGrid_Trains.grid.self:SetDataCount(500, true)
        end
        """;

    /// <summary>
    /// Not a const, because Box has to run to make the text. Towns repeats its item five times for
    /// the five names in the script. The trains' window of 330 holds five rows of 60 with 6 after
    /// each, and the seven items leave two over for rows that come into view while scrolling.
    /// </summary>
    private static readonly string Room = $"""
        <Object name="Txt_Title" rect="left top 160 36 1200 64"><Label size="33" isBold="true" color="#fff4d6" align="Left" outlineWidth="4" catchesPointer="false" /><UITxt /></Object>
        <Use template="UI/Common/IconButton" name="Btn_Back" rect="left top 40 34 68 76"><Object name="Icon"><Image sprite="ui/arrow_left" /></Object></Use>
        {Box("Towns", "Where to?", 0, """
            <Object name="StaticGrid_Towns" rect="stretch top 30 84 30 330">
              <UIStaticGrid /><ListLayout />
              <Object name="Item" rect="left top 520 66" repeat="5">
                <UIGroup />
                <Use template="UI/Common/Link" name="Btn_Town" rect="left top 520 60"><Object name="Txt_Label"><Label size="25" align="Left" /></Object></Use>
              </Object>
            </Object>
            """)}
        {Box("Trains", "Five hundred trains", 1, """
            <Object name="NewScrollGrid_Trains" rect="stretch top 30 84 30 330">
              <UIScrollGridNew /><GridControllerNew cellSize="520 60" spacing="0 6" />
              <ScrollView content="Viewport/Grid" viewport="Viewport" />
              <Object name="Viewport" rect="fill">
                <HitArea /><Mask softness="0 16 0 16" />
                <Object name="Grid" rect="left top 520 330" pivot="0 1">
                  <Object name="Item" rect="left top 520 60" repeat="7">
                    <UIGroup />
                    <Object name="Txt_Train" rect="fill"><Label size="25" align="Left" color="#fff4d6" catchesPointer="false" /><UITxt /></Object>
                  </Object>
                </Object>
              </Object>
            </Object>
            """)}
        {Box("Film", "A film", 2, """
            <Object name="Video_Film" rect="center middle 0 -24 960 540" scale="0.54">
              <VideoPlayer /><UIVideo resPath="video/departure" />
              <Object name="Picture" rect="fill"><RawImage catchesPointer="false" /></Object>
            </Object>
            """)}
        {Box("Lamp", "A lamp", 3, """
            <Object name="Sprite_Lamp" rect="center middle 0 -20 0 0" scale="200"><SpriteRenderer /><UISprite resPath="icons/lamp" /></Object>
            """)}
        {Box("Guest", "A guest", 4, """
            <Object name="SkelSecondMode_Guest" rect="center bottom -80 36 0 0"><UISkelSecondMode /></Object>
            <Use template="UI/Common/ButtonBlue" name="Btn_Light" rect="right bottom 30 30 170 72"><Object name="Txt_Label"><Label text="Light" /></Object></Use>
            """)}
        {Box("Bell", "A bell", 5, """
            <Object name="Btn_Bell" rect="center middle 0 0 170 170">
              <Image catchesPointer="true" /><ButtonExtension /><UIBtn resPath="icons/bell" animatorControllerPath="UI/Stage/Bell" /><Animator /><UIAnimator />
            </Object>
            <Object name="Txt_Bell" rect="center bottom 0 40 400 40"><Label text="Pull it." size="25" align="Middle" color="#b9c3e2" catchesPointer="false" /><UITxt /></Object>
            """)}
        """;

    /// <summary>
    /// The glow stands apart from the skeleton, under Figure_effect. The script's isLit begins as
    /// true, so the first click on the Light button turns the effects off.
    /// </summary>
    private const string Guest = """
        <Object name="Guest">
          <Object name="Figure"><SkeletonRenderer scale="0.34" /></Object>
          <Object name="Figure_effect">
            <Object name="Img_Glow" rect="center 0 130 420 420"><Image color="#ffcf73" catchesPointer="false" /><UIImg resPath="scene/glow" /></Object>
          </Object>
        </Object>
        """;

    /// <summary>
    /// The swings shrink from 18 through -16, 10 and -5, and both begin and end at 0, so the bell
    /// leaves its rest and returns to it without a jump. The event at 0.8 falls on the state's end,
    /// when the movement is over. The script plays the state by the name ring.
    /// </summary>
    private const string Ring = """
        { "states": {
          "rest": { "length": 1 },
          "ring": { "length": 0.8, "tracks": { "": { "rotation": [[0, 0], [0.1, 18], [0.3, -16], [0.5, 10], [0.65, -5], [0.8, 0]] } }, "events": [[0.8, "SetAnimatorCallBack"]] }
        } }
        """;

    protected override void OnCreated()
    {
        base.OnCreated();
        Board.LoadData();
        // The template and the animation are registered before a panel opens, since the room's
        // script names the one and its markup the other.
        PanelBoard.AddTemplate("UI/Stage/Guest", Guest);
        PanelBoard.AddAnimation("UI/Stage/Bell", Ring);
        // The data knows the music of two screens with these names.
        var panels = (UIManager)CBus.Instance.GetManager("UIManager")!;
        foreach (var (name, parts, script) in new[] { ("Crew", Room, RoomScript), ("Login", Office, OfficeScript) })
        {
            var panel = Board.Open(name, Place + parts, script);
            // The url has to equal what the scripts pass to Open: Crew becomes UI/Crew/Crew.
            panel.url = $"UI/{name}/{name}";
            // Both panels are hidden here, or they would show over each other; the call to Open
            // after the loop brings up the first.
            panel.SetActive(false);
            panels.Keep(panel.url, panel);
        }
        panels.Open("UI/Login/Login");
    }

    /// <summary>
    /// Sets three boxes to a row, 620 apart across and 464 down, which leaves gaps of 20: index 4
    /// lies at 660, 594. The script reaches a box as Group_ followed by its name. The parts go in
    /// as they are, so they must be well-formed markup.
    /// </summary>
    private static string Box(string name, string title, int index, string parts) => $"""
        <Object name="Group_{name}" rect="left top {40 + index % 3 * 620} {130 + index / 3 * 464} 600 444">
          <UIGroup /><Image sprite="ui/panel" kind="Sliced" />
          <Object name="Title" rect="stretch top 30 24 30 40"><Label text="{title}" size="24" isBold="true" color="#ffcf73" align="Left" catchesPointer="false" /></Object>
          {parts}
        </Object>
        """;
}
