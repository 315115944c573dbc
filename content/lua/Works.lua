-- The coach works, and the paint that the player's coaches wear
Works = {}

-- The engine comes first and keeps her marigold.
local engine = 70500001

-- All paints of the coaches behind her, in their order: { { skin, … }, … }
local function Paints()
  local coaches, places = {}, {}
  for _, skin in ipairs(Records "HomeCoachSkinFactory") do
    if (skin.coachType or -1) > 0 then
      if not places[skin.coachType] then
        coaches[#coaches + 1] = {}
        places[skin.coachType] = #coaches
      end
      table.insert(coaches[places[skin.coachType]], skin)
    end
  end
  return coaches
end

Works.Paints = Paints

local function Own()
  local data = PlayerData.ServerData
  data.paint = data.paint or { worn = {}, owned = {} }
  return data.paint
end

-- The paint that a coach wears, by its place behind the engine
function Works.Worn(place) return Own().worn[tostring(place)] or Paints()[place][1].id end

function Works.Owns(skin) return skin.oil == 0 or Own().owned[tostring(skin.id)] ~= nil end

function Works.Wear(place, skin)
  Own().owned[tostring(skin.id)], Own().worn[tostring(place)] = true, skin.id
  PlayerData.Save()
end

-- The looks of the whole train, from the engine on
function Works.Train()
  local skins = { engine }
  for place = 1, #Paints() do skins[place + 1] = Works.Worn(place) end
  return skins
end

-- Rolls the train into the works
function Works.Enter()
  BehindLoading(function()
    CS.CBus.Instance:ChangeScene("Main", function()
      Manager("LoadingManager").autoCloseLoading = false
      Panels():Open("UI/Works/Works")
      Manager("HomeCoachFactoryManager"):Create("CoachWorks", function()
        Manager("HomeTrainManager"):LoadTrains(Works.Train(), 0)
        Manager("TrainManager"):SetTrainHeadLight(true)
        Manager("LoadingManager").autoCloseLoading = true
      end)
    end)
  end, "Coaches", "Works")
end
