-- Factories that only Lua reads: CS.CBus.Instance:RegFactoryOutside(name, Chinese name, head from 800 to 899)
return true
