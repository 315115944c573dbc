local View = require("UICardDes/UICardDesView")
local DataModel = require("UICardDes/UICardDesDataModel")
local ViewFunction = {
}
return ViewFunction
