local config = CS.CBus.Instance:GetFactory("ConfigFactory")

-- How panels fade when they open and close
config:RegPropertyOutside("默认设置", "startAlpha", "Double", "打开后透明度", "1")
config:RegPropertyOutside("默认设置", "endAlpha", "Double", "关闭时最终透明度", "0")
config:RegPropertyOutside("默认设置", "alphaTime", "Double", "淡入淡出秒数", "0.2")

CS.CBus.Instance:GetFactory("TextFactory"):RegPropertyOutside("", "text", "TextT", "文本内容")

return true
