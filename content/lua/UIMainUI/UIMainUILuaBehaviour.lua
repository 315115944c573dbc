local View = require "UIMainUI/UIMainUIView"

local Behaviour, Functions = {}, {}

-- The width of the two bars when they are full
local levelWidth, errandWidth = 238, 278

local function ShowPlayer()
  local data, player = PlayerData.ServerData, View.Group_Player
  local progress = PlayerData.Progress()
  player.Txt_Name:SetText(data.name)
  player.Img_Badge:SetSprite(data.isMale == nil and "faces/marigold" or data.isMale and "faces/coat_straight" or "faces/coat_flared")
  player.Txt_Level:SetText(tostring(data.lv))
  player.Txt_Percent:SetText(math.floor(progress * 100) .. "%")
  player.Img_Level:SetActive(progress > 0)
  player.Img_Level:SetImgWidthAndHeight(math.max(12, levelWidth * progress), 12)
end

local function ShowLine()
  local station = GetCA(PlayerData.ServerData.station)
  View.Btn_Journey.Txt_Line:SetText(Text("MainUI/NextStop", GetCA(station.nextStationId).name, station.distance))
  View.Btn_Battle.Txt_Line:SetText(GetCA(Chapters.Next(Chapters.Main()).levelId).levelName)
end

local function ShowStore()
  local store = Stores.Here()
  View.Btn_Store.self:SetActive(store ~= nil)
  if not store then return end
  View.Btn_Store.Txt_Label:SetText(store.name)
  View.Btn_Store.Txt_Line:SetText(store.line)
end

local function Speak() View.Group_Platform.Group_Speech.Txt_Words:SetTweenContent(Greetings.Next()) end

local function ShowErrand()
  local errand, isDone = PlayerData.Errand()
  local plate, own = View.Btn_Errand, PlayerData.ServerData.errand.num
  plate.Img_Icon:SetSprite(errand.iconPath)
  plate.Txt_Name:SetText(errand.name)
  plate.Txt_Count:SetText(isDone and Text("MainUI/Reward") or own .. "/" .. errand.num)
  plate.Img_Done:SetActive(own > 0)
  plate.Img_Done:SetImgWidthAndHeight(math.max(12, errandWidth * own / errand.num), 12)
  -- Wren doesn't ask for what has been collected.
  if not isDone and Greetings.IsAbout "Errand" then Speak() end
end

-- Whether a hint points at a button. The lamp waits for its end, so that the platform asks for one thing at a time.
local isLed = false

local function ShowNews()
  local latest, doors, lit = Notices.list[1], News.Doors()
  View.Btn_Notices.Txt_Latest:SetText(latest and latest.left_titile)
  for _, door in ipairs(doors) do View["Btn_" .. door].Group_New.self:SetActive(door == lit and not isLed) end
end

local width

-- The plates below lie between Wren's boots and the boards. In wide windows they keep off the goods there; where the flowers leave no
-- room for both, the store's lies above the errand's. In upright windows Wren is too large to keep clear of.
local function PlacePlates()
  width = View.self.Owner.Rect.Width
  local isUpright = CS.Engine.Screen.IsUpright
  local isStacked = not isUpright and width < 1680
  local x = math.max(isUpright and 0 or 677, math.min(775, width - 1145)) - width
  View.Btn_Errand.self.Rect.AnchoredPosition = CS.Engine.Vector2(x, isStacked and 62 or 76)
  View.Btn_Store.self.Rect.AnchoredPosition = isStacked and CS.Engine.Vector2(x - 62, 160) or CS.Engine.Vector2(x + 430, 76)
end

local shown

local function Show()
  shown = PlayerData.changes
  ShowPlayer()
  ShowCurrencies(View)
  ShowLine()
  ShowStore()
  ShowErrand()
  ShowNews()
end

function Behaviour.deserialize()
  if not PlayerData.IsAboard() then PlayerData.Enter("") end
  Notices.Read()
  View.Group_Platform.Group_Speech.Txt_Words:SetText(Greetings.Next())
  Show()
  PlacePlates()
  Wardrobe.Dress(View.Group_Platform.Skel_Wren.Owner)
  if Journey.IsUnderWay() then
    Journey.Show()
  elseif not Journey.Resume() then
    PlaySound "main"
    Journey.Arrange()
  end
end

function Behaviour.disenable() Guests.Scatter() end

function Behaviour.update()
  if width ~= View.self.Owner.Rect.Width then
    PlacePlates()
    Guests.StandInSight()
  end
  local wasLed = isLed
  isLed = Panels():IsPanelOpened "UI/Guidance/Hint"
  if shown ~= PlayerData.changes or isLed ~= wasLed then Show() end
  -- While a question holds the game nobody walks on, so whoever came would stand in a heap.
  if not Journey.isArranged or CS.OEF.Instance.isSysPause then return end
  Guests.Cross()
  Staged.Watch()
end

function Functions.MainUI_Group_Platform_Btn_Wren_Click()
  Speak()
  View.Group_Platform.Skel_Wren:SetAction(math.random(2) == 1 and "talk" or "wave", false, true)
  View.Group_Platform.Skel_Wren:SetAction("stand", true, false)
end

function Functions.MainUI_Btn_Errand_Click() CommonTips.Errand() end

for _, screen in ipairs { "Crew", "Bag", "Shop", "Notices", "Settings", "Signin" } do
  Functions["MainUI_Btn_" .. screen .. "_Click"] = function()
    News.Look(screen)
    Panels():Open("UI/" .. screen .. "/" .. screen)
  end
end

function Functions.MainUI_Btn_Home_Click() Home.Enter() end

function Functions.MainUI_Btn_Store_Click() Stores.Enter() end

function Functions.MainUI_Btn_Wood_Click() Arena.Enter() end

function Functions.MainUI_Btn_Battle_Click() Chapters.Open(Chapters.Main().id) end

function Functions.MainUI_Btn_Journey_Click() Journey.Ask() end

return { Behaviour, nil, Functions }
