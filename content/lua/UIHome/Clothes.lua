-- Trying on what hangs in the wardrobe
local View = require("UIHome/UIHomeView").Group_Clothes.Group_Window

local Clothes = {}

-- The piece of clothing that is only tried on
local tried

local function Show()
  for index = 1, Wardrobe.count do
    local card, piece, isWorn = View["Group_Piece" .. index], Wardrobe.Get(index), Wardrobe.IsWorn(index)
    Wardrobe.Show(card.Skel_Figure, piece.skeleton, "dorm_stand", tried)
    card.Txt_Name:SetText(Text(piece.text))
    card.Txt_Words:SetText(Text(piece.text .. "Words"))
    card.Txt_Likes:SetText(isWorn and Text "Coaches/Worn" or index == tried and Text "Coaches/Tried" or "")
    card.Btn_Invite.Txt_Label:SetText(Text(isWorn and "Coaches/TakeOff" or index == tried and "Coaches/KeepOn" or "Coaches/TryOn"))
  end
end

function Clothes.Begin()
  tried = nil
  Show()
end

function Clothes.Functions(close)
  local functions = { Home_Group_Clothes_Group_Window_Btn_Close_Click = close }
  for index = 1, Wardrobe.count do
    functions["Home_Group_Clothes_Group_Window_Group_Piece" .. index .. "_Btn_Invite_Click"] = function()
      local isWorn = Wardrobe.IsWorn(index)
      if isWorn or index == tried then
        Wardrobe.Wear(index, not isWorn)
        tried = nil
      else
        tried = index
      end
      Show()
    end
  end
  return functions
end

return Clothes
