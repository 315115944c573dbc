-- The wood beside the line, where one walks about alone with a lamp
Arena = {}

-- The screen over the arena waits here for the end of a run
function Arena.onOver() end

function HomeUpdateHandler.AdvGameOver() Arena.onOver() end

function Arena.Enter() Travel("endless", "Saltlamp", "Pinewatch") end

function Arena.Leave()
  -- An offer of skills holds the time
  local offer = CS.EndlessManager.Inst.randomSkill
  if offer then offer.Owner:SetActive(false) end
  Travel("Main", "Pinewatch", "Saltlamp")
end
