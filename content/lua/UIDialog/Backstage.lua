-- The screens on which stories begin. While one is told, the place behind them belongs to those who speak.
local Backstage = {}

local screens = { "UI/MainUI/MainUI", "UI/InsZone/InsZone" }
local squads = "UI/Squads/Squads"

-- Those of the crew who wait on the platform; they would stand behind themselves.
local waiting = {}

local function Show(alpha)
  for _, path in ipairs(screens) do
    local screen = Panels():GetPanel(path)
    if not IsNull(screen) then screen:SetAlpha(alpha) end
  end
  -- Those who go already stand where the story is told, so that place stays.
  if not IsNull(Panels():GetPanel(squads)) then Squads.ShowFront(alpha) end
end

function Backstage.Clear()
  for _, name in ipairs { "Crew_1", "Crew_2" } do
    local one = CS.Engine.World.Find(name)
    if one then
      one:SetActive(false)
      waiting[#waiting + 1] = one
    end
  end
end

-- A screen may still be fading in when the story begins, or open behind it: so again in each frame.
function Backstage.Hide() Show(0) end

function Backstage.Return()
  Show(1)
  for _, one in ipairs(waiting) do
    if not IsNull(one) then
      one:SetActive(true)
      -- The platform may have dressed the others meanwhile.
      Wardrobe.Dress(one)
    end
  end
  waiting = {}
end

return Backstage
