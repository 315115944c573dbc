-- Hanging lamps, whose glass the player chooses: ServerData.home.glass has it by the pieces' numbers.
Lamps = {}

-- The material of each glass, and what its light looks like in the room
local glasses = {
  { material = "Home/Glass/Green", light = { 1, 0.82, 0.48 } },
  { material = "Home/Glass/Marigold", light = { 1, 0.66, 0.2 } },
  { material = "Home/Glass/Rose", light = { 1, 0.46, 0.42 } },
  { material = "Home/Glass/Blue", light = { 0.42, 0.66, 1 } },
  { material = "Home/Glass/Violet", light = { 0.7, 0.5, 1 } },
}

Lamps.count = #glasses

function Lamps.Fits(id) return GetCA(id).idCN == "吊灯" end

-- A later version may have more of them.
function Lamps.Glass(ufid) return math.min(#glasses, Home.Data().glass[ufid] or 1) end

-- Shows the lamps of a room, counted from 1, with the glasses that the player has chosen. They share their light, or several would bleach the room.
function Lamps.Light(room)
  local lamps = {}
  Home.AnyPiece(room, function(piece)
    if Lamps.Fits(piece.ca.id) then lamps[#lamps + 1] = piece.ufid end
  end)
  local share = 2 / (1 + #lamps)
  for _, ufid in ipairs(lamps) do
    local glass = glasses[Lamps.Glass(ufid)]
    local red, green, blue = table.unpack(glass.light)
    Home.Manager():ChangeFurMaterial(ufid, glass.material)
    Home.Manager():ChangeFurLight(ufid, CS.Engine.Color(red * share, green * share, blue * share, 1))
  end
end

function Lamps.Choose(ufid, glass)
  Home.Data().glass[ufid] = glass
  PlayerData.Save()
  PosClickHandler.RefreshLiveFurniture(ufid)
end
