-- What hangs in the wardrobe
local View = require("UIHome/UIHomeView").Group_Clothes.Group_Window

local Clothes = {}

-- Each card shows a figure that wears the card's piece.
local function Show()
  for index = 1, Wardrobe.count do
    local card, piece, isWorn = View["Group_Piece" .. index], Wardrobe.Get(index), Wardrobe.IsWorn(index)
    Wardrobe.Show(card.Skel_Figure, piece.skeleton, "dorm_stand", index)
    card.Txt_Name:SetText(Text(piece.text))
    card.Txt_Words:SetText(Text(piece.text .. "Words"))
    card.Txt_Likes:SetText(isWorn and Text "Coaches/Worn" or "")
    card.Btn_Invite.Txt_Label:SetText(Text(isWorn and "Coaches/TakeOff" or "Coaches/PutOn"))
  end
end

Clothes.Begin = Show

function Clothes.Functions(close)
  local functions = { Home_Group_Clothes_Group_Window_Btn_Close_Click = close }
  for index = 1, Wardrobe.count do
    functions["Home_Group_Clothes_Group_Window_Group_Piece" .. index .. "_Btn_Invite_Click"] = function()
      Wardrobe.Wear(index, not Wardrobe.IsWorn(index))
      Show()
    end
  end
  return functions
end

return Clothes
