local View = require "UITestLevel/UITestLevelView"
local Numbers = require "UITestLevel/Numbers"
local Hold = require "UITestLevel/Hold"
local Sand = require "UITestLevel/Sand"

local Behaviour, Functions = {}, {}

local function Show()
  View.Btn_Speed.Txt_Times:SetText("×" .. CS.GameSetting.Instance.processSpeed)
end

local function ShowNumbers()
  View.Group_Numbers.Txt_Energy:SetText(Text("Battle/Spent", Numbers.Spent()))
  View.Group_Numbers.Txt_Cards:SetText(Numbers.Lines())
end

local function ShowHold()
  local work, left = Hold.Step()
  View.Group_Hold.Img_Work:SetFilledImgAmount(work)
  View.Group_Hold.Img_Guarded:SetFilledImgAmount(left)
  View.Group_Hold.Img_Guarded:SetColor(left < Hold.low and "#f0563c" or "#9be08a")
end

local function ShowSand(glass)
  local group = View.Group_Sand
  group.self:SetActive(glass ~= nil)
  View.Group_Aim.self:SetActive(glass ~= nil)
  if not glass then return end
  local top, below, place = Sand.Of(glass)
  group.Txt_Top:SetText(top)
  group.Txt_Below:SetText(below)
  local object = group.self.Owner
  group.self:SetAnchoredPosition(object:GetAbove(CS.Engine.Canvas):ToLocal(object.Parent.Rect, place))
end

function Behaviour.deserialize(text)
  Lessons.Begin()
  Wardrobe.DressFigures()
  Works.ShowInFight()
  Plough.Show()
  Show()
  Hold.Begin()
  Sand.Begin()
  if Hold.Worker() then View.Group_Hold.Img_Face:SetSprite(GetCA(GetCA(Hold.Worker()).viewId).face) end
  View.Btn_Speed.self:SetActive(false)
  View.Group_Hold.self:SetActive(false)
  local isTest = text ~= nil and text ~= "" and not Json.decode(text).isHide
  View.Group_Numbers.self:SetActive(isTest)
  if isTest then
    Numbers.Begin(ShowNumbers)
    ShowNumbers()
  end
end

-- The panel opens together with the battle's own screen.
function Behaviour.update()
  local battle = Manager("BattleUIManager", true)
  local isShown = battle ~= nil and battle.battleUI ~= nil and battle.battleUI.IsShown and not battle.battleUI.IsDark and Manager("LevelManager").currentEnemyWave > 0
  -- The player's speed counts once its button shows. Before that the camera shows the place, at a pace of its own.
  if isShown and not View.Btn_Speed.self.Owner.ActiveSelf and PlayerData.ServerData.isFast then
    CS.GameSetting.Instance.processSpeed = 2
    Show()
  end
  View.Btn_Speed.self:SetActive(isShown)
  View.Group_Hold.self:SetActive(isShown and Hold.IsOn())
  -- The work also goes on while the crew cheer without the screen.
  if battle ~= nil and Hold.IsOn() then ShowHold() end
  ShowSand(isShown and Sand.Glass() or nil)
end

function Functions.TestLevel_Btn_Speed_Click()
  local game = CS.GameSetting.Instance
  game.processSpeed = game.processSpeed % 2 + 1
  PlayerData.ServerData.isFast = game.processSpeed == 2
  Show()
end

return { Behaviour, nil, Functions }
