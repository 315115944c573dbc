-- The screens on which stories begin. While one is told, the place behind them belongs to those who speak.
local Backstage = {}

local screens = { "UI/MainUI/MainUI", "UI/InsZone/InsZone" }
local squads = "UI/Squads/Squads"

local function Show(alpha)
  for _, path in ipairs(screens) do
    local screen = Panels():GetPanel(path)
    if not IsNull(screen) then screen:SetAlpha(alpha) end
  end
  -- Those who go already stand where the story is told, so that place stays.
  if not IsNull(Panels():GetPanel(squads)) then Squads.ShowFront(alpha) end
end

-- A screen may still be fading in when the story begins, or open behind it: so again in each frame.
function Backstage.Hide() Show(0) end

function Backstage.Return() Show(1) end

return Backstage
