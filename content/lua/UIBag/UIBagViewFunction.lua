local View = require("UIBag/UIBagView")
local DataModel = require("UIBag/UIBagDataModel")
local ViewFunction = {
    Bag_Group_Window_Btn_Close_Click = function(btn, str)
    end,
    Bag_Group_Window_Btn_Log_Click = function(btn, str)
    end,
    Bag_Group_Window_Group_Tabs_Btn_All_Click = function(btn, str)
    end,
    Bag_Group_Window_Group_Tabs_Btn_Things_Click = function(btn, str)
    end,
    Bag_Group_Window_Group_Tabs_Btn_Materials_Click = function(btn, str)
    end,
    Bag_Group_Window_Group_Tabs_Btn_Gear_Click = function(btn, str)
    end,
    Bag_Group_Window_ScrollGrid_Items_SetGrid = function(element, elementIndex)
    end,
    Bag_Group_Window_ScrollGrid_Items_Item_Btn_Look_Click = function(btn, str)
    end,
    Bag_Group_Window_Group_Detail_Btn_Use_Click = function(btn, str)
    end,
    Bag_Group_Window_ScrollGrid_Items_Item_Btn_Look_LongPress = function(btn, str)
    end,
}
return ViewFunction
