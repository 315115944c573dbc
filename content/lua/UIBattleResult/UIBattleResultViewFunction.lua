local View = require("UIBattleResult/UIBattleResultView")
local DataModel = require("UIBattleResult/UIBattleResultDataModel")
local ViewFunction = {
    BattleResult_Btn_Complete_Click = function(btn, str)
    end,
    BattleResult_Group_Paper_StaticGrid_Crew_SetGrid = function(element, elementIndex)
    end,
    BattleResult_Group_Paper_Group_Found_Btn_Growth_Click = function(btn, str)
    end,
    BattleResult_Group_Paper_Group_Found_StaticGrid_Things_SetGrid = function(element, elementIndex)
    end,
    BattleResult_Group_Paper_Btn_Watch_Click = function(btn, str)
    end,
    BattleResult_Group_Paper_Btn_Again_Click = function(btn, str)
    end,
    BattleResult_Group_Paper_Btn_Home_Click = function(btn, str)
    end,
}
return ViewFunction
