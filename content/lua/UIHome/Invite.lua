-- Asking travellers aboard
local View = require("UIHome/UIHomeView").Group_Guests.Group_Window

local Invite = {}

local function Show()
  for index = 1, Guests.count do
    local card, guest = View["Group_Guest" .. index], Guests.Get(index)
    local isAboard, hasLeft = Guests.IsAboard(index), Guests.HasLeft(index)
    card.Skel_Figure:SetData(GetCA(FindRecord("HomeCharacterFactory", guest.record)).resDir, "dorm_stand")
    card.Txt_Name:SetText(Text(guest.text))
    card.Txt_Words:SetText(Text(guest.text .. "Words"))
    card.Txt_Likes:SetText(Text("Coaches/Likes", GetCA(Guests.Taste(index)).tagName))
    card.Btn_Invite.Txt_Label:SetText(Text(isAboard and "Coaches/Aboard" or hasLeft and "Coaches/Left" or "Coaches/LetIn"))
    SetUsable(card.Btn_Invite.self, not isAboard and not hasLeft)
  end
end

Invite.Show = Show

-- "room" returns the number of the visible room, counted from the engine.
function Invite.Functions(room, close)
  local functions = { Home_Group_Guests_Group_Window_Btn_Close_Click = close }
  for index = 1, Guests.count do
    functions["Home_Group_Guests_Group_Window_Group_Guest" .. index .. "_Btn_Invite_Click"] = function()
      close()
      Guests.Invite(index, room() - 1)
      CommonTips.Note { text = Text("Coaches/Comes", Text(Guests.Get(index).text)), icon = "icons/friends" }
    end
  end
  return functions
end

return Invite
