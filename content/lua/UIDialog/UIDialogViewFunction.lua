local View = require("UIDialog/UIDialogView")
local DataModel = require("UIDialog/UIDialogDataModel")
local ViewFunction = {
    Dialog_Btn_Next_Click = function(btn, str)
    end,
    Dialog_Group_Answers_Btn_1_Click = function(btn, str)
    end,
    Dialog_Group_Answers_Btn_2_Click = function(btn, str)
    end,
    Dialog_Group_Answers_Btn_3_Click = function(btn, str)
    end,
    Dialog_Btn_Skip_Click = function(btn, str)
    end,
    Dialog_Group_Thing_Btn_Clue_001_Click = function(btn, str)
    end,
    Dialog_Group_Thing_Btn_Clue_002_Click = function(btn, str)
    end,
    Dialog_Group_Thing_Btn_Clue_003_Click = function(btn, str)
    end,
    Dialog_Group_Thing_Btn_Clue_004_Click = function(btn, str)
    end,
    Dialog_Group_Gender_Btn_Boy_Click = function(btn, str)
    end,
    Dialog_Group_Gender_Btn_Girl_Click = function(btn, str)
    end,
}
return ViewFunction
