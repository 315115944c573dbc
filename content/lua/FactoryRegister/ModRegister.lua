-- Record kinds that only Lua reads: CS.CBus.Instance:GetFactory(factory):RegModOutside(kind)
CS.CBus.Instance:GetFactory("TextFactory"):RegModOutside("文本")

return true
