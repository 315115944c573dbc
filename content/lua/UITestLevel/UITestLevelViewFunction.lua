local View = require("UITestLevel/UITestLevelView")
local DataModel = require("UITestLevel/UITestLevelDataModel")
local ViewFunction = {
    TestLevel_Btn_Speed_Click = function(btn, str)
    end,
}
return ViewFunction
