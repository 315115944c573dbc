-- Factories that only Lua reads: CS.CBus.Instance:RegFactoryOutside(name, Chinese name, head from 800 to 899)
local bus = CS.CBus.Instance

bus:RegFactoryOutside("TextFactory", "文本工厂", 806)
bus:RegFactoryOutside("GuideOrderFactory", "引导命令工厂", 807)
bus:RegFactoryOutside("QuestFactory", "任务工厂", 801)
bus:RegFactoryOutside("AreaFactory", "区域工厂", 808)
bus:RegFactoryOutside("LogFactory", "日志工厂", 809)
bus:RegFactoryOutside("HomeStationFactory", "车站工厂", 830)
bus:RegFactoryOutside("TimeLineFactory", "时间轴工厂", 834)
bus:RegFactoryOutside("DataFactory", "词条工厂", 835)

return true
