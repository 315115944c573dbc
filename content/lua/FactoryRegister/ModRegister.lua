-- Record kinds that only Lua reads: CS.CBus.Instance:GetFactory(factory):RegModOutside(kind)
local function Kind(factory, kind)
  local bus = CS.CBus.Instance
  -- The map, when it runs alone, has only some of the factories.
  if bus:HasFactory(factory) then bus:GetFactory(factory):RegModOutside(kind) end
end

Kind("TextFactory", "文本")
Kind("GuideOrderFactory", "剧情")
Kind("GuideOrderFactory", "打开面板")
Kind("GuideOrderFactory", "指向按钮")
Kind("QuestFactory", "任务")
Kind("HomeStationFactory", "车站")
Kind("TimeLineFactory", "舞台")
Kind("DataFactory", "词条")
Kind("AreaFactory", "区域")
Kind("ListFactory", "路边的人")
Kind("ListFactory", "每日邮件")
Kind("ListFactory", "礼物")
Kind("ConfigFactory", "新列车长")
for _, kind in ipairs { "乘员", "敌人", "风景", "唱片", "影片" } do Kind("LogFactory", kind) end

return true
