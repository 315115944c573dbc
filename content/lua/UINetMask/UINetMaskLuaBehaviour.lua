local View = require("UINetMask/UINetMaskView")
local DataModel = require("UINetMask/UINetMaskDataModel")
local ViewFunction = require("UINetMask/UINetMaskViewFunction")
local Luabehaviour = {
    -- 序列化, 用于保存当前UI状态
    serialize = function()
    end,
    -- 打开新界面或者恢复历史界面时都会调用此函数
    -- @param: initParams, 打开新界面时候是Open()函数传参, 恢复历史界面时候是serialize()的返回值, 此参数可能会是nil或者空字符串, 这种情况直接Json.decode()会抛出error
    deserialize = function(initParams)
    end,
    awake = function()
    end,
    start = function()
    end,
    update = function()
    end,
    ondestroy = function()
    end,
    enable = function()
    end,
    disenable = function()
    end,
}
return {Luabehaviour, View, ViewFunction}
