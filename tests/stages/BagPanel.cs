namespace Stages;

/// <summary>A bag whose grid shows ten thousand things.</summary>
public static class BagPanel
{
    public const string Parts = """
        <Object name="Group_Bag" rect="center 1480 940">
          <UIGroup />
          <Image sprite="ui/panel" kind="Sliced" />
          <Object name="Icon" rect="left top 40 20 72 72"><Image sprite="icons/bag" /></Object>
          <Object name="Txt_Title" rect="left top 128 34 700 44">
            <Label text="Bag" size="33" isBold="true" align="Left" color="#fff4d6" />
            <UITxt />
          </Object>
          <Object name="Txt_Count" rect="right top 56 38 500 36">
            <Label size="22" align="Right" color="#b9c3e2" />
            <UITxt />
          </Object>
          <Object name="ScrollGrid_Items" rect="left top 40 108 1374 780">
            <UIScrollGrid />
            <GridController cellSize="186 184" spacing="12 12" />
            <ScrollView content="Viewport/Grid" viewport="Viewport" />
            <Object name="Viewport" rect="fill">
              <HitArea />
              <Mask softness="0 16 0 16" />
              <Object name="Grid" rect="left top 1374 780" pivot="0 1">
                <Object name="Item" rect="left top 186 184" repeat="42">
                  <UIGroup />
                  <Object name="Btn_Use" rect="fill">
                    <Image sprite="ui/panel_plain" kind="Sliced" />
                    <ButtonExtension hoverPart="Hover" pressedPart="../Img_Icon" />
                    <UIBtn />
                    <Object name="Hover" rect="fill" active="false">
                      <Image sprite="ui/panel_plain" kind="Sliced" color="#ffcf7350" material="UI/Common/Light" catchesPointer="false" />
                    </Object>
                  </Object>
                  <Object name="Img_Icon" rect="center top 0 18 96 96"><Image catchesPointer="false" /><UIImg /></Object>
                  <Object name="Txt_Name" rect="stretch bottom 10 22 10 34">
                    <Label size="20" align="Middle" color="#fff4d6" smallestSize="18" catchesPointer="false" />
                    <UITxt />
                  </Object>
                  <Object name="Txt_Many" rect="right top 16 78 90 34">
                    <Label size="26" isBold="true" align="Right" color="#ffcf73" outlineWidth="5" catchesPointer="false" />
                    <UITxt />
                  </Object>
                </Object>
              </Object>
            </Object>
            <Use template="UI/Common/Scrollbar" rect="right middle -24 0 14 760">
              <Scrollbar view=".." />
            </Use>
          </Object>
        </Object>
        """;

    public const string Script = """
        local kinds = { "oil", "wicks", "glims", "tickets", "leaf", "kettle", "bell", "lamp", "mail", "map", "clock", "star", "shield", "eye", "lock", "chair" }
        local names = { "Lamp oil", "Wicks", "Glims", "Tickets", "Mint leaf", "Kettle", "Bell", "Lamp", "Letter", "Map", "Clock", "Star", "Shield", "Eye", "Lock", "Armchair" }
        local count = 10000

        local function KindOf(index) return (index * 7 + math.floor(index / 16)) % #kinds + 1 end

        function Functions.Bag_Group_Bag_ScrollGrid_Items_SetGrid(cell, index)
          local kind = KindOf(index)
          cell.Img_Icon:SetSprite("icons/" .. kinds[kind])
          cell.Txt_Name:SetText(names[kind] .. " " .. index)
          cell.Txt_Many:SetText("×" .. (index * 31 % 97 + 1))
          cell.Btn_Use.self:SetClickParam(tostring(index))
        end

        function Functions.Bag_Group_Bag_ScrollGrid_Items_Item_Btn_Use_Click(button, index)
          View.Group_Bag.Txt_Count:SetText(names[KindOf(tonumber(index))] .. " " .. index)
        end

        function Behaviour.start()
          local grid = View.Group_Bag.ScrollGrid_Items.grid.self
          grid:SetDataCount(count)
          grid:RefreshAllElement()
          View.Group_Bag.Txt_Count:SetText(count .. " things")
        end
        """;
}
