/*
 * Shows two pagers that reuse a few cells for many pages: cards above, and scenes with moving
 * layers below. The markup in Parts sets the cell sizes, curves and cells; the script gives each
 * pager its number of pages and fills the cards. While the cards are dragged, the script's
 * handlers write the position into Txt_Page. OnCreated only opens the panel, so everything else
 * happens in the script.
 */
namespace Stages;

/// <summary>A pager that snaps to its pages, over one whose layers move against each other.</summary>
public sealed class PagesStage : PanelStage
{
    /// <summary>
    /// The cards are 270 wide with gaps of 20, so one begins every 290 and about five fit into the
    /// 1500 of the viewport; seven cells cover that with some to spare. The scenes are 400 wide, so
    /// four fill their viewport of 1600 and the fifth cell is the spare one. The curves are pairs
    /// of position and value: a card has scale 1 at 0 and 0.3 at 1, and a scene's alpha falls from
    /// 1 at 0 to 0 at 3 on either side.
    /// </summary>
    private const string Parts = """
        <Object name="Page_Cards" rect="center middle 0 90 1500 520">
          <UIPage />
          <PageController cellSize="270 480" spacing="20 0" scrollDirect="Horizontal" isSnap="true" scaleCurve="0 1, 1 0.3" alphaCurve="-4 0, 0 1, 4 0" />
          <ScrollView content="Viewport/Grid" viewport="Viewport" horizontal="true" vertical="false" />
          <Object name="Viewport" rect="left middle 0 0 1500 520">
            <HitArea />
            <Object name="Grid" rect="left top 1500 480" pivot="0 1">
              <Object name="Item" rect="left top 270 480" repeat="7">
                <UIGroup />
                <Object name="Group_Card" rect="center 224 320">
                  <UIGroup />
                  <Object name="Img_Glass" rect="fill"><Image catchesPointer="false" /><UIImg /></Object>
                  <Object name="Img_Art" rect="left top 17 17 190 161"><Image catchesPointer="false" /><UIImg /></Object>
                  <Object name="Txt_Name" rect="stretch top 10 184 10 28">
                    <Label size="19" isBold="true" align="Middle" color="#fff4d6" catchesPointer="false" />
                    <UITxt />
                  </Object>
                  <Object name="Txt_Text" rect="stretch top 18 224 18 76">
                    <Label size="18" align="Middle" color="#fff4d6" catchesPointer="false" />
                    <UITxt />
                  </Object>
                </Object>
              </Object>
            </Object>
          </Object>
        </Object>
        <Object name="Txt_Page" rect="center middle 0 -200 1500 40"><Label size="25" align="Left" color="#b9c3e2" /><UITxt /></Object>
        <Object name="NewPage_Scenes" rect="center bottom 0 60 1500 200">
          <UIPageNew />
          <PageControllerNew cellSize="400 200" scrollDirect="Horizontal" isSnap="true" alphaCurve="-3 0, 0 1, 3 0" />
          <ScrollView content="Viewport/Grid" viewport="Viewport" horizontal="true" vertical="false" />
          <Object name="Viewport" rect="left middle 0 0 1600 200">
            <HitArea />
            <Object name="Grid" rect="left top 1200 200" pivot="0 1">
              <Object name="Item" rect="left top 400 200" repeat="5">
                <UIGroup />
                <Object name="Layers" rect="center 300 170"><Mask />
                  <Object name="Back" rect="center 300 170"><Image sprite="ui/panel_plain" kind="Sliced" catchesPointer="false" /></Object>
                  <Object name="Middle" rect="center 260 120">
                    <Object name="House" rect="left middle 10 0 110 110"><Image sprite="icons/home" catchesPointer="false" /></Object>
                  </Object>
                  <Object name="Front" rect="center 260 120">
                    <Object name="Train" rect="right middle 20 0 96 96"><Image sprite="icons/journey" catchesPointer="false" /></Object>
                  </Object>
                </Object>
              </Object>
            </Object>
          </Object>
        </Object>
        """;

    /// <summary>
    /// Handlers are found by name, made of the panel, the pager and the event, so renaming "Pages"
    /// or "Page_Cards" means renaming them too. SetPage gets an index that counts from 1 and goes
    /// round the six cards: index 7 shows card 1, and index 40 shows card 4. It must set all four
    /// widgets, since a reused cell still holds its former card. The drag handlers get positions
    /// from 0 and add 1 for the reader; in Lua + binds tighter than .., so page 3 gives "Page 4".
    /// start sets the count before it refreshes and jumps, as both depend on it.
    /// </summary>
    private const string Script = """
        local cards = {
          { "borrowed_wick", "yellow", "Borrowed Wick", "Gain 2 energy.\nDraw 1 card." }, { "damp_wick", "black", "Damp Wick", "Cannot be played." },
          { "full_shovel", "red", "Full Shovel", "Hits the front\nfoe for 180." }, { "hold_the_light", "blue", "Hold the Light", "Shields the crew\nfor 120." },
          { "mark_the_dark", "purple", "Mark the Dark", "The marked foe\ntakes 30 more." }, { "tea_break", "green", "Tea Break", "Heals the crew\nfor 90." },
        }

        function Functions.Pages_Page_Cards_SetPage(cell, index)
          local card = cards[(index - 1) % #cards + 1]
          cell.Group_Card.Img_Art:SetSprite("cards/art_" .. card[1])
          cell.Group_Card.Img_Glass:SetSprite("cards/card_" .. card[2])
          cell.Group_Card.Txt_Name:SetText(card[3])
          cell.Group_Card.Txt_Text:SetText(card[4])
        end

        function Functions.Pages_Page_Cards_PageDragComplete(page) View.Txt_Page:SetText("Page " .. page + 1) end
        function Functions.Pages_Page_Cards_PageDrag(way) View.Txt_Page:SetText(string.format("%.2f", way + 1)) end

        function Behaviour.start()
          for name, count in pairs { Page_Cards = 40, NewPage_Scenes = 8 } do
            local pages = View[name].grid.self
            pages:SetDataCount(count)
            pages:RefreshAllElement()
            pages:LocatElementImmediate(3)
          end
        end
        """;

    protected override void OnCreated()
    {
        base.OnCreated();
        // The name "Pages" is also the first part of the handler names in the script.
        Board.Open("Pages", Place + Parts, Script);
    }
}
