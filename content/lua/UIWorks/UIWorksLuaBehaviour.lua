local View = require "UIWorks/UIWorksView"

local Behaviour, Functions = {}, {}

-- The visible coach, by its place behind the engine, and the paint in which it is shown
local coach, skin

local buttons, cards = Numbered(View, "Btn_Coach"), Numbered(View, "Group_Paint")

local function Trains() return Manager "HomeTrainManager" end

-- Rolls the train until the chosen coach stands in the middle
local function Roll(seconds)
  local trains = Trains()
  local shown = trains.trains[trains.trains.Count - 1 - coach]
  if not shown then return end
  local from, to = trains.trainTran.LocalPosition.x, -shown:GetPosition().x - shown.ca.skinSize / 2
  Manager("HomeCoachFactoryManager"):MoveTrain(seconds > 0 and from or to, to, seconds)
  -- The smoke began where the engine was created; it begins anew at her chimney.
  trains.trainTran:SetActive(false)
  trains.trainTran:SetActive(true)
end

local function Refresh()
  local oil = Config().goldItemId
  ShowCurrencies(View)
  local coaches = Works.Paints()
  for place, button in ipairs(buttons) do
    button.self:SetActive(coaches[place] ~= nil)
    button.Img_Chosen:SetActive(place == coach)
    if coaches[place] then button.Txt_Label:SetText(GetCA(coaches[place][1].coachType).tagName) end
  end
  for place, card in ipairs(cards) do
    local paint = coaches[coach][place]
    card.self:SetActive(paint ~= nil)
    if paint then
      card.Img_Coach:SetSprite(paint.iconPath)
      card.Txt_Name:SetText(paint.name)
      card.Txt_State:SetText(paint.id == Works.Worn(coach) and Text "Works/Worn" or Works.Owns(paint) and Text "Works/Owned" or Text("Works/Price", Digits(paint.oil)))
      card.Img_Chosen:SetActive(paint.id == skin.id)
    end
  end
  View.Btn_Buy.self:SetActive(not Works.Owns(skin))
  View.Btn_Buy.Txt_Price:SetText(Digits(skin.oil))
  NameOnTip(View.Btn_Buy.self, nil, { id = oil, num = skin.oil })
  SetUsable(View.Btn_Buy.self, PlayerData.Num(oil) >= skin.oil)
end

-- Shows the chosen coach in a paint, whether the player owns it or not
local function Try(paint)
  skin = paint
  local skins = Works.Train()
  skins[coach + 1] = paint.id
  Trains():LoadTrains(skins, 0)
  Roll(0)
  Refresh()
end

local function Turn(place)
  coach, skin = place, GetCA(Works.Worn(place))
  Trains():LoadTrains(Works.Train(), 0)
  Roll(1.1)
  Refresh()
end

local function Paint(isBought)
  Works.Wear(skin)
  CommonTips.Note { text = Text "Works/Done", icon = "icons/brush", isGain = isBought }
end

-- The room from which the player came
local room

local isThere = false

function Behaviour.deserialize(from)
  room = tonumber(from)
  coach = room or 1
  skin = GetCA(Works.Worn(coach))
  Refresh()
end

-- The train is created a little later than this panel.
function Behaviour.update()
  if isThere or Trains().trains.Count == 0 or not Trains().isOtherUse then return end
  isThere = true
  Roll(0)
end

for place in ipairs(buttons) do
  Functions["Works_Btn_Coach" .. place .. "_Click"] = function() Turn(place) end
end

for place in ipairs(cards) do
  Functions["Works_Group_Paint" .. place .. "_Btn_Try_Click"] = function()
    local paint = Works.Paints()[coach][place]
    if Works.Owns(paint) and paint.id ~= Works.Worn(coach) then
      skin = paint
      Paint()
    end
    Try(paint)
  end
end

function Functions.Works_Btn_Buy_Click()
  local price = { { id = Config().goldItemId, num = skin.oil } }
  if not PlayerData.CanPay(price) then return end
  PlayerData.Pay(price)
  PlayerData.Did "Shop"
  PlaySound "reward"
  Paint(true)
  Refresh()
end

function Functions.Works_Group_Header_Btn_Back_Click() Home.Enter(room) end

return { Behaviour, nil, Functions }
