-- What the crew have learnt and what they wear. In the player's data each member has lv and exp, the step of the ladder,
-- the known talents, the progress towards the next one, and the gear by its place.
Crew = {}

local places = 3

-- Whether this version has somebody among the crew
function Crew.Knows(id) return Saves.Knows(id, "UnitFactory") and GetCA(tonumber(id)).mod == "玩家角色" end

Saves.Keep("roles", { { lv = "number" } }, function(roles, later)
  Saves.Sift(roles, later, "roles", Crew.Knows)
  for id, role in pairs(roles) do
    role.gear = type(role.gear) == "table" and role.gear or {}
    Saves.Sift(role.gear, role, "laterGear", function(_, item) return Saves.Knows(item, "EquipmentFactory") end)
    -- What an update has left without a place is in the bag.
    for place, item in pairs(role.gear) do
      if not Crew.Fits(tonumber(id), tonumber(place), GetCA(item)) then role.gear[place] = nil end
    end
  end
end)

local function Role(id) return PlayerData.ServerData.roles[tostring(id)] end

Crew.Role = Role

-- The crew's levels on average
function Crew.Average()
  local sum, count = 0, 0
  for _, role in pairs(PlayerData.ServerData.roles) do sum, count = sum + role.lv, count + 1 end
  return sum / count
end

-- The level of the crew as a whole
function Crew.Level() return math.floor(Crew.Average()) end

-- The number of a member's step, from 0. A later version may have more steps.
local function Reached(id) return math.min(#GetCA(id).awakeList - 1, Role(id).step or 0) end

-- A member's step of the ladder, which limits the level and the places for gear
function Crew.Step(id) return GetCA(GetCA(id).awakeList[Reached(id) + 1].awakeId) end

-- What the next step requires and brings; nil on the highest one
function Crew.NextStep(id)
  local person, place = GetCA(id), (Role(id).step or 0) + 2
  local step, gain = person.awakeList[place], person.breakthroughList[place]
  if not step or not gain then return nil end
  step, gain = GetCA(step.awakeId), GetCA(gain.breakthroughId)
  local costs, byItem = {}, {}
  for _, list in ipairs { step.materialList, gain.materialList } do
    for _, row in ipairs(list) do
      if byItem[row.itemId] then
        byItem[row.itemId].num = byItem[row.itemId].num + row.num
      else
        byItem[row.itemId] = { id = row.itemId, num = row.num }
        costs[#costs + 1] = byItem[row.itemId]
      end
    end
  end
  return { level = step.level, levelMax = step.levelMax, name = gain.name, icon = gain.path, words = gain.desc, costs = costs }
end

-- What a step brings, which is also its name
function Crew.StepName(id, number) return GetCA(GetCA(id).breakthroughList[number].breakthroughId).name end

function Crew.CanStepUp(id)
  local step = Crew.NextStep(id)
  return step ~= nil and Role(id).lv >= step.level and PlayerData.CanPay(step.costs)
end

local function StepMark(id) return "step " .. id .. " " .. (Role(id).step or 0) end

-- Whether a member can take a step at which the player hasn't looked yet
function Crew.HasNewStep(id) return PlayerData.IsNew(StepMark(id)) and Crew.CanStepUp(tonumber(id)) end

function Crew.SeeStep(id)
  if Crew.CanStepUp(id) then PlayerData.See(StepMark(id)) end
end

-- Whether there is something new about a member
function Crew.HasNews(id) return PlayerData.IsNew(id) or Crew.HasNewStep(id) end

-- The next talent that a member reads for, or nil
function Crew.NextTalent(id)
  local row = GetCA(id).talentList[(Role(id).talents or 0) + 1]
  return row and GetCA(row.talentId)
end

local function IsWithinReach(id, talent) return talent ~= nil and talent.awakeLv <= (Role(id).step or 0) end

-- Gives a member all talents whose price in reading is reached: a whole book may teach several.
local function Understand(id)
  local role, learnt, talent = Role(id), {}, Crew.NextTalent(id)
  while IsWithinReach(id, talent) and (role.read or 0) >= talent.exp do
    role.read, role.talents = role.read - talent.exp, (role.talents or 0) + 1
    learnt[#learnt + 1], talent = talent, Crew.NextTalent(id)
  end
  return learnt
end

-- Experience and reading that waited for this step count at once. Returns the talents that come with it.
function Crew.StepUp(id)
  if not Crew.CanStepUp(id) then return {} end
  PlayerData.Pay(Crew.NextStep(id).costs)
  Role(id).step = (Role(id).step or 0) + 1
  local learnt = Understand(id)
  Crew.Learn(id, 0)
  return learnt
end

-- Adds experience from a fight. Returns the number of levels gained.
function Crew.Learn(id, exp)
  return PlayerData.Rise(Role(id), exp, Crew.Step(id).levelMax)
end

-- Whether experience waits for the next step of the ladder: enough for another level. Fighters who aren't crew have no ladder.
function Crew.Waits(id)
  return Role(id) ~= nil and PlayerData.Progress(Role(id)) == 1 and Crew.NextStep(id) ~= nil
end

-- The books that teach talents, the thinnest first
function Crew.Reading()
  local books = {}
  for _, row in ipairs(Config().velocrestSourceMaterialList) do books[#books + 1] = GetCA(row.sourceMaterialId) end
  return books
end

function Crew.CanRead(id, book) return IsWithinReach(id, Crew.NextTalent(id)) and PlayerData.Num(book.id) > 0 end

-- Lets a member read one book. Returns the talents that it taught.
function Crew.Read(id, book)
  if not Crew.CanRead(id, book) then return {} end
  PlayerData.Give(book.id, -1)
  Role(id).read = (Role(id).read or 0) + book.exp
  local learnt = Understand(id)
  PlayerData.Save()
  return learnt
end

-- The id of a member's gear at a place, or nil
function Crew.Gear(id, place) return Role(id).gear and Role(id).gear[tostring(place)] end

function Crew.IsOpen(id, place) return place <= Crew.Step(id).equipmentSlotIndex end

-- Whether a member can wear a piece at a place
function Crew.Fits(id, place, item)
  local slot = GetCA(id).equipmentSlotList[place]
  return slot ~= nil and slot.tagID == item.typeTag and Crew.IsOpen(id, place)
end

-- The step on which a place for gear opens
function Crew.OpensAt(id, place)
  for number, row in ipairs(GetCA(id).awakeList) do
    if place <= GetCA(row.awakeId).equipmentSlotIndex then return number end
  end
end

-- The level from which somebody can wear a piece; nil if somebody can already
function Crew.WearableFrom(item)
  local level
  for _, id in ipairs(Squads.Everybody()) do
    for place, row in ipairs(GetCA(id).equipmentSlotList) do
      if row.tagID == item.typeTag then
        if Crew.IsOpen(id, place) then return end
        level = math.min(level or math.huge, GetCA(GetCA(id).awakeList[Crew.OpensAt(id, place)].awakeId).level)
      end
    end
  end
  return level
end

-- The names of those who wear a piece
local function Wearers(item)
  local names = {}
  for id, role in pairs(PlayerData.ServerData.roles) do
    for _, worn in pairs(role.gear or {}) do
      if worn == item then names[#names + 1] = GetCA(tonumber(id)).EnglishName end
    end
  end
  return names
end

-- How many of a piece aren't worn
function Crew.Spare(item) return PlayerData.Num(item) - #Wearers(item) end

-- Who wears a piece, in words; nil for nobody
function Crew.WornBy(item)
  local names = Wearers(item)
  return #names > 0 and Text("Crew/Worn", table.concat(names, Text "Chapter/And")) or nil
end

-- Puts on a piece, or takes off the present one if the piece is nil
function Crew.Wear(id, place, item)
  if item and (Crew.Spare(item) <= 0 or not Crew.IsOpen(id, place)) then return end
  local role = Role(id)
  role.gear = role.gear or {}
  role.gear[tostring(place)] = item
  PlayerData.Save()
end

local function HasRoom(id, item)
  for place = 1, places do
    if Crew.Fits(id, place, item) and not Crew.Gear(id, place) then return true end
  end
end

-- What would make somebody stronger at once, in words: gear or a book from the bag, or a step of the ladder. Nil if there is nothing.
function Crew.Advice()
  local function Unused(item) return Text("Battle/Lesson", item.name, Text "Battle/Unused") end
  for _, id in ipairs(Squads.Everybody()) do
    for _, item in ipairs(Records "EquipmentFactory") do
      if Crew.Spare(item.id) > 0 and HasRoom(id, item) then return Unused(item) end
    end
    for _, book in ipairs(Crew.Reading()) do
      if Crew.CanRead(id, book) then return Unused(book) end
    end
    if Crew.CanStepUp(id) then return Text("Battle/Lesson", GetCA(id).EnglishName, Text "Battle/CanStep") end
  end
end

-- The place whose gear carries a member's gifts in a fight: the first one in use, or else the first place
local function Carrier(id)
  for place = 1, places do
    if Crew.Gear(id, place) then return place end
  end
  return 1
end

-- A member in the form that the program expects: the levels of skills, the level, and each piece of gear with its level and engravings.
-- Gifts are skills that go with the gear.
local function Build(id, gifts)
  local role, carrier = Role(id), gifts and #gifts > 0 and Carrier(id)
  local numbers = { 1, 1, 1, role.lv, Reached(id), role.talents or 0, 0 }
  for place = 1, places do
    numbers[#numbers + 1] = Crew.Gear(id, place) or place == carrier and FindRecord("EquipmentFactory", "口袋") or -1
    numbers[#numbers + 1] = 1
    for engraving = 1, 6 do
      numbers[#numbers + 1], numbers[#numbers + 2] = place == carrier and gifts[engraving] or -1, 0
    end
  end
  return numbers
end

-- Health, defence and attack, with all talents and gear
function Crew.Strength(id)
  local text = Manager("DataManager"):GetUnitBaseAttributeLua(id, table.unpack(Build(id)))
  local health, defence, attack = text:match("^(%d+)#(%d+)#(%d+)#")
  return { health = health / 10000, defence = defence / 10000, attack = attack / 10000 }
end

-- Adds a member to the next fight, with the cards of the member's own record and perhaps with gifts
function Crew.Join(id, gifts)
  local numbers = Build(id, gifts)
  for _ = 1, 3 do numbers[#numbers + 1] = -1 end
  numbers[#numbers + 1] = 1
  Manager("ReplayManager"):AddRole(id, -1, table.unpack(numbers))
end
