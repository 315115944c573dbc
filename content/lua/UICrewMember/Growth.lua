-- The page of a crew member for steps of the ladder and reading
local Page = require("UICrewMember/UICrewMemberView").Group_Page

local Growth = {}

local id
local levelWidth = 244

local function ShowLevel()
  local view, role, progress = Page.Group_Growth, Crew.Role(id), PlayerData.Progress(Crew.Role(id))
  view.Txt_Level:SetText(Text("Crew/LevelOf", role.lv, Crew.Step(id).levelMax))
  view.Img_Level:SetActive(progress > 0)
  view.Img_Level:SetImgWidthAndHeight(math.max(12, levelWidth * progress), 12)
end

local function ShowStep()
  local view, step = Page.Group_Growth.Group_Step, Crew.NextStep(id)
  view.Btn_Up.self:SetActive(step ~= nil)
  view.Img_Icon:SetSprite(step and step.icon or "icons/star")
  view.Txt_Name:SetText(step and step.name or Crew.Step(id).desc)
  view.Txt_Words:SetText(step and step.words .. "\n" .. Text("Crew/LevelsTo", step.levelMax) or Text("Crew/Top"))
  ShowCells(view.StaticGrid_Costs.self, step and #step.costs or 0)
  if step then
    view.Btn_Up.Txt_Label:SetText(Crew.Role(id).lv < step.level and Text("Crew/StepLevel", step.level) or Text("Crew/StepUp"))
    SetUsable(view.Btn_Up.self, Crew.CanStepUp(id))
  end
end

function Growth.Show(member)
  id = member
  ShowLevel()
  ShowStep()
  ShowCells(Page.Group_Growth.StaticGrid_Talents.self, #GetCA(id).talentList)
  ShowCells(Page.Group_Growth.StaticGrid_Books.self, #Crew.Reading())
end

local function StateOf(talent, place)
  local role = Crew.Role(id)
  local known = role.talents or 0
  if place <= known then return Text("Crew/Known") end
  if talent.awakeLv > (role.step or 0) then return Text("Crew/AfterStep", Crew.StepName(id, talent.awakeLv + 1)) end
  return place == known + 1 and Text("Crew/Reading", role.read or 0, talent.exp) or Text("Crew/Later")
end

local function Tell(learnt)
  for _, talent in ipairs(learnt) do
    CommonTips.Note { text = Text("Crew/NowKnows", GetCA(id).EnglishName, talent.desc), icon = talent.path, isGain = true }
  end
end

function Growth.Functions(refresh, cheer)
  local functions = {}

  function functions.CrewMember_Group_Page_Group_Growth_Group_Step_StaticGrid_Costs_SetGrid(cell, index)
    local cost = Crew.NextStep(id).costs[index]
    local own = PlayerData.Num(cost.id)
    ShowThing(cell, cost)
    cell.Txt_Num:SetText(Digits(own) .. "/" .. cost.num)
    cell.Txt_Num:SetColor(own < cost.num and "#ff8f7a" or "#fff4d6")
  end

  function functions.CrewMember_Group_Page_Group_Growth_Group_Step_Btn_Up_Click()
    if not Crew.CanStepUp(id) then return end
    local learnt = Crew.StepUp(id)
    PlaySound("reward")
    cheer("victory")
    CommonTips.Note { text = Text("Crew/WentUp", GetCA(id).EnglishName), icon = "icons/star", isGain = true }
    Tell(learnt)
    refresh()
  end

  function functions.CrewMember_Group_Page_Group_Growth_StaticGrid_Talents_SetGrid(cell, index)
    local talent = GetCA(GetCA(id).talentList[index].talentId)
    cell.Img_Icon:SetSprite(talent.path)
    cell.Txt_Words:SetText(talent.desc)
    cell.Txt_State:SetText(StateOf(talent, index))
    cell.Img_Known:SetActive(index <= (Crew.Role(id).talents or 0))
  end

  function functions.CrewMember_Group_Page_Group_Growth_StaticGrid_Books_SetGrid(cell, index)
    local book = Crew.Reading()[index]
    cell.Img_Icon:SetSprite(ThingIcon(book))
    cell.Txt_Num:SetText(Digits(PlayerData.Num(book.id)))
    local canRead = Crew.CanRead(id, book)
    cell.Img_Icon:SetColor(canRead and "#ffffff" or "#ffffff60")
    cell.Btn_Read.Txt_Label:SetText(Text("Crew/Read", book.exp))
    cell.Btn_Read.Txt_Label:SetColor(canRead and "#fff4d6" or "#a3abc6")
    SetUsable(cell.Btn_Read.self, canRead)
    cell.Btn_Read.self:SetClickParam(tostring(index))
    NameOnTip(cell.Btn_Read.self, book.name)
  end

  function functions.CrewMember_Group_Page_Group_Growth_StaticGrid_Books_Item_Btn_Read_Click(_, index)
    local learnt = Crew.Read(id, Crew.Reading()[tonumber(index)])
    PlaySound(#learnt > 0 and "reward" or "page")
    if #learnt > 0 then cheer("wave") end
    Tell(learnt)
    refresh()
  end

  return functions
end

return Growth
