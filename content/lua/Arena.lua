-- The wood beside the line, where one walks about alone with a lamp
Arena = {}

-- The screen over the arena waits here for the end of a run
function Arena.onOver() end

function HomeUpdateHandler.AdvGameOver() Arena.onOver() end

-- Without the loading screen: the first offer stops the time, and the screen would wait for ever
function Arena.Enter() CS.CBus.Instance:ChangeScene("endless") end

function Arena.Leave()
  -- An offer of skills holds the time
  local offer = CS.EndlessManager.Inst.randomSkill
  if offer then offer.Owner:SetActive(false) end
  Travel("Main", "Wood", PlayerData.ServerData.station)
end
