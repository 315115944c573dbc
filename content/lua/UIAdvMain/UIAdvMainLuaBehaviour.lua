local View = require "UIAdvMain/UIAdvMainView"

local Behaviour, Functions = {}, {}

function Behaviour.deserialize()
  View.Group_Over.self:SetActive(false)
  Arena.onOver = function()
    PlaySound("defeat")
    View.Group_Over.self:SetActive(true)
  end
end

function Functions.AdvMain_Btn_Leave_Click() Arena.Leave() end

function Functions.AdvMain_Group_Over_Group_Paper_Btn_Again_Click() Arena.Enter() end

function Functions.AdvMain_Group_Over_Group_Paper_Btn_Home_Click() Arena.Leave() end

return { Behaviour, nil, Functions }
