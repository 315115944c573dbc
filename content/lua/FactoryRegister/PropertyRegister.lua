local function Properties(factory, kind, properties)
  -- The map, when it runs alone, has only some of the factories.
  if not CS.CBus.Instance:HasFactory(factory) then return end
  for _, property in ipairs(properties) do
    CS.CBus.Instance:GetFactory(factory):RegPropertyOutside(kind, table.unpack(property))
  end
end

-- How panels fade when they open and close, and the item for tickets
Properties("ConfigFactory", "默认设置", {
  { "startAlpha", "Double", "打开后透明度", "1" },
  { "endAlpha", "Double", "关闭时最终透明度", "0" },
  { "alphaTime", "Double", "淡入淡出秒数", "0.2" },
  { "ticketItemId", "Factory", "车票道具", "ItemFactory" },
})

-- What a new player owns
Properties("ConfigFactory", "新列车长", {
  { "lv", "Int", "等级", "1" },
  { "exp", "Int", "经验", "0" },
  { "stationId", "Factory", "所在车站", "HomeStationFactory" },
  { "errandId", "Factory", "进行中的任务", "QuestFactory" },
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

-- What a word of a story means
Properties("DataFactory", "", { { "name", "StringT", "词条" }, { "text", "TextT", "释义" } })

Properties("GuideOrderFactory", "剧情", {
  { "paragraphId", "Factory", "段落", "ParagraphFactory" },
  { "answerName", "String", "看以前的选择" },
  { "otherParagraphId", "Factory", "当时选了第二项", "ParagraphFactory" },
})
Properties("GuideOrderFactory", "打开面板", { { "panel", "String", "面板", "" } })
Properties("GuideOrderFactory", "指向按钮", {
  { "panel", "String", "面板", "" },
  { "node", "String", "按钮", "" },
  { "text", "TextT", "提示" },
  { "seconds", "Int", "停留秒数", "20" },
  { "isWaited", "Bool", "看完再往下", "False" },
  { "known", "String", "做过这件事就不提示", "" },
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

-- The paint of a coach: which kind of coach it is for, and what it costs
Properties("HomeCoachSkinFactory", "", {
  { "coachType", "Factory", "车厢类型", "TagFactory" },
  { "name", "StringT", "名称" },
  { "iconPath", "Png", "图标" },
  { "oil", "Int", "用多少灯油", "0" },
  { "shellId", "Factory", "房间外面的样子", "HomeFurnitureSkinFactory" },
})

-- A staged scene: its template, its sky and fog, and on which visit to a station it is shown
Properties("TimeLineFactory", "舞台", {
  { "path", "String", "模板", "" },
  { "skybox", "String", "天空", "" },
  { "isChangeFog", "Bool", "改变雾", "False" },
  { "isOpenFog", "Bool", "有雾", "False" },
  { "fogColorStr", "String", "雾的颜色", "" },
  { "fogMode", "String", "雾的模式", "" },
  { "density", "Double", "雾的浓度", "0" },
  { "stationId", "Factory", "车站", "HomeStationFactory" },
  { "visit", "Int", "第几次来", "1" },
  { "actor", "String", "在站台上等着的", "" },
  { "soundList", "Array", "声音" },
  { "time", "Double", "第几秒", "0" },
  { "sound", "Factory", "声音", "SoundFactory" },
  { "end", "String", "" },
})

-- A store at a station: its room, its meals and its cameras
Properties("HomeStationPlaceFactory", "", {
  { "stationId", "Factory", "所在车站", "HomeStationFactory" },
  { "name", "StringT", "名称" },
  { "line", "StringT", "一句话介绍" },
  { "roomId", "Factory", "房间大小", "HomeCoachFactory" },
  { "templateId", "Factory", "家具", "HomeTemplateFactory" },
  { "animationPrefab", "String", "用餐的座位", "" },
  { "cookId", "Factory", "掌勺的人", "HomeCharacterFactory" },
  { "animationCameraX", "Double", "用餐镜头X", "0" },
  { "animationCameraY", "Double", "用餐镜头Y", "0" },
  { "animationCameraZ", "Double", "用餐镜头Z", "0" },
  { "animationCameraRot", "Double", "用餐镜头倾斜", "0" },
  { "animationFieldOfView", "Double", "用餐镜头广角", "60" },
  { "cameraLeft", "Double", "镜头锁定左", "0" },
  { "cameraRight", "Double", "镜头锁定右", "0" },
  { "dishList", "Array", "菜单" },
  { "name", "StringT", "名称" },
  { "iconPath", "Png", "图标" },
  { "food", "String", "模板", "" },
  { "oil", "Int", "用多少灯油", "0" },
  { "speakerId", "Factory", "谁说一句", "HomeCharacterFactory" },
  { "words", "StringT", "说什么" },
  { "end", "String", "" },
})

Properties("ConfigFactory", "家园配置", { { "eatEffect", "String", "用餐时的效果", "" } })

Properties("HomeCharacterFactory", "", { { "skin", "String", "衣服", "" } })
Properties("UnitViewFactory", "", { { "skin", "String", "剧情里的衣服", "" } })

Properties("HomeCreatureFactory", "", { { "name", "StringT", "名称" }, { "iconPath", "Png", "图标" } })

Properties("QuestFactory", "任务", {
  { "name", "StringT", "名称" },
  { "iconPath", "Png", "图标" },
  { "num", "Int", "需要的数量", "1" },
  { "deed", "Enum", "做什么才算", "Stop#Fight#Night#Crate#Shop" },
  { "hint", "StringT", "怎么做" },
  { "rewardList", "Array", "报酬" },
  { "itemId", "Factory", "道具", "ItemFactory#SourceMaterialFactory#EquipmentFactory" },
  { "num", "Int", "数量", "1" },
  { "end", "String", "" },
  { "nextId", "Factory", "下一件差事", "QuestFactory" },
  { "levelId", "Factory", "打赢了才有", "LevelFactory" },
})

Properties("HomeStationFactory", "车站", {
  { "name", "StringT", "名称" },
  { "place", "String", "文本里的地名" },
  { "chimeId", "Factory", "报站前的几个音", "SoundFactory" },
  { "nextStationId", "Factory", "下一站", "HomeStationFactory" },
  { "isLit", "Bool", "可以在此上车", "False" },
  { "distance", "Int", "到下一站的公里数", "0" },
  { "oil", "Int", "到下一站要用的灯油", "0" },
  { "weather", "StringT", "到下一站的天气" },
  { "welcome", "StringT", "列车到站时的站台" },
})

-- What waits on a line, by its distance from the start
Properties("HomeLineFactory", "", {
  { "isByNight", "Bool", "夜里走", "False" },
  { "beginId", "Factory", "起点", "HomeStationFactory" },
  { "roadList", "Array", "轨道" },
  { "name", "String", "轨道的模板", "" },
  { "length", "Double", "长度", "0" },
  { "isForward", "Bool", "列车从起点走向终点", "true" },
  { "end", "String", "" },
  { "meetList", "Array", "路上的事" },
  { "eventId", "Factory", "事件", "AFKEventFactory" },
  { "place", "Double", "位置", "0" },
  { "end", "String", "" },
  { "areaId", "Factory", "沿线的地方", "AreaFactory" },
  { "peopleId", "Factory", "路边的人", "ListFactory" },
  { "eventHpRatio", "Double", "路障血量系数", "1" },
})

-- The place of fights with what is on the rails
Properties("TrainRoadMsgFactory", "", { { "placeId", "Factory", "在这里打的战斗的场景", "BackgroundFactory" } })

-- The text of the button that avoids a fight on the rails
Properties("AFKEventFactory", "关卡事件", { { "wayPast", "StringT", "花灯油过去" } })

-- The train brakes for a pin on the rails, too.
Properties("AFKEventFactory", "插针停车点", { { "isDeceleration", "Bool", "是否减速", "True" } })

-- Positions beside a line: the distance from its start, the height above the middle of the picture, and the distance behind the rails
local place = {
  { "pos_x", "Double", "x", "0" },
  { "pos_y", "Double", "y", "0" },
  { "pos_z", "Double", "z", "0" },
  { "end", "String", "" },
}
Properties("AreaFactory", "区域", { { "ClickEventPosList", "Array", "静默潭" }, table.unpack(place) })
Properties("AreaFactory", "区域", { { "ClickDungeonEventPosList", "Array", "旧坑道" }, table.unpack(place) })
Properties("AreaFactory", "区域", { { "sightList", "Array", "风景" }, { "path", "String", "模板", "" }, table.unpack(place) })
Properties("ListFactory", "路边的人", { { "clickEventList", "Array", "位置" }, table.unpack(place) })
Properties("ListFactory", "路边的人", { { "words", "StringT", "他说的话" }, { "itemId", "Factory", "他给的东西", "ItemFactory#SourceMaterialFactory" }, { "num", "Int", "数量", "1" } })

-- A letter of the daily post, and what is in it
Properties("ListFactory", "每日邮件", {
  { "itemId", "Factory", "道具", "ItemFactory#SourceMaterialFactory#EquipmentFactory" },
  { "num", "Int", "数量", "1" },
  { "name", "StringT", "谁写的" },
  { "words", "TextT", "信" },
})

-- What is offered between two fights of a chain
Properties("ListFactory", "礼物", { { "giftList", "Array", "礼物" }, { "skillId", "Factory", "技能", "SkillFactory" }, { "end", "String", "" } })

-- The texts for a level where the player leads another crew
Properties("LevelFactory", "", { { "crewWords", "TextT", "别人的乘员" }, { "lesson", "TextT", "学到什么" } })

-- The hint for a player who has failed twice at a riddle
Properties("LevelFactory", "学院关卡", { { "hint", "TextT", "提示" }, { "hintParagraphId", "Factory", "说出提示的剧情", "ParagraphFactory" } })

-- The title and text of a view of the map
Properties("MapSessionFactory", "", { { "title", "StringT", "标题" }, { "text", "TextT", "看到的" } })

-- The coefficients for the wear of a ram
Properties("HomeWeaponFactory", "车厢撞角", {
  { "configWinPercent", "Double", "胜率", "0" },
  { "configNumMax", "Double", "磨损上限", "1" },
  { "configNumPer", "Double", "磨损系数", "1" },
})

Properties("ConfigFactory", "列车配置", {
  { "soundDrive", "Factory", "行驶声", "SoundFactory" },
  { "soundBrake", "Factory", "刹车声", "SoundFactory" },
  { "soundStop", "Factory", "停车声", "SoundFactory" },
  { "accelerationRatio", "Double", "冲刺加速系数", "1" },
})

Properties("StoreFactory", "", {
  { "shopList", "Array", "商品" },
  { "shopID", "Factory", "商品", "CommodityFactory" },
  { "end", "String", "" },
})

-- A page of the Marigold's Log
Properties("LogFactory", "", {
  { "subjectId", "Factory", "写的是谁", "UnitFactory#MapSessionFactory#SoundFactory" },
  { "film", "String", "影片", "" },
  { "isKnown", "Bool", "一开始就有", "False" },
  { "name", "StringT", "名称" },
  { "words", "TextT", "写了什么" },
  { "trick", "TextT", "有什么习惯，怎么对付" },
  { "onceLessonId", "Factory", "头一回露这一手时的课", "GuildanceFactory" },
  { "crowd", "Int", "几个一起才有这一手", "1" },
  { "hint", "StringT", "还没找到时的提示" },
  { "land", "String", "背后的风景", "" },
  { "picture", "Png", "图" },
  { "figure", "String", "人物", "" },
  { "scale", "Double", "人物大小", "0.52" },
  { "rise", "Double", "人物抬高", "0" },
})

-- Properties that the program's own record kinds lack
Properties("EquipmentFactory", "", { { "iconPath", "Png", "图标" }, { "typeTag", "Factory", "戴在哪里", "TagFactory" } })
Properties("TalentFactory", "", { { "exp", "Int", "学会它要读多少", "100" } })
Properties("LevelFactory", "", {
  { "exp", "Int", "给每个人的经验", "0" },
  { "firstExp", "Int", "首次获胜多给的经验", "0" },
  { "stationId", "Factory", "首次获胜后去的车站", "HomeStationFactory" },
  { "afterParagraphId", "Factory", "首次获胜后的剧情", "ParagraphFactory" },
  { "wonDescription", "TextT", "获胜以后的关卡描述" },
  { "film", "String", "首次获胜后的影片", "" },
  { "secondWeatherId", "Factory", "同时下的第二种天气", "WeatherFactory" },
  { "onceLessonId", "Factory", "只上一次的课", "GuildanceFactory" },
})
Properties("ChapterFactory", "", {
  { "name", "StringT", "名称" },
  { "words", "StringT", "名称下面的一句话" },
  { "isNight", "Bool", "夜里的地图", "False" },
})
Properties("NoticeFactory", "", { { "text", "TextT", "公告正文" } })

return true
