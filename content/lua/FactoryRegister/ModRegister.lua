-- Record kinds that only Lua reads: CS.CBus.Instance:GetFactory(factory):RegModOutside(kind)
local Later = require "FactoryRegister/Later"

local function Kind(factory, kind) CS.CBus.Instance:GetFactory(factory):RegModOutside(kind) end

Kind("TextFactory", "文本")
Kind("GuideOrderFactory", "剧情")
Kind("GuideOrderFactory", "打开面板")
Kind("GuideOrderFactory", "指向按钮")
Kind("QuestFactory", "任务")
Kind("HomeStationFactory", "车站")
Kind("ConfigFactory", "新列车长")

Later.Kind("SkillFactory", "主动技能")
Later.Kind("CardFactory", "基础卡牌")
Later.Kind("ItemFactory", "基础道具")
Later.Kind("ItemViewFactory", "基础道具视图")
Later.Kind("SourceMaterialFactory", "基础素材")
Later.Kind("EquipmentFactory", "基础装备")

return true
