-- The coach works, and the paint of the player's coaches
Works = {}

-- The engine comes first and is always painted marigold.
local engine = 70500001

-- All paints of the coaches behind her, in their order: { { skin, … }, … }
local function Paints()
  local coaches = {}
  for place, coach in ipairs(Home.Coaches()) do
    coaches[place] = {}
    for _, skin in ipairs(Records "HomeCoachSkinFactory") do
      if skin.coachType == coach.coachType then table.insert(coaches[place], skin) end
    end
  end
  return coaches
end

Works.Paints = Paints

Saves.Keep("paint", { worn = { "number" }, owned = { "boolean" } })

local function Own() return PlayerData.ServerData.paint end

-- Whether a paint is for a kind of coach; one that only a later version knows fits none.
local function Fits(id, kind)
  local skin = GetCA(id, "HomeCoachSkinFactory")
  return skin ~= nil and skin.coachType == kind
end

-- The paint of a coach, by its place behind the engine. It is found by the kind of coach, since others may be coupled in between.
function Works.Worn(place)
  local first = Paints()[place][1]
  for _, id in pairs(Own().worn) do
    if Fits(id, first.coachType) then return id end
  end
  return first.id
end

function Works.Owns(skin) return skin.oil == 0 or Own().owned[tostring(skin.id)] ~= nil end

function Works.Wear(skin)
  for key, id in pairs(Own().worn) do
    if Fits(id, skin.coachType) then Own().worn[key] = nil end
  end
  Own().owned[tostring(skin.id)], Own().worn[tostring(skin.coachType)] = true, skin.id
  PlayerData.Save()
end

-- The looks of the whole train, from the engine on
function Works.Train()
  local skins = { engine }
  for place = 1, #Paints() do skins[place + 1] = Works.Worn(place) end
  return skins
end

-- Shows the paint of the coach at a platform. The station's train has an object for each paint, with the name of its picture.
function Works.ShowAtPlatform()
  local paints, worn = CS.Engine.World.Find("Paints").Children, GetCA(Works.Worn(1)).iconPath
  for index = 0, paints.Count - 1 do paints[index]:SetActive(worn == "train/" .. paints[index].Name) end
end

-- The same for the coaches behind the engine in a fight, where she has any
function Works.ShowInFight()
  local coaches = CS.Engine.World.Find "FightCoaches"
  for index = 1, coaches and coaches.Children.Count or 0 do
    coaches.Children[index - 1]:GetBelow(CS.Plume.MapImg):SetSprite(GetCA(Works.Worn(index)).iconPath)
  end
end

-- Paints the outside of the coaches around their rooms, which is the last part of each coach
function Works.ShowAroundRooms()
  for place = 1, #Paints() do
    local parts = Home.Manager():GetRoom(place - 1).lstDoorAndBay
    parts[parts.Count - 1].SkinId = math.max(0, GetCA(Works.Worn(place)).shellId or 0)
  end
end

-- Opens the works, with the player's train in them. The way back leads to the room from which the player came.
function Works.Enter(room)
  BehindLoading(function()
    CS.CBus.Instance:ChangeScene("Main", function()
      Manager("LoadingManager").autoCloseLoading = false
      Panels():Open("UI/Works/Works", tostring(room))
      Manager("HomeCoachFactoryManager"):Create("CoachWorks", function()
        Manager("HomeTrainManager"):LoadTrains(Works.Train(), 0)
        Manager("TrainManager"):SetTrainHeadLight(true)
        Manager("LoadingManager").autoCloseLoading = true
      end)
    end)
  end, "Coaches", "Works")
end
