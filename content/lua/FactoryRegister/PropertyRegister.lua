local Later = require "FactoryRegister/Later"

local function Properties(factory, kind, properties)
  for _, property in ipairs(properties) do
    CS.CBus.Instance:GetFactory(factory):RegPropertyOutside(kind, table.unpack(property))
  end
end

-- How panels fade when they open and close
Properties("ConfigFactory", "默认设置", {
  { "startAlpha", "Double", "打开后透明度", "1" },
  { "endAlpha", "Double", "关闭时最终透明度", "0" },
  { "alphaTime", "Double", "淡入淡出秒数", "0.2" },
  { "ticketItemId", "Factory", "车票道具", "ItemFactory" },
})

-- What somebody owns who boards for the first time
Properties("ConfigFactory", "新列车长", {
  { "lv", "Int", "等级", "1" },
  { "exp", "Int", "经验", "0" },
  { "stationId", "Factory", "所在车站", "HomeStationFactory" },
  { "errandId", "Factory", "进行中的任务", "QuestFactory" },
  { "errandNum", "Int", "任务进度", "0" },
  { "itemList", "Array", "道具" },
  { "itemId", "Factory", "道具", "ItemFactory#SourceMaterialFactory#EquipmentFactory" },
  { "num", "Int", "数量", "1" },
  { "isNew", "Bool", "还没看过", "False" },
  { "end", "String", "" },
  { "roleList", "Array", "乘员" },
  { "roleId", "Factory", "乘员", "UnitFactory" },
  { "lv", "Int", "等级", "1" },
  { "isNew", "Bool", "还没看过", "False" },
  { "end", "String", "" },
})

Properties("TextFactory", "", { { "text", "TextT", "文本内容" } })

Properties("GuideOrderFactory", "剧情", { { "paragraphId", "Factory", "段落", "ParagraphFactory" } })
Properties("GuideOrderFactory", "打开面板", { { "panel", "String", "面板", "" } })
Properties("GuideOrderFactory", "指向按钮", {
  { "panel", "String", "面板", "" },
  { "node", "String", "按钮", "" },
  { "text", "TextT", "提示" },
})

-- The rooms in the coaches, as their screen shows them
Properties("HomeCoachFactory", "", {
  { "name", "StringT", "名称" },
  { "iconPath", "Png", "图标" },
  { "templateId", "Factory", "最初的家具", "HomeTemplateFactory" },
})
Properties("HomeFurnitureFactory", "", {
  { "comfort", "Int", "舒适度", "0" },
  { "turnedSkin", "Factory", "转过来的样子", "HomeFurnitureSkinFactory" },
})

Properties("QuestFactory", "任务", {
  { "name", "StringT", "名称" },
  { "iconPath", "Png", "图标" },
  { "num", "Int", "需要的数量", "1" },
})

Properties("HomeStationFactory", "车站", {
  { "name", "StringT", "名称" },
  { "nextStationId", "Factory", "下一站", "HomeStationFactory" },
  { "isLit", "Bool", "可以在此上车", "False" },
  { "distance", "Int", "到下一站的公里数", "0" },
  { "oil", "Int", "到下一站要用的灯油", "0" },
  { "weather", "StringT", "到下一站的天气" },
  { "news", "StringT", "前方的消息" },
})

-- What the screens show of records that the program doesn't know yet
Later.Properties("SkillFactory", "主动技能", {
  { "name", "StringT", "名称" },
  { "description", "TextT", "(勿改)正式预览" },
  { "desParamList", "Array", "参数配置" },
  { "param", "String", "参数" },
  { "isPercent", "Bool", "百分比", "False" },
  { "end", "String", "" },
  { "skillParamList", "Array", "技能系数列表" },
  { "skillRateT_SN", "SafeNumber", "T,用于时间", "0" },
  { "skillRateA_SN", "SafeNumber", "系数A>0生效", "0" },
  { "skillRateB_SN", "SafeNumber", "系数B>0生效", "0" },
  { "end", "String", "" },
  { "cardID", "Factory", "卡牌", "CardFactory" },
  { "leaderCardConditionDesc", "TextT", "(勿改)队长技条件描述" },
})
Later.Properties("CardFactory", "基础卡牌", {
  { "name", "StringT", "名称" },
  { "iconPath", "Png", "技能图标素材" },
  { "color", "Enum", "卡牌颜色", "Red#Blue#Green#Yellow#Purple#Black" },
  { "cost_SN", "SafeNumber", "费用", "0" },
})
for factory, kind in pairs { ItemFactory = "基础道具", SourceMaterialFactory = "基础素材", EquipmentFactory = "基础装备" } do
  Later.Properties(factory, kind, {
    { "name", "StringT", "名称" },
    { "quality", "Enum", "品质", "White#Blue#Purple#Golden#Orange" },
    { "des", "TextT", "描述" },
  })
end
for factory, kind in pairs { ItemFactory = "基础道具", SourceMaterialFactory = "基础素材" } do
  Later.Properties(factory, kind, { { "viewId", "Factory", "视图", "ItemViewFactory" } })
end
Later.Properties("EquipmentFactory", "基础装备", {
  { "attack_SN", "SafeNumber", "基础攻击", "0" },
  { "healthPoint_SN", "SafeNumber", "基础血量", "0" },
  { "defence_SN", "SafeNumber", "基础防御", "0" },
})
Later.Properties("ItemViewFactory", "基础道具视图", { { "iconUrl", "Path", "图标素材" } })

-- The program's own kinds lack these.
Properties("EquipmentFactory", "", { { "iconPath", "Png", "图标" } })
Properties("NoticeFactory", "", { { "text", "TextT", "公告正文" } })

return true
