-- Who goes to a fight: the player's own choice, or another crew that the level provides
Squads = {}

Saves.Keep("squad", { home = { "boolean" }, leader = Saves.Maybe "number", fight = Saves.Maybe "number" })

-- The land behind the crew, outside their coach and on the way to a fight, by the template of the place; the far land differs by night
local lands = {
  Harbour = { "coast" }, Hills = { "hills" }, Flats = { "flats" }, Gorge = { "gorge" }, Tunnel = { "tunnel" }, Pinewatch = { "pinewatch" }, Viaduct = { "viaduct" },
  HarbourNight = { "coast", "coast_night" }, HillsNight = { "hills", "hills_night" }, FlatsNight = { "flats", "flats_night" }, PinewatchNight = { "pinewatch", "hills_night" },
  Woods = { "pinewatch", "hills_night" }, CoastNight = { "coast", "coast_night" }, GorgeNight = { "gorge", "gorge_night" }, WoodsNight = { "pinewatch", "hills_night" },
  Snow = { "gorge" }, Turntable = { "turntable" }, Adit = { "adit" }, AditDeep = { "adit" },
}

-- Fills a UI/Common/Land with the land of a level or of a piece of the line, and returns the names of its pictures
function Squads.ShowLand(view, place)
  local record, met = GetCA(place), Journey.PlaceOf(place)
  local template = record.sceneObjectPath or GetCA(met > 0 and met or record.bgIdList[1].id).resStr
  local land = lands[template:match "[^/]+$"] or lands.Hills
  local near, far = land[1], land[2] or land[1]
  local pictures = { "scene/" .. far .. "_lit_far", "scene/" .. near .. "_lit_middle", "scene/" .. near .. "_lit_near" }
  for index, layer in ipairs { "Img_Far", "Img_Middle", "Img_Near" } do
    view[layer]:SetSprite(pictures[index])
    view[layer]:SetColor((far == near or index == 1) and "#ffffff" or "#c4bce8")
  end
  return pictures
end

-- The fighters that a level provides, as records of roles. After a victory it may leave them out.
function Squads.Guests(level)
  local record, roles = GetCA(level), {}
  if PlayerData.IsLevelFinished(level) and not record.isUseLevelRole then return roles end
  for index, row in ipairs(record.levelRoleList) do roles[index] = GetCA(row.id) end
  return roles
end

-- How many of the player's own crew may take part
function Squads.Places(level)
  return math.max(0, CS.GameSetting.Instance.teamRoleNum - #Squads.Guests(level) - GetCA(level).roleNumOffSet)
end

-- The player's stored choice: who leads every fight, and who stays aboard during one fight or chain. All others, many of which begin
-- without the choice, take everybody along.
local function Choice() return PlayerData.ServerData.squad end

local function StaysAboard(level)
  local choice, fight = Choice(), (Chains.Of(level) or GetCA(level)).id
  return choice.fight == fight and choice.home or {}, fight
end

-- Everybody aboard, in the order of their ids; for a level, without those whom it brings along itself
function Squads.Everybody(level)
  local ids, brought = {}, {}
  for _, role in ipairs(level and Squads.Guests(level) or {}) do brought[role.unitId] = true end
  for id in pairs(PlayerData.ServerData.roles) do
    if not brought[tonumber(id)] then ids[#ids + 1] = tonumber(id) end
  end
  table.sort(ids)
  return ids
end

-- The members who take part, as far as there are places; the first one leads.
function Squads.Chosen(level)
  local chosen, home = {}, StaysAboard(level)
  for _, id in ipairs(Squads.Everybody(level)) do
    if not home[tostring(id)] then table.insert(chosen, id == Choice().leader and 1 or #chosen + 1, id) end
  end
  return { table.unpack(chosen, 1, math.min(#chosen, Squads.Places(level))) }
end

function Squads.Goes(level, id)
  for _, one in ipairs(Squads.Chosen(level)) do
    if one == id then return true end
  end
  return false
end

-- Whether a member stays aboard although there is a place
function Squads.HasRoom(level) return #Squads.Chosen(level) < math.min(#Squads.Everybody(level), Squads.Places(level)) end

-- Changes whether a member takes part. Returns the reason if that isn't possible: someone must go, and there may be no more places.
function Squads.Turn(level, id)
  local goes, num = Squads.Goes(level, id), #Squads.Chosen(level)
  if goes and num == 1 then return Text("Squads/Somebody") end
  if not goes and num == Squads.Places(level) then return Text("Squads/Full") end
  local choice = Choice()
  choice.home, choice.fight = StaysAboard(level)
  choice.home[tostring(id)] = goes or nil
  PlayerData.Save()
end

function Squads.Lead(id)
  Choice().leader = id
  PlayerData.Save()
end

-- Adds all fighters to the next fight: the player's own crew first, then those of the level
function Squads.Join(level)
  for _, id in ipairs(Squads.Chosen(level)) do Crew.Join(id, Chains.Gifts(level)) end
  for _, role in ipairs(Squads.Guests(level)) do
    if role.usePlayerRoleData and Crew.Role(role.unitId) then
      Crew.Join(role.unitId, Chains.Gifts(level))
    else
      Manager("ReplayManager"):AddLevelRole(role.id)
    end
  end
end

-- Shows the crew before a fight of the way back; also called by the world's map
function Squads.Open(level)
  Panels():Open("UI/Squads/Squads", Json.encode { levelId = level })
end
