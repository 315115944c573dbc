-- Factories that only Lua reads: CS.CBus.Instance:RegFactoryOutside(name, Chinese name, head from 800 to 899)
CS.CBus.Instance:RegFactoryOutside("TextFactory", "文本工厂", 806)

return true
