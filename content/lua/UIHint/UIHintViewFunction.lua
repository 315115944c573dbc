local View = require("UIHint/UIHintView")
local DataModel = require("UIHint/UIHintDataModel")
local ViewFunction = {
}
return ViewFunction
