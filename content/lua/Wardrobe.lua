-- Clothes for the crew, drawn as skins of their skeletons. ServerData.home.worn stores what they wear.
local clothes = {
  { who = "芮恩", skeleton = "skeletons/wren", skin = "red_scarf", text = "Coaches/RedScarf" },
  { who = "塔姆", skeleton = "skeletons/tam", skin = "straw_hat", text = "Coaches/StrawHat" },
}

Wardrobe = { count = #clothes }

function Wardrobe.Get(index) return clothes[index] end

local function Worn() return Home.Data().worn end

local function IdOf(piece) return FindRecord("HomeCharacterFactory", piece.who) end

function Wardrobe.IsWorn(index) return Worn()[clothes[index].skin] == true end

-- Puts a piece of clothing on or takes it off, and stores that; people in the coaches change immediately.
function Wardrobe.Wear(index, isOn)
  local piece = clothes[index]
  Worn()[piece.skin] = isOn or nil
  PlayerData.Save()
  local people = Manager "HomeCharacterManager"
  people[isOn and "TakeOnSkin" or "TakeOffSkin"](people, IdOf(piece), piece.skeleton, piece.skin)
end

-- The clothes of a crew member, for the coaches
function Wardrobe.SkinsOf(id)
  for index, piece in ipairs(clothes) do
    if Wardrobe.IsWorn(index) and id == IdOf(piece) then
      return Json.encode { ["1"] = { { resPath = piece.skeleton, skinPath = piece.skin } } }
    end
  end
  return ""
end

-- Shows a figure in its clothes, and with the piece that is offered
function Wardrobe.Dress(thing, offered, own)
  local skeleton = (thing:GetBelow(CS.Engine.SkeletonGraphic, true) or thing:GetBelow(CS.Engine.SkeletonRenderer, true)).Skeleton
  skeleton.Skin = own and own ~= "" and skeleton.Data:FindSkin(own) or nil
  for index, piece in ipairs(clothes) do
    local skin = (index == offered or Wardrobe.IsWorn(index)) and skeleton.Data:FindSkin(piece.skin)
    if skin then skeleton.Skin = skin end
  end
end

-- Shows somebody on a screen, standing there in his clothes: those that he wears, or else a skin of his own
function Wardrobe.Show(figure, skeleton, stance, offered, skin)
  figure:SetData(skeleton, stance)
  Wardrobe.Dress(figure.Owner, offered, skin)
end

-- Dresses those who fight or stand on a platform. Their figures are named after them.
function Wardrobe.DressFigures()
  for _, piece in ipairs(clothes) do
    local one = CS.Engine.World.Find(piece.who)
    if one then Wardrobe.Dress(one) end
  end
end
