-- Playing sounds from scripts

local ids = {}

-- Plays a sound by its name or id
function PlaySound(name)
  ids[name] = ids[name] or tonumber(name) or FindRecord("SoundFactory", name)
  if ids[name] then
    Manager("SoundManager"):PlayUISound(CS.UIBgmConfigCA.UISoundType.Null, ids[name])
  else
    CS.Engine.Log.Warning("There is no sound '" .. name .. "'.")
  end
end
