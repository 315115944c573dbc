-- A closer look at a piece of furniture, and at what lives in it
local View = require("UIHome/UIHomeView").Group_Closer

local Closer = {}

local most = 6

-- The smallest view around a piece, by how much the view grows with the distance, and the fraction of it that the paper covers
local around, slope, paper = 4.74, 0.079, 0.2

local ufid, id, fish

local function ShowFish()
  local view = View.Group_Paper.Group_Fish
  local isTank = GetCA(id).idCN == "鱼缸"
  view.self:SetActive(isTank)
  if not isTank then return end
  local count = #Home.Fish(ufid)
  view.Txt_Line:SetText(count > 0 and Text("Coaches/SomeFish", count) or Text "Coaches/NoFish")
  for place, good in ipairs(fish) do
    local button, price = view["Btn_Fish" .. place], Shops.Price(good)[1]
    local kind = GetCA(Shops.Contents(good)[1].id)
    button.Img_Icon:SetSprite(kind.iconPath)
    ShowPrice(button, price)
    NameOnTip(button.self, kind.name, price)
    SetUsable(button.self, count < most and Shops.CanTrade(good))
  end
end

local function ShowGlass()
  local view = View.Group_Paper.Group_Glass
  view.self:SetActive(Lamps.Fits(id))
  for glass = 1, Lamps.count do view["Btn_Glass" .. glass].Img_Chosen:SetActive(glass == Lamps.Glass(ufid)) end
end

-- Whether a piece stands in front of another one, and is high enough to cover it. A rug covers nothing.
local function Covers(other, piece)
  local near, far = other.BoxBounds, piece.BoxBounds
  return other.ca.hasCollision and near.Max.z < far.Min.z and near.Max.y > far.Min.y
    and other.PosX < piece.PosX + piece.ca.x and piece.PosX < other.PosX + other.ca.x
end

-- Moves the camera to a piece, which shows beside the paper with its words
function Closer.Begin(piece, whenThere)
  ufid, id = piece.ufid, piece.ca.id
  fish = { GetCA(FindRecord("CommodityFactory", "鱼/金鱼")), GetCA(FindRecord("CommodityFactory", "鱼/蓝鱼")) }
  local record = GetCA(id)
  View.Group_Paper.Txt_Name:SetText(record.name)
  View.Group_Paper.Txt_Comfort:SetText(Text("Coaches/Comfort", record.comfort))
  View.Group_Paper.Txt_Words:SetText(record.describe)
  ShowFish()
  ShowGlass()
  -- A wide piece is looked at from further away, so that all of it fits beside the paper; and all from as high as in the room.
  local height = piece:GetSelfHeight(true) + around
  local whole = math.max(height, (piece.BoxBounds.Size.x + 2) * 0.8)
  local up = whole / slope * math.tan(math.rad(record.checkCameraRotationX))
  Home.Manager():CamFocusToFurniture(ufid, CS.Engine.Vector3(whole * 16 / 9 * paper / 2, up, (height - whole) / slope), 0.5, true, true, whenThere)
  -- This has hidden all other furniture.
  local hidden = Home.Manager():GetRoom(piece.roomIdx).hideFurniture
  for index = 0, hidden.Count - 1 do hidden[index]:SetActive(not Covers(hidden[index], piece)) end
end

function Closer.Functions(stepBack, changed)
  local functions = {}
  for place = 1, 2 do
    functions["Home_Group_Closer_Group_Paper_Group_Fish_Btn_Fish" .. place .. "_Click"] = function()
      if not Shops.CanTrade(fish[place]) then return end
      PlayerData.Pay(Shops.Price(fish[place]))
      PlayerData.Did "Shop"
      Home.AddFish(ufid, Shops.Contents(fish[place])[1].id)
      PlaySound "reward"
      ShowFish()
      changed()
    end
  end
  for glass = 1, Lamps.count do
    functions["Home_Group_Closer_Group_Paper_Group_Glass_Btn_Glass" .. glass .. "_Click"] = function()
      Lamps.Choose(ufid, glass)
      ShowGlass()
    end
  end
  functions.Home_Group_Closer_Group_Paper_Btn_Back_Click = stepBack
  return functions
end

return Closer
