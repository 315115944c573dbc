local View = require "UIHome/UIHomeView"

local Behaviour, Functions = {}, {}

local wallpaper, floor = 12600182, 12600176

-- The room that is shown, counted from the engine; whether it is being arranged; the piece whose buttons show
local room, isArranging, chosen = 1, false, nil
local shelf = {}

local function Coach(index) return GetCA(Home.Data().rooms[index].coach) end

-- Where the camera stands before a room
local function Middle(index)
  local shown = Home.Manager():GetRoom(index - 1)
  return shown.model.LocalPosition.x + shown:GetSize() / 2
end

local function ShowComfort()
  local comfort = 0
  local shown = Home.Manager():GetRoom(room - 1)
  for _, list in ipairs { shown.wallFurniture, shown.floorFurniture } do
    for index = 0, list.Count - 1 do comfort = comfort + (GetCA(list[index].ca.id).comfort or 0) end
  end
  View.Group_Bar.Group_Header.Txt_Line:SetText(Text("Coaches/Comfort", comfort))
end

local function ShowBar()
  local bar, coach = View.Group_Bar, Coach(room)
  bar.Group_Header.Txt_Title:SetText(coach.name)
  View.Txt_Sign:SetText(coach.name:upper())
  for index = 1, 4 do
    local button = bar.Group_Train["Btn_Coach" .. index]
    button.Img_Icon:SetSprite(Coach(index).iconPath)
    button.Img_Coach:SetSprite(index == room and "home/strip/coach_chosen" or "home/strip/coach")
  end
  local ids = GetCA(99900001, "ConfigFactory")
  for name, id in pairs { Oil = ids.goldItemId, Glims = ids.premiumItemId } do
    bar["Group_" .. name].Img_Icon:SetSprite(GetCA(GetCA(id).viewId).iconUrl)
    bar["Group_" .. name].Txt_Num:SetText(Digits(PlayerData.Num(id)))
  end
  View.Group_Look.Btn_Left:SetActive(room < #Home.Data().rooms)
  View.Group_Look.Btn_Right:SetActive(room > 1)
  ShowComfort()
end

-- Somebody who stays until his words have been read: what lets him go on, and when he has stayed long enough
local waiting, patience

local function HideWords()
  View.Group_Words.self:SetActive(false)
  local goOn = waiting
  waiting = nil
  if goOn then goOn() end
end

local function ShowWords(x, y, name, text)
  local words = View.Group_Words
  words.self:SetActive(true)
  words.self:SetAnchoredPosition(CS.Engine.Vector2(math.max(-760, math.min(760, x)), math.min(250, y)))
  words.Txt_Name:SetText(name)
  words.Txt_Words:SetText(text)
end

local function ShowPanels(mode)
  isArranging = mode == "Arrange"
  View.Group_Bar.self:SetActive(mode ~= "Pure")
  View.Group_Look.self:SetActive(mode == "Look")
  View.Txt_Sign:SetActive(mode == "Look")
  View.Group_Arrange.self:SetActive(isArranging)
  HideWords()
end

local function GoTo(index, seconds)
  room = index
  HideWords()
  View.Txt_Sign:SetActive(seconds == 0)
  local home, x = Home.Manager(), Middle(index)
  home.camRoom = index - 1
  if seconds == 0 then
    home:SetRange(x, x)
  else
    home.cam._leftx, home.cam._rightx = math.min(x, home.cam._leftx), math.max(x, home.cam._rightx)
    home:HomeCameraMoveXTween(CS.Engine.Vector3(x, 0, 0), seconds, function()
      home:SetRange(x, x)
      View.Txt_Sign:SetActive(not isArranging)
    end)
  end
  ShowBar()
end

-- The shelf: what the player owns and hasn't placed
local function ShowShelf()
  shelf = {}
  for ufid, id in pairs(Home.Data().stored) do shelf[#shelf + 1] = { ufid = ufid, id = id } end
  table.sort(shelf, function(a, b) return tonumber(a.ufid) < tonumber(b.ufid) end)
  View.Group_Arrange.Txt_Empty:SetActive(#shelf == 0)
  local grid = View.Group_Arrange.ScrollGrid_Store.grid.self
  grid:SetDataCount(#shelf)
  grid:RefreshAllElement()
end

-- The piece whose buttons show has a line around it.
local function Choose(ufid)
  chosen = ufid
  Home.Manager().cam.renderSceneObject = ufid and Home.Manager():GetFurnitureByUfid(ufid).view or nil
end

local function HideButtons()
  Choose(nil)
  View.Group_Arrange.Group_Piece.self:SetActive(false)
end

local function Store(ufid, id)
  if ufid ~= "" then Home.Data().stored[ufid] = id end
end

local screen = {}

-- A piece was taken or moved: its buttons go with it
function screen.Piece(pos, type, ufid)
  if not isArranging or type == wallpaper or type == floor then return end
  Choose(ufid)
  local buttons = View.Group_Arrange.Group_Piece
  buttons.self:SetActive(true)
  -- Not over the shelf
  buttons.self:SetAnchoredPosition(CS.Engine.Vector2(pos.x, math.max(pos.y - 74, -304)))
  local piece = Home.Manager():GetFurnitureByUfid(ufid)
  buttons.Btn_Turn.self:SetActive((GetCA(piece.ca.id).turnedSkin or -1) > 0)
end

function screen.LetGo()
  HideWords()
  HideButtons()
end

-- Somebody looks at a piece: it has something to say for itself
function screen.Look(pos, ufid, id)
  if isArranging or ufid == "" then return end
  HideWords()
  ShowWords(pos.x, pos.y + 60, GetCA(id).name, GetCA(id).describe)
end

-- Somebody is asked who he is, and stays where he is meanwhile
local function Ask(pos, height, name, text, goOn)
  HideWords()
  ShowWords(pos.x, pos.y + height, name, text)
  waiting, patience = goOn, CS.Engine.Clock.Now + 5
end

function screen.Crew(id, goOn)
  local one = Manager("HomeCharacterManager"):GetCharacterById(id)
  local person = GetCA(FindRecord("UnitFactory", one.ca.idCN))
  Ask(Home.Manager():GetUIPosition(one.view.LocalPosition), 400, person.name, person.spName, goOn)
end

function screen.Guest(pos, index, goOn)
  local text = Guests.TextOf(index)
  Ask(pos, 400, Text(text), Text(text .. "Words"), goOn)
end

function screen.Pet(pos, _, goOn)
  local pet = GetCA(FindRecord("HomeCharacterFactory", "煤球"))
  Ask(pos, 120, pet.name, pet.des, goOn)
end

function Behaviour.deserialize()
  Home.screen = screen
  local data, coaches, layouts = Home.Data(), {}, {}
  for index, entry in ipairs(data.rooms) do coaches[index], layouts[index] = entry.coach, entry.layout end
  Home.Manager():RefreshData(coaches, layouts)
  Home.Manager():OpenHome(0)
  Home.Board()
  Manager("HomeSceneManager"):InitEnvironment(FindRecord("HomeTrainSceneGroupFactory", "静默里的松林"), true)
  ShowPanels "Look"
  HideButtons()
  GoTo(1, 0)
end

function Behaviour.ondestroy() Home.screen = nil end

function Functions.Home_Group_Bar_Group_Header_Btn_Back_Click()
  if isArranging then
    Functions.Home_Group_Arrange_Btn_Undo_Click()
  else
    Home.Leave()
  end
end

for index = 1, 4 do
  Functions["Home_Group_Bar_Group_Train_Btn_Coach" .. index .. "_Click"] = function()
    if not isArranging and index ~= room then GoTo(index, 0.35 + 0.1 * math.abs(index - room)) end
  end
end

function Functions.Home_Group_Look_Btn_Left_Click() GoTo(room + 1, 0.45) end

function Functions.Home_Group_Look_Btn_Right_Click() GoTo(room - 1, 0.45) end

function Functions.Home_Group_Look_Btn_Furniture_Click() CommonTips.Note { text = Text("Coaches/NoFurniture"), icon = "icons/shop" } end

function Functions.Home_Group_Look_Btn_Invite_Click() CommonTips.Note { text = Text("Coaches/NoInvite"), icon = "icons/friends" } end

-- Nothing but the room, until the next click
local isPure = false

function Functions.Home_Group_Look_Btn_Look_Click()
  ShowPanels "Pure"
  isPure = false
end

function Behaviour.update()
  if waiting and (CS.Engine.Clock.Now > patience or CS.Engine.Input.ButtonPressed(0)) then HideWords() end
  if not isArranging then Guests.Welcome() end
  if View.Group_Bar.self.Owner.ActiveSelf or not CS.Engine.Input.ButtonReleased(0) then return end
  if isPure then ShowPanels "Look" end
  isPure = true
end

-- What the player owned before, to put it all back
local before

function Functions.Home_Group_Look_Btn_Arrange_Click()
  before = Json.encode(Home.Data())
  local home, x = Home.Manager(), Middle(room)
  -- The camera keeps before the middle of the coach while it bends over the floor.
  home:SetCameraTypeStr("Floor")
  home:DesignMode()
  home:SetRange(x, x)
  home:SetCameraTypeStr("")
  home:SetCameraType("Floor", true, true)
  ShowPanels "Arrange"
  HideButtons()
  ShowShelf()
end

local function Finish()
  Home.Manager():FreeMode()
  ShowPanels "Look"
  GoTo(room, 0)
end

function Functions.Home_Group_Arrange_Btn_Undo_Click()
  PlayerData.ServerData.home = Json.decode(before)
  Home.Manager():LoadJson(room - 1, Home.Data().rooms[room].layout)
  Finish()
end

function Functions.Home_Group_Arrange_Btn_Done_Click()
  if Home.Manager():RefreshTiles(room - 1, false) then
    CommonTips.Note { text = Text("Coaches/Blocked"), isBad = true }
    return
  end
  Home.Data().rooms[room].layout = Home.Manager():GetRoomJson(room - 1)
  PlayerData.Save()
  Finish()
  CommonTips.Note { text = Text("Coaches/Saved"), icon = "icons/chair" }
end

function Functions.Home_Group_Arrange_ScrollGrid_Store_SetGrid(cell, index)
  local piece = GetCA(shelf[index].id)
  cell.Img_Icon:SetSprite(piece.iconPath)
  cell.Txt_Name:SetText(piece.name)
  cell.Btn_Take:SetClickParam(tostring(index))
end

function Functions.Home_Group_Arrange_ScrollGrid_Store_Item_Btn_Take_Click(_, index)
  local piece = shelf[tonumber(index)]
  local type = GetCA(piece.id).type
  -- What was there before goes to the shelf.
  local covering = type == wallpaper and Home.Manager():GetRoom(room - 1).wallFur or type == floor and Home.Manager():GetRoom(room - 1).floorFur or nil
  local old = covering and covering.ca.id
  Home.Data().stored[piece.ufid] = nil
  HideButtons()
  Store(Home.Manager():AddFurniture(room - 1, piece.id, piece.ufid, true), old)
  ShowShelf()
  ShowComfort()
end

function Functions.Home_Group_Arrange_Group_Piece_Btn_Turn_Click()
  local piece = Home.Manager():GetFurnitureByUfid(chosen)
  local turned = GetCA(piece.ca.id).turnedSkin
  Home.Manager():ChangeFurnitureSkin(room - 1, chosen, piece.SkinId == turned and 0 or turned)
end

function Functions.Home_Group_Arrange_Group_Piece_Btn_Store_Click()
  local ids = {}
  local piece = Home.Manager():GetFurnitureByUfid(chosen)
  ids[chosen] = piece.ca.id
  for index = 0, piece.furGroup.Count - 1 do ids[piece.furGroup[index].ufid] = piece.furGroup[index].ca.id end
  Home.Manager().selectFurniture = piece
  for _, ufid in pairs(Json.decode(Home.Manager():RemoveSelectFurniture(room - 1))) do Store(ufid, ids[ufid]) end
  Home.Manager():ReleaseSelectFurniture()
  HideButtons()
  ShowShelf()
  ShowComfort()
end

return { Behaviour, nil, Functions }
