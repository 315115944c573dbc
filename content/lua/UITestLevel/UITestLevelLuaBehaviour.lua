local View = require "UITestLevel/UITestLevelView"

local Behaviour, Functions = {}, {}

local function Show()
  View.Btn_Speed.Txt_Times:SetText("×" .. CS.GameSetting.Instance.processSpeed)
end

function Behaviour.deserialize() Show() end

function Functions.TestLevel_Btn_Speed_Click()
  CS.GameSetting.Instance.processSpeed = CS.GameSetting.Instance.processSpeed % 2 + 1
  Show()
end

return { Behaviour, nil, Functions }
