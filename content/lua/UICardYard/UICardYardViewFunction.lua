local View = require("UICardYard/UICardYardView")
local DataModel = require("UICardYard/UICardYardDataModel")
local ViewFunction = {
    CardYard_Group_Window_Btn_Close_Click = function(btn, str)
    end,
    CardYard_Group_Window_Group_Tabs_Btn_Deck_Click = function(btn, str)
    end,
    CardYard_Group_Window_Group_Tabs_Btn_Played_Click = function(btn, str)
    end,
    CardYard_Group_Window_ScrollGrid_Cards_SetGrid = function(element, elementIndex)
    end,
}
return ViewFunction
