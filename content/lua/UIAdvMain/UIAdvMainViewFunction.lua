local View = require("UIAdvMain/UIAdvMainView")
local DataModel = require("UIAdvMain/UIAdvMainDataModel")
local ViewFunction = {
}
return ViewFunction
