local View = require "UITestLevel/UITestLevelView"

local Behaviour, Functions = {}, {}

local function Show()
  View.Btn_Speed.Txt_Times:SetText("×" .. CS.GameSetting.Instance.processSpeed)
end

function Behaviour.deserialize()
  Show()
  View.Btn_Speed.self:SetActive(false)
end

-- It comes with the battle's own screen.
function Behaviour.update()
  local battle = Manager("BattleUIManager", true)
  View.Btn_Speed.self:SetActive(battle ~= nil and battle.battleUI ~= nil and battle.battleUI.IsShown and not battle.battleUI.IsDark)
end

function Functions.TestLevel_Btn_Speed_Click()
  CS.GameSetting.Instance.processSpeed = CS.GameSetting.Instance.processSpeed % 2 + 1
  Show()
end

return { Behaviour, nil, Functions }
