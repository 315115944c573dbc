local View = require "UIShop/UIShopView"

local Behaviour, Functions = {}, {}

local stores, store = {}, nil
-- The goods of the store, the chosen one, and how many times it is traded at once
local goods, chosen, times = {}, 1, 1
local day

-- The item that gives a good its picture and name, unless the good has its own
local function Content(good) return GetCA(Shops.Contents(good)[1].id) end

local function Name(good) return good.commodityName ~= "" and good.commodityName or Content(good).name end

local function Icon(good) return good.commodityView ~= "" and good.commodityView or ThingIcon(Content(good)) end

-- What the button does, with the price of several at once
local function ShowTrade()
  local good, button = goods[chosen], View.Group_Window.Group_Detail.Btn_Trade
  local label = Text(good.recycleItem and "Shop/Sell" or Shops.Left(good) == 0 and "Shop/SoldOut" or "Shop/Buy")
  if times > 1 then
    local price = Shops.Price(good)[1]
    for name, id in pairs(Currencies()) do
      if id == price.id then label = Text("Shop/Several", label, times, name:lower(), Digits(price.num * times)) end
    end
  end
  button.Txt_Label:SetText(label)
  SetUsable(button.self, Shops.CanTrade(good))
  -- Quick presses buy several. What is sold may not come back soon, so even a slow double click sells once.
  button.self.Btn.clickIntervalTime = good.recycleItem and CS.Engine.PointerEvents.DoubleClickTime or 0.25
end

-- How many lie on the shelf, or how many are in one lot
local function Lot(good)
  local left, extra, num = Shops.Left(good), Shops.Extra(good), Shops.Contents(good)[1].num
  if left then return Text("Shop/Left", left) end
  if extra > 0 then return Text("Shop/FirstLot", Digits(num - extra), Digits(extra)) end
  return num > 1 and Text("Shop/Times", num) or ""
end

local function ShowDetail()
  local detail, good = View.Group_Window.Group_Detail, goods[chosen]
  detail.self:SetActive(good ~= nil)
  if not good then return end
  detail.Img_Icon:SetSprite(Icon(good))
  detail.Txt_Name:SetText(Name(good))
  detail.Txt_Kind:SetText(Lot(good))
  detail.Txt_Words:SetText(good.commodityFunction and good.commodityFunction ~= "" and good.commodityFunction or ThingWords(Content(good)))
  detail.Txt_Own:SetText(Text("Bag/Own", Digits(PlayerData.Num(Shops.Contents(good)[1].id))))
  local most = Shops.Most(good)
  detail.Slider_Times.self:SetActive(most > 1)
  detail.Slider_Times.self:SetMinAndMaxValue(1, math.max(1, most), true)
  detail.Slider_Times.self:SetSliderValue(1)
  times = 1
  ShowTrade()
end

local function Refresh()
  local window = View.Group_Window
  for name, id in pairs(Currencies()) do
    window["Txt_" .. name]:SetText(Digits(PlayerData.Num(id)))
  end
  window.ScrollGrid_Goods.grid.self:RefreshAllElement()
  ShowCells(window.StaticGrid_Stores.self, #stores)
  ShowDetail()
end

-- Shows a store, with the first good that the player can trade. What the crew need to grow is sold only where the player chooses it.
local function Enter(index)
  store, goods, chosen = index, {}, nil
  for place, row in ipairs(stores[index].shopList) do
    local good = GetCA(row.shopID)
    goods[place] = good
    if Shops.CanTrade(good) and not (good.recycleItem and IsToGrow(good.recycleItem)) then chosen = chosen or place end
  end
  chosen = chosen or 1
  local grid = View.Group_Window.ScrollGrid_Goods.grid.self
  grid:SetDataCount(#goods)
  Refresh()
  grid:MoveToTop()
end

-- Receives the name of the first shop, or nothing.
function Behaviour.deserialize(name)
  Log.Find("book_town")
  stores = Records("StoreFactory")
  local first = 1
  for index, each in ipairs(stores) do
    if each.idCN == name then first = index end
  end
  Enter(first)
end

-- The shops are refilled at midnight.
function Behaviour.update()
  if day ~= PlayerData.day then
    day = PlayerData.day
    Refresh()
  end
end

function Functions.Shop_Group_Window_StaticGrid_Stores_SetGrid(cell, index)
  cell.Btn_Enter.Img_Chosen:SetActive(index == store)
  cell.Btn_Enter.Txt_Label:SetText(stores[index].storeName)
  cell.Btn_Enter.Txt_Label:SetColor(index == store and "#3a1a0e" or "#fff4d6")
  cell.Btn_Enter.self:SetClickParam(tostring(index))
end

function Functions.Shop_Group_Window_StaticGrid_Stores_Item_Btn_Enter_Click(_, index) Enter(tonumber(index)) end

function Functions.Shop_Group_Window_ScrollGrid_Goods_SetGrid(cell, index)
  local good = goods[index]
  local price, num = Shops.Price(good)[1], Shops.Contents(good)[1].num
  cell.Img_Icon:SetSprite(Icon(good))
  cell.Txt_Name:SetText(Name(good))
  cell.Txt_Num:SetText(num > 1 and "×" .. Digits(num) or "")
  cell.Img_Chosen:SetActive(index == chosen)
  -- What the player lacks can't be sold either.
  cell.Img_SoldOut:SetActive(good.recycleItem and not Shops.CanTrade(good) or Shops.Left(good) == 0)
  cell.Btn_Look:SetClickParam(tostring(index))
  NameOnTip(cell.Btn_Look, nil, price)
  ShowPrice(cell, price)
  cell.Txt_Price:SetColor((good.recycleItem or PlayerData.CanPay { price }) and "#fff4d6" or "#ff8f7a")
end

function Functions.Shop_Group_Window_ScrollGrid_Goods_Item_Btn_Look_Click(_, index)
  chosen = tonumber(index)
  Refresh()
end

function Functions.Shop_Group_Window_Group_Detail_Slider_Times_Slider(_, value)
  times = math.floor(value)
  ShowTrade()
end

function Functions.Shop_Group_Window_Group_Detail_Btn_Trade_Click()
  local got = Shops.Trade(goods[chosen], times)
  if not got then return end
  PlaySound("reward")
  CommonTips.Got(got[1].id, got[1].num)
  Refresh()
end

function Functions.Shop_Group_Window_Btn_Close_Click() View.self:CloseUI() end

return { Behaviour, nil, Functions }
