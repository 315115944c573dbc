local View = require "UIMainUI/UIMainUIView"

local Behaviour, Functions = {}, {}
local time, messageEnds = 0, 0

local places = { "Journey", "Battle", "Crew", "Home", "Bag", "Shop", "Notices" }

local function Say(text)
  local message = View.Group_Frame.Group_Message
  message.self:SetActive(true)
  message.Txt_Message:SetText(text)
  messageEnds = time + 4
end

function Behaviour.deserialize(text)
  View.Group_Frame.Group_Player.Txt_Name:SetText(PlayerData.name)
end

function Behaviour.update()
  time = time + 1 / 60
  View.Group_Scene.Img_Glow:SetAlpha(0.86 + 0.06 * math.sin(time * 11) * math.sin(time * 6.1))
  if messageEnds > 0 and time > messageEnds then
    messageEnds = 0
    View.Group_Frame.Group_Message.self:SetActive(false)
  end
end

-- None of the places can be visited yet.
for _, place in ipairs(places) do
  Functions["MainUI_Group_Frame_Btn_" .. place .. "_Click"] = function() Say(Text("MainUI/No" .. place)) end
end

function Functions.MainUI_Group_Frame_Btn_Leave_Click()
  PlayerData.ClearLua()
  Travel("Login", "Saltlamp", "Viaduct")
end

return { Behaviour, nil, Functions }
