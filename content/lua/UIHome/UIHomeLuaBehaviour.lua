local View = require "UIHome/UIHomeView"
local Arrange = require "UIHome/Arrange"
local Closer = require "UIHome/Closer"
local Invite = require "UIHome/Invite"
local Clothes = require "UIHome/Clothes"
local Minding = require "UIHome/Minding"
local Picnic = require "UIHome/Picnic"

local Behaviour, Functions = {}, {}

-- The room that is shown, counted from the engine
local room = 1

local function Coach(index) return GetCA(Home.Data().rooms[index].coach) end

-- Where the camera stands before a room
local function Middle(index)
  local shown = Home.Manager():GetRoom(index - 1)
  return shown.model.LocalPosition.x + shown:GetSize() / 2
end

-- The coaches in the small train at the top
local buttons = Numbered(View.Group_Bar.Group_Train, "Btn_Coach")

local function ShowBar()
  local bar, coach = View.Group_Bar, Coach(room)
  bar.Group_Header.Txt_Title:SetText(coach.name)
  for index, button in ipairs(buttons) do
    button.self:SetActive(index <= #Home.Data().rooms)
    if index <= #Home.Data().rooms then button.Img_Icon:SetSprite(Coach(index).iconPath) end
    button.Img_Coach:SetSprite(index == room and "home/strip/coach_chosen" or "home/strip/coach")
  end
  ShowCurrencies(bar)
  View.Group_Look.Btn_Left:SetActive(room < #Home.Data().rooms)
  View.Group_Look.Btn_Right:SetActive(room > 1)
  bar.Group_Header.Txt_Line:SetText(Text("Coaches/Comfort", Home.Comfort(room)))
  View.Group_Stove.self:SetActive(Home.Has(room, FindRecord("TagFactory", "暖和")))
  Lamps.Light(room)
end

-- The action that releases a person who waits until the words are read, and the time when it runs anyway
local waiting, patience

local function HideWords()
  View.Group_Words.self:SetActive(false)
  local goOn = waiting
  waiting = nil
  if goOn then goOn() end
end

-- The piece that the words are about, for a closer look
local about

-- The heights between which words cover neither a face nor the coach's roof
local lowest, highest = 85, 175

-- Half the width of the words, which are larger in upright windows
local function HalfWidth() return 170 * View.Group_Words.self.Owner.LocalScale.x end

-- How far to either side the middle of the words may lie
local function Reach() return 930 - HalfWidth() end

local function ShowWords(x, y, name, text, piece)
  local words = View.Group_Words
  about = piece
  words.Btn_Closer.self:SetActive(piece ~= nil)
  words.Btn_Mind.self:SetActive(piece ~= nil and Jobs.Fits(piece))
  words.self:SetActive(true)
  words.self:SetAnchoredPosition(CS.Engine.Vector2(math.max(-Reach(), math.min(Reach(), x)), math.min(highest, y - 75)))
  words.Txt_Name:SetText(name)
  words.Txt_Words:SetText(text)
end

-- Lifts the words about a piece over what somebody says there. They don't come down again while they are read.
local function KeepClear()
  local words = View.Group_Words.self
  local x, y, half, gap = words:GetAnchoredPositionX(), words:GetAnchoredPositionY(), HalfWidth(), 8
  words:SetAnchoredPositionY(Home.Manager():GetTalkTop(x - half, x + half, y - gap) + gap)
end

local shownMode

-- The modes that show nothing but the room
local bare = { Pure = true, Picnic = true, Talk = true }

-- The modes in which the camera moves so that the coach's name would no longer be on its plate
local roaming = { Arrange = true, Closer = true }

local function ShowPanels(mode)
  shownMode = mode
  for _, own in ipairs { "Look", "Arrange", "Closer", "Guests", "Clothes", "Minding" } do View["Group_" .. own].self:SetActive(own == mode) end
  View.Group_Bar.self:SetActive(not bare[mode])
  View.Group_Bar.Group_Train.self:SetActive(mode ~= "Closer")
  for _, button in ipairs(buttons) do SetUsable(button.self, mode == "Look") end
  View.Txt_Sign:SetActive(not roaming[mode])
  View.Btn_Enough:SetActive(mode == "Pure")
  HideWords()
end

local function ShowLook() ShowPanels "Look" end

-- Whether the camera is on its way to another coach, and what to do there. Nothing may be about the coach that it leaves.
local isGliding, atArrival

local function WhenThere(action)
  if isGliding then atArrival = action else action() end
end

-- The depth at which the coaches' name plates lie
local plates = -12.2

local function ShowSign(index, x)
  View.Txt_Sign:SetText(Coach(index).name:upper())
  View.Txt_Sign:SetAnchoredPositionX(x)
end

-- While the camera moves, the sign lies on the plate of the coach that is nearest.
local function MoveSign()
  local home, nearest = Home.Manager(), 1
  local x = home.cam.Owner.LocalPosition.x
  for index = 2, #Home.Data().rooms do
    if math.abs(Middle(index) - x) < math.abs(Middle(nearest) - x) then nearest = index end
  end
  ShowSign(nearest, home:GetUIPosition(CS.Engine.Vector3(Middle(nearest), 0, plates)).x)
end

local function GoTo(index, seconds)
  room, isGliding, atArrival = index, seconds > 0, nil
  HideWords()
  local home, x = Home.Manager(), Middle(index)
  home.camRoom = index - 1
  if isGliding then
    home.cam._leftx, home.cam._rightx = math.min(x, home.cam._leftx), math.max(x, home.cam._rightx)
    home:HomeCameraMoveXTween(CS.Engine.Vector3(x, 0, 0), seconds, function()
      home:SetRange(x, x)
      isGliding = false
      if atArrival then atArrival() end
    end)
    -- This tween starts after the camera's, so it also runs after it in each frame.
    CS.Engine.Tweens.Value(0, 1, seconds, MoveSign, View.Txt_Sign.Owner)
  else
    home:SetRange(x, x)
    ShowSign(room, 0)
  end
  ShowBar()
end

local screen = {}

function screen.IsFree() return shownMode == "Look" and not isGliding end

function screen.Piece(...)
  if Arrange.isOn then Arrange.Piece(...) end
end

function screen.LetGo()
  HideWords()
  Arrange.HideButtons()
end

-- Shows what a piece of furniture says when the player looks at it: over the piece, or beside it if that is too tall. pos is its right edge.
function screen.Look(pos, ufid, id)
  if not screen.IsFree() or ufid == "" then return end
  HideWords()
  local piece = Home.Manager():GetFurnitureByUfid(ufid)
  local foot = piece.container.Position
  local top = Home.Manager():GetUIPosition(CS.Engine.Vector3(foot.x, foot.y + piece:GetSelfHeight(true), foot.z))
  local x, y = top.x, math.max(lowest, top.y + 15)
  if y > highest then
    local away = pos.x - x + HalfWidth() + 10
    x = x + (x + away < Reach() and away or -away)
  end
  ShowWords(x, y + 75, GetCA(id).name, GetCA(id).describe, piece)
end

-- Shows the words of a person, who waits meanwhile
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
  Ask(pos, 150, pet.name, Inspector.AskCat() or pet.des, goOn)
end

-- Tells a longer story of a person in the room.
function screen.Talk(paragraph, whenOver)
  ShowPanels "Talk"
  PlayStory(paragraph, function()
    ShowLook()
    whenOver()
  end)
end

function Behaviour.deserialize(first)
  Home.screen = screen
  local data, coaches, layouts = Home.Data(), {}, {}
  for index, entry in ipairs(data.rooms) do coaches[index], layouts[index] = entry.coach, entry.layout end
  Home.Manager():RefreshData(coaches, layouts)
  Home.Manager():RefreshRoomPileUpData()
  Home.Populate()
  Works.ShowAroundRooms()
  Home.Manager():OpenHome(0)
  Home.Board()
  Manager("HomeSceneManager"):InitEnvironment(FindRecord("HomeTrainSceneGroupFactory", GetCA(Journey.Land()).idCN), true)
  ShowLook()
  Arrange.HideButtons()
  GoTo(tonumber(first) or 1, 0)
end

function Behaviour.ondestroy() Home.screen = nil end

function Behaviour.quit()
  Arrange.Quit()
  Guests.KeepSeats()
end

-- What opens at some pieces after a closer look
local insides = {
  ["留声机与箱子"] = function()
    HideWords()
    View.self:RegChildPanel("UI/Log/Log")
    Panels():Open("UI/Log/Log", "Records")
  end,
  ["衣柜"] = function()
    ShowPanels "Clothes"
    Clothes.Begin()
  end,
  ["双人野餐篮"] = function()
    ShowPanels "Picnic"
    Picnic.Begin(function()
      ShowLook()
      GoTo(room, 0)
    end)
  end,
}

function Functions.Home_Group_Words_Btn_Closer_Click()
  local piece = about
  if insides[piece.ca.idCN] then return insides[piece.ca.idCN]() end
  ShowPanels "Closer"
  View.Group_Closer.self:SetActive(false)
  Closer.Begin(piece, function() View.Group_Closer.self:SetActive(true) end)
end

function Functions.Home_Group_Words_Btn_Mind_Click()
  local piece = about
  ShowPanels "Minding"
  Minding.Begin(piece)
end

local function StepBack()
  -- Another "Back" would begin the camera's way anew.
  shownMode = nil
  View.Group_Closer.self:SetActive(false)
  Home.Manager():CamFocusEnd(ShowLook)
end

AddFunctions(Functions, Closer.Functions(StepBack, ShowBar))
AddFunctions(Functions, Minding.Functions(ShowLook))
AddFunctions(Functions, Clothes.Functions(ShowLook))

-- The way back from each mode. Neither a picnic nor a talk can be interrupted.
local ways = { Look = Home.Leave, Arrange = Arrange.Leave, Closer = StepBack, Pure = ShowLook, Guests = ShowLook, Clothes = ShowLook, Minding = ShowLook }

local function GoBack()
  if ways[shownMode] then ways[shownMode]() end
end

Functions.Home_Group_Bar_Group_Header_Btn_Back_Click = GoBack

-- Words have no button that closes them.
function Behaviour.escape()
  if View.Group_Words.self.Owner.ActiveSelf then HideWords() else GoBack() end
end

for index in ipairs(buttons) do
  Functions["Home_Group_Bar_Group_Train_Btn_Coach" .. index .. "_Click"] = function()
    if index ~= room then GoTo(index, 0.35 + 0.1 * math.abs(index - room)) end
  end
end

function Functions.Home_Group_Look_Btn_Left_Click() GoTo(room + 1, 0.45) end

function Functions.Home_Group_Look_Btn_Right_Click() GoTo(room - 1, 0.45) end

function Functions.Home_Group_Look_Btn_Invite_Click()
  ShowPanels "Guests"
  Invite.Show()
end

AddFunctions(Functions, Invite.Functions(function() return room end, ShowLook))

function Functions.Home_Group_Look_Btn_Paint_Click()
  Guests.KeepSeats()
  Works.Enter(room)
end

-- Shows only the room until the next click, wherever that is.
function Functions.Home_Group_Look_Btn_Look_Click() ShowPanels "Pure" end

Functions.Home_Btn_Enough_Click = ShowLook

function Behaviour.update()
  if waiting and (CS.Engine.Clock.Now > patience or CS.Engine.Input.ButtonPressed(0)) then HideWords() end
  if about and View.Group_Words.self.Owner.ActiveSelf then KeepClear() end
  if Arrange.isOn then Arrange.Step() end
  -- While a question holds the game, nobody walks and no steps are heard.
  if shownMode == "Look" and not CS.OEF.Instance.isSysPause then
    Guests.Welcome()
    Jobs.Step()
    Home.Step()
    Home.Tread(room)
  end
end

local function BeginArranging(drawer)
  WhenThere(function()
    ShowPanels "Arrange"
    Arrange.Begin(room, drawer, Middle(room))
  end)
end

function Functions.Home_Group_Look_Btn_Arrange_Click() BeginArranging "Shelf" end

function Functions.Home_Group_Look_Btn_Furniture_Click() BeginArranging "Sale" end

local function EndArranging()
  Home.Populate()
  Jobs.Resume()
  Inspector.Resume()
  ShowLook()
  GoTo(room, 0)
end

AddFunctions(Functions, Arrange.Functions(ShowBar, EndArranging))

return { Behaviour, nil, Functions }
