-- Items of the bag, as screens show them

-- Gear records have their own picture, other items one in a separate record.
function ThingIcon(item)
  return item.iconPath and item.iconPath ~= "" and item.iconPath or GetCA(item.viewId).iconUrl
end

-- The currencies, by their names on screens
function Currencies()
  local money = Config()
  return { Oil = money.goldItemId, Glims = money.premiumItemId, Tickets = money.ticketItemId }
end

-- Fills each UI/Common/Currency that a view has, such as its Group_Oil
function ShowCurrencies(view)
  for name, id in pairs(Currencies()) do
    local purse = view["Group_" .. name]
    if purse then
      purse.Img_Icon:SetSprite(ThingIcon(GetCA(id)))
      purse.Txt_Num:SetText(Digits(PlayerData.Num(id)))
    end
  end
end

-- Shows a price, { id =, num = }, on a button or card
function ShowPrice(view, price)
  view.Img_Money:SetSprite(ThingIcon(GetCA(price.id)))
  view.Txt_Price:SetText(Digits(price.num))
end

-- Where only pictures say what something is and what it costs, the pointer that rests on the widget reads it.
-- The price is { id =, num = }; without a name it stands alone.
function NameOnTip(widget, name, price)
  local cost = price and NameThings { price }
  widget:SetTip(name and cost and name .. " · " .. cost or name or cost)
end

-- Fills a UI/Common/Thing with { id =, num = }
function ShowThing(cell, row)
  local item = GetCA(row.id)
  cell.Img_Icon:SetSprite(ThingIcon(item))
  NameOnTip(cell.self, item.name)
  cell.Txt_Num:SetText(row.num > 1 and Digits(row.num) or "")
end

-- A list of { id =, num = } in words
function NameThings(rows)
  local names = {}
  for _, row in ipairs(rows) do names[#names + 1] = GetCA(row.id).name .. " ×" .. Digits(row.num) end
  return table.concat(names, Text("Chapter/And"))
end

-- What a piece of gear gives, such as "Attack +8   Health +20"
function GearStrength(item)
  local parts = {}
  for _, entry in ipairs { { "Crew/Attack", item.attack_SN }, { "Crew/Health", item.healthPoint_SN }, { "Crew/Defence", item.defence_SN } } do
    if (entry[2] or 0) > 0 then parts[#parts + 1] = Text(entry[1]) .. " +" .. Digits(entry[2]) end
  end
  return table.concat(parts, "   ")
end

-- What a piece of gear brings together with others of its set; nil for one without a set
function SetStrength(item)
  local set = GetCA(item.SetId)
  return set and GetCA(set.set2SkillId).description
end

local uses

-- What the crew and the shops want, by its id. Made once, since it takes a walk through many records.
local function Uses()
  if uses then return uses end
  uses = {}
  for _, good in ipairs(Records "CommodityFactory") do
    if good.recycleItem then uses[good.recycleItem] = "Bag/ToSell" end
  end
  for _, factory in ipairs { "AwakeFactory", "BreakthroughFactory" } do
    for _, step in ipairs(Records(factory)) do
      for _, row in ipairs(step.materialList) do uses[row.itemId] = "Bag/ToGrow" end
    end
  end
  return uses
end

-- Whether the crew take some of a thing for their steps
function IsToGrow(id) return Uses()[id] == "Bag/ToGrow" end

-- What a thing is for, in a plain line or two
local function Purpose(item)
  local money, strength = Config(), GearStrength(item)
  -- A scarf is a keepsake, not clothing, and the places of a crew member open one by one.
  if strength ~= "" then
    local level = Crew.WearableFrom(item)
    local lines = { GetCA(item.typeTag).tagName .. (level and " · " .. Text("Crew/StepLevel", level) or ""), strength, SetStrength(item) }
    return table.concat(lines, "\n")
  end
  if item.id == money.goldItemId then return Text "Bag/ForTheWay" end
  if item.id == money.premiumItemId or item.id == money.ticketItemId then return Text "Bag/ToPay" end
  if item.exchangeList and #item.exchangeList > 0 then return Text "Bag/ToOpen" end
  if item.mod == "潜能素材" then return Text "Bag/ToRead" end
  return Text(Uses()[item.id] or "Bag/ForPleasure")
end

-- What screens say about a thing, which may also be furniture
function ThingWords(item) return (item.des or item.describe or "") .. "\n\n<b>" .. Purpose(item) .. "</b>" end

function IsUsable(item)
  return item.exchangeList ~= nil and #item.exchangeList > 0 and PlayerData.Num(item.id) >= item.numRequired
end

-- Chooses one row of a list by its weights
local function Draw(rows)
  local sum = 0
  for _, row in ipairs(rows) do sum = sum + row.weight end
  local roll = math.random() * sum
  for _, row in ipairs(rows) do
    roll = roll - row.weight
    if roll < 0 then return row end
  end
  return rows[#rows]
end

-- Opens an item, or all of its kind at once where its record says so. Returns the contents.
function UseThing(item)
  local times = item.isBatch and math.floor(PlayerData.Num(item.id) / item.numRequired) or 1
  PlayerData.Give(item.id, -times * item.numRequired)
  local got = {}
  for _ = 1, times do
    for _, row in ipairs(item.useType == "Random" and { Draw(item.exchangeList) } or item.exchangeList) do
      PlayerData.Give(row.itemId, row.num)
      got[row.itemId] = (got[row.itemId] or 0) + row.num
    end
  end
  return got
end
