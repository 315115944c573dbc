local View = require("UISignin/UISigninView")
local DataModel = require("UISignin/UISigninDataModel")
local ViewFunction = {
    Signin_Group_Window_Btn_Close_Click = function(btn, str)
    end,
    Signin_Group_Window_StaticGrid_Days_SetGrid = function(element, elementIndex)
    end,
    Signin_Group_Window_Btn_Take_Click = function(btn, str)
    end,
}
return ViewFunction
