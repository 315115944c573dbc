-- Record kinds that the program will bring along some day. Until it does, Lua registers them, with as much of them as the screens show;
-- from then on what stands here changes nothing.
local Later = {}

local missing = {}

function Later.Kind(factory, kind)
  local records = CS.CBus.Instance:GetFactory(factory)
  if not records:GetMod(kind) then
    records:RegModOutside(kind)
    missing[factory .. kind] = true
  end
end

-- Each property: name, type, what it is, and the default or, for a reference, the factory
function Later.Properties(factory, kind, properties)
  if missing[factory .. kind] then
    for _, property in ipairs(properties) do
      CS.CBus.Instance:GetFactory(factory):RegPropertyOutside(kind, table.unpack(property))
    end
  end
end

return Later
