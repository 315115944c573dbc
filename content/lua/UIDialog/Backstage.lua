-- The screens behind a story. While it runs, their own people are hidden, so that only those of the story are seen.
local Backstage = {}

local screens = { "UI/MainUI/MainUI", "UI/InsZone/InsZone" }
local squads = "UI/Squads/Squads"

-- The crew members on the platform; they would stand behind their own figures in the story.
local waiting = {}

local function Show(alpha)
  for _, path in ipairs(screens) do
    local screen = Panels():GetPanel(path)
    if not IsNull(screen) then screen:SetAlpha(alpha) end
  end
  -- The crew before a fight already stands where the story happens, so that place stays visible.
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

-- Repeated in each frame, since a screen may still be fading in when the story begins, or open behind it.
function Backstage.Hide() Show(0) end

function Backstage.Return()
  Show(1)
  for _, one in ipairs(waiting) do
    if not IsNull(one) then
      one:SetActive(true)
      -- The clothes may have changed meanwhile.
      Wardrobe.Dress(one)
    end
  end
  waiting = {}
end

return Backstage
