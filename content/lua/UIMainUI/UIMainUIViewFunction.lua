local View = require("UIMainUI/UIMainUIView")
local DataModel = require("UIMainUI/UIMainUIDataModel")
local ViewFunction = {
    MainUI_Group_Platform_Btn_Wren_Click = function(btn, str)
    end,
    MainUI_Group_Oil_Btn_Add_Click = function(btn, str)
    end,
    MainUI_Group_Glims_Btn_Add_Click = function(btn, str)
    end,
    MainUI_Group_Tickets_Btn_Add_Click = function(btn, str)
    end,
    MainUI_Btn_Signin_Click = function(btn, str)
    end,
    MainUI_Btn_Settings_Click = function(btn, str)
    end,
    MainUI_Btn_Journey_Click = function(btn, str)
    end,
    MainUI_Btn_Battle_Click = function(btn, str)
    end,
    MainUI_Btn_Crew_Click = function(btn, str)
    end,
    MainUI_Btn_Home_Click = function(btn, str)
    end,
    MainUI_Btn_Bag_Click = function(btn, str)
    end,
    MainUI_Btn_Shop_Click = function(btn, str)
    end,
    MainUI_Btn_Notices_Click = function(btn, str)
    end,
    MainUI_Btn_Wood_Click = function(btn, str)
    end,
    MainUI_Btn_Errand_Click = function(btn, str)
    end,
    MainUI_Btn_Store_Click = function(btn, str)
    end,
}
return ViewFunction
