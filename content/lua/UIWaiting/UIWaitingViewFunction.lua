local View = require("UIWaiting/UIWaitingView")
local DataModel = require("UIWaiting/UIWaitingDataModel")
local ViewFunction = {
}
return ViewFunction
