local View = require("UILog/UILogView")
local DataModel = require("UILog/UILogDataModel")
local ViewFunction = {
    Log_Group_Cover_Btn_Open_Click = function(btn, str)
    end,
    Log_Group_Book_Group_Tabs_Btn_Crew_Click = function(btn, str)
    end,
    Log_Group_Book_Group_Tabs_Btn_Foes_Click = function(btn, str)
    end,
    Log_Group_Book_Group_Tabs_Btn_Sights_Click = function(btn, str)
    end,
    Log_Group_Book_Group_Tabs_Btn_Records_Click = function(btn, str)
    end,
    Log_Group_Book_Group_Tabs_Btn_Films_Click = function(btn, str)
    end,
    Log_Group_Book_Page_Leaves_SetPage = function(element, elementIndex)
    end,
    Log_Group_Book_Page_Leaves_PageDrag = function(dragOffsetPos)
    end,
    Log_Group_Book_Page_Leaves_PageDragComplete = function(index)
    end,
    Log_Group_Book_Page_Leaves_PageDragBegin = function(dragOffsetPos)
    end,
    Log_Group_Book_Btn_Next_Click = function(btn, str)
    end,
    Log_Group_Book_Btn_Back_Click = function(btn, str)
    end,
    Log_Btn_Close_Click = function(btn, str)
    end,
    Log_Btn_Before_Click = function(btn, str)
    end,
    Log_Btn_After_Click = function(btn, str)
    end,
}
return ViewFunction
