local View = require "UIEatery/UIEateryView"
local Meal = require "UIEatery/Meal"

local Behaviour, Functions = {}, {}

local store

-- How dark the screen is, and whether the player is inside, leaving, or has left
local dark, isInside, isLeaving, isGone = 0, false, false, false

local function Store() return Manager "HomeStationStoreManager" end

local function Oil() return Config().goldItemId end

local function ShowMenu()
  View.Group_Menu.self:SetActive(true)
  ShowCurrencies(View)
  for place = 1, 3 do View.Group_Menu["Btn_Dish" .. place].self:SetActive(place <= #store.dishList) end
  for place, dish in ipairs(store.dishList) do
    local button = View.Group_Menu["Btn_Dish" .. place]
    button.Img_Dish:SetSprite(dish.iconPath)
    button.Txt_Name:SetText(dish.name)
    button.Txt_Price:SetText(Digits(dish.oil))
    NameOnTip(button.self, nil, { id = Oil(), num = dish.oil })
    SetUsable(button.self, PlayerData.Num(Oil()) >= dish.oil)
  end
end

local function GoIn()
  isInside = true
  Guests.Scatter()
  Store():Create(store.roomId, store.id)
  Store():Load(store.templateId)
end

local function GoOut()
  if not isInside then return end
  isInside = false
  Meal.Break()
  Store():QuitStationStore()
end

function Behaviour.deserialize()
  store = Stores.Here()
  -- A change of scene doesn't call disenable, which resets isInside.
  dark, isInside, isLeaving, isGone = 0, false, false, false
  View.Group_Header.Txt_Title:SetText(store.name)
  View.Group_Header.Txt_Line:SetText(store.line)
  ShowMenu()
  PlaySound "door"
end

-- The room changes while it is dark.
function Behaviour.update()
  Meal.Watch()
  if isGone then return end
  dark = MoveVeil(View.Img_Veil, dark, isLeaving or not isInside)
  if dark < 1 then return end
  if isLeaving then
    isGone = true
    GoOut()
    Panels():GoHome()
  elseif not isInside then
    GoIn()
  end
end

function Behaviour.disenable() GoOut() end

for place = 1, 3 do
  Functions["Eatery_Group_Menu_Btn_Dish" .. place .. "_Click"] = function()
    local dish = store.dishList[place]
    local price = { { id = Oil(), num = dish.oil } }
    -- A slow frame may bring this press after the one that leads out.
    if isLeaving or not PlayerData.CanPay(price) then return end
    PlayerData.Pay(price)
    PlayerData.Did "Shop"
    ShowMenu()
    View.Group_Menu.self:SetActive(false)
    Meal.Begin(store, dish, function()
      ShowMenu()
      Wayside.Give(dish.food, "谢票", 1)
    end)
  end
end

function Functions.Eatery_Group_Header_Btn_Back_Click()
  if not isLeaving then PlaySound "door" end
  isLeaving = true
end

return { Behaviour, nil, Functions }
