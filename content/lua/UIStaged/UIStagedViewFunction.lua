local View = require("UIStaged/UIStagedView")
local DataModel = require("UIStaged/UIStagedDataModel")
local ViewFunction = {
    Staged_Btn_Skip_Click = function(btn, str)
    end,
}
return ViewFunction
