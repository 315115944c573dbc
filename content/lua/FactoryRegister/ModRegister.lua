-- Record kinds that only Lua reads: CS.CBus.Instance:GetFactory(factory):RegModOutside(kind)
return true
