local View = require("UIEatery/UIEateryView")
local DataModel = require("UIEatery/UIEateryDataModel")
local ViewFunction = {
    Eatery_Group_Header_Btn_Back_Click = function(btn, str)
    end,
    Eatery_Group_Oil_Btn_Add_Click = function(btn, str)
    end,
    Eatery_Group_Menu_Btn_Dish1_Click = function(btn, str)
    end,
    Eatery_Group_Menu_Btn_Dish2_Click = function(btn, str)
    end,
    Eatery_Group_Menu_Btn_Dish3_Click = function(btn, str)
    end,
}
return ViewFunction
