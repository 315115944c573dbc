-- Buying and selling. The player's data holds how many of each scarce good were bought, until the shops are refilled.
Shops = {}

Saves.Keep("bought", { day = "string" })

local function Today() return os.date("%Y-%m-%d", Now()) end

-- What was bought since the shops were refilled, which happens every morning
local function Bought()
  local data = PlayerData.ServerData
  if not data.bought or data.bought.day ~= Today() then data.bought = { day = Today() } end
  return data.bought
end

-- How many of a good are left, or nil if it is unlimited
function Shops.Left(good)
  return good.purchase and math.max(0, good.purchaseNum - (Bought()[tostring(good.id)] or 0)) or nil
end

-- The price of a good as { { id =, num = } … }, or what the shop pays for something that it buys
function Shops.Price(good)
  local price = {}
  for _, row in ipairs(good.moneyList or good.recycleMoneyList) do price[#price + 1] = { id = row.moneyID, num = row.moneyNum } end
  return price
end

-- The contents of a good. The first purchase may include extras.
function Shops.Contents(good)
  if good.recycleItem then return { { id = good.recycleItem, num = good.commodityNum } } end
  local isFirst = good.firstGifts and good.firstGiftsNum > 0 and PlayerData.IsNew("good" .. good.id)
  local contents = {}
  for index, row in ipairs(good.commodityItemList) do
    contents[index] = { id = row.id, num = row.num + (isFirst and index == 1 and good.firstGiftsNum or 0) }
  end
  return contents
end

function Shops.CanTrade(good)
  if good.recycleItem then return PlayerData.CanPay(Shops.Contents(good)) end
  return Shops.Left(good) ~= 0 and PlayerData.CanPay(Shops.Price(good))
end

-- Buys a good, or sells one that the shop takes. Returns what the player receives, or nil.
function Shops.Trade(good)
  if not Shops.CanTrade(good) then return nil end
  local price, contents = Shops.Price(good), Shops.Contents(good)
  if good.recycleItem then price, contents = contents, price end
  PlayerData.Pay(price)
  if good.purchase then Bought()[tostring(good.id)] = (Bought()[tostring(good.id)] or 0) + 1 end
  for _, row in ipairs(contents) do PlayerData.Give(row.id, row.num) end
  PlayerData.See("good" .. good.id)
  if not good.recycleItem then PlayerData.Did("Shop") end
  return contents
end
