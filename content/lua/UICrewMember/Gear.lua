-- The page of a crew member for gear
local Page = require("UICrewMember/UICrewMemberView").Group_Page

local Gear = {}

local id
local chosen, pieces = 1, {}

local function PlaceTag(place) return GetCA(id).equipmentSlotList[place].tagID end

-- The gear in the bag for the chosen place
local function Find()
  pieces = {}
  for _, item in ipairs(Records("EquipmentFactory")) do
    if item.typeTag == PlaceTag(chosen) and PlayerData.Num(item.id) > 0 then pieces[#pieces + 1] = item end
  end
end

function Gear.Show(member)
  if id ~= member then id, chosen = member, 1 end
  Find()
  local view = Page.Group_Gear
  ShowCells(view.StaticGrid_Places.self, #GetCA(id).equipmentSlotList)
  view.ScrollGrid_Pieces.grid.self:SetDataCount(#pieces)
  view.ScrollGrid_Pieces.grid.self:RefreshAllElement()
  view.Txt_Empty:SetActive(#pieces == 0)
end

function Gear.Functions(refresh)
  local functions = {}

  function functions.CrewMember_Group_Page_Group_Gear_StaticGrid_Places_SetGrid(cell, index)
    local tag, worn = GetCA(PlaceTag(index)), Crew.Gear(id, index)
    local item = worn and GetCA(worn)
    local isOpen = Crew.IsOpen(id, index)
    cell.Img_Icon:SetSprite(item and ThingIcon(item) or isOpen and tag.icon or "icons/lock")
    cell.Img_Icon:SetColor(item and "#ffffff" or "#ffffff60")
    cell.Txt_Place:SetText(tag.tagName)
    cell.Txt_Name:SetText(item and item.name or Text("Crew/Nothing"))
    cell.Txt_Strength:SetText(item and GearStrength(item) or isOpen and "" or Text("Crew/AfterStep", Crew.StepName(id, Crew.OpensAt(id, index))))
    cell.Img_Chosen:SetActive(index == chosen)
    cell.Btn_Choose:SetClickParam(tostring(index))
  end

  function functions.CrewMember_Group_Page_Group_Gear_StaticGrid_Places_Item_Btn_Choose_Click(_, index)
    chosen = tonumber(index)
    refresh()
  end

  function functions.CrewMember_Group_Page_Group_Gear_ScrollGrid_Pieces_SetGrid(cell, index)
    local item = pieces[index]
    local isWorn, spare = Crew.Gear(id, chosen) == item.id, Crew.Spare(item.id)
    cell.Img_Icon:SetSprite(ThingIcon(item))
    cell.Txt_Name:SetText(item.name)
    cell.Txt_Strength:SetText(GearStrength(item))
    cell.Txt_Set:SetText(SetStrength(item) or "")
    cell.Btn_Wear.Txt_Label:SetText(isWorn and Text "Crew/TakeOff" or spare > 0 and Text "Crew/Wear" or Crew.WornBy(item.id))
    SetUsable(cell.Btn_Wear.self, isWorn or spare > 0 and Crew.IsOpen(id, chosen))
    cell.Btn_Wear.self:SetClickParam(tostring(index))
  end

  function functions.CrewMember_Group_Page_Group_Gear_ScrollGrid_Pieces_Item_Btn_Wear_Click(_, index)
    local item = pieces[tonumber(index)].id
    Crew.Wear(id, chosen, Crew.Gear(id, chosen) ~= item and item or nil)
    refresh()
  end

  return functions
end

return Gear
