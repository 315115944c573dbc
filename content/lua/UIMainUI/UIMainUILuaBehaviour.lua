local View = require "UIMainUI/UIMainUIView"

local Behaviour, Functions = {}, {}
local time, messageEnds = 0, 0

-- What the crew says of places that can't be visited yet
local answers = {
  Journey = "The line to Ferrow is still being laid. Bruno is counting the sleepers.",
  Battle = "The lamps for Pinewatch are not trimmed yet.",
  Crew = "The crew is at breakfast. All of it, all at once.",
  Home = "The coaches are being swept. Mind the bucket.",
  Bag = "The bag is empty, and proud of it.",
  Shop = "Back in five minutes, says the sign. It has said so since spring.",
  Notices = "No notices. The cat sleeps on the board.",
}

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

for place, answer in pairs(answers) do
  Functions["MainUI_Group_Frame_Btn_" .. place .. "_Click"] = function() Say(answer) end
end

function Functions.MainUI_Group_Frame_Btn_Leave_Click()
  PlayerData.ClearLua()
  CS.CBus.Instance:ChangeScene("Login")
end

return { Behaviour, nil, Functions }
