-- Buying and selling. The player's data holds how many of each scarce good were bought, until the shops are refilled.
Shops = {}

Saves.Keep("bought", { day = "string" })

-- What was bought since the shops were refilled, which happens every morning
local function Bought()
  local data = PlayerData.ServerData
  if not data.bought or data.bought.day ~= PlayerData.Today() then data.bought = { day = PlayerData.Today() } end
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

-- How much more of its first thing a good has at the first purchase
function Shops.Extra(good) return good.firstGifts and PlayerData.IsNew("good" .. good.id) and good.firstGiftsNum or 0 end

-- The contents of a good, with the extra
function Shops.Contents(good)
  if good.recycleItem then return { { id = good.recycleItem, num = good.commodityNum } } end
  local contents = {}
  for index, row in ipairs(good.commodityItemList) do
    contents[index] = { id = row.id, num = row.num + (index == 1 and Shops.Extra(good) or 0) }
  end
  return contents
end

-- What the player gives for a good, and what he gets
local function Bargain(good)
  local price, contents = Shops.Price(good), Shops.Contents(good)
  if good.recycleItem then return contents, price end
  return price, contents
end

-- The largest number of times that a good is bought or sold at once. One press on the slider's end must not empty a purse.
local buysAtOnce, sellsAtOnce = 10, 99

-- How many times the player can trade a good now
function Shops.Most(good)
  local atOnce = good.recycleItem and sellsAtOnce or buysAtOnce
  local most = math.min(atOnce, Shops.Left(good) or atOnce)
  for _, row in ipairs((Bargain(good))) do
    if row.num > 0 then most = math.min(most, math.floor(PlayerData.Num(row.id) / row.num)) end
  end
  return most
end

function Shops.CanTrade(good) return Shops.Most(good) > 0 end

-- Buys a good once or several times, or sells one that the shop takes. Returns what the player receives in all, or nil.
function Shops.Trade(good, times)
  times = times or 1
  if times > Shops.Most(good) then return nil end
  local received = {}
  for _ = 1, times do
    local given, gotten = Bargain(good)
    PlayerData.Pay(given)
    if good.purchase then Bought()[tostring(good.id)] = (Bought()[tostring(good.id)] or 0) + 1 end
    for index, row in ipairs(gotten) do
      PlayerData.Give(row.id, row.num)
      received[index] = { id = row.id, num = row.num + (received[index] and received[index].num or 0) }
    end
    PlayerData.See("good" .. good.id)
    if not good.recycleItem then PlayerData.Did("Shop") end
  end
  return received
end
