local View = require("UINetMask/UINetMaskView")
local DataModel = require("UINetMask/UINetMaskDataModel")
local ViewFunction = {
}
return ViewFunction
