local View = require("UICrewMember/UICrewMemberView")
local DataModel = require("UICrewMember/UICrewMemberDataModel")
local ViewFunction = {
    CrewMember_Btn_Figure_Click = function(btn, str)
    end,
    CrewMember_Group_Page_StaticGrid_Stars_SetGrid = function(element, elementIndex)
    end,
    CrewMember_Group_Page_Group_Tabs_Btn_Cards_Click = function(btn, str)
    end,
    CrewMember_Group_Page_Group_Tabs_Btn_Growth_Click = function(btn, str)
    end,
    CrewMember_Group_Page_Group_Tabs_Btn_Gear_Click = function(btn, str)
    end,
    CrewMember_Group_Page_StaticGrid_Cards_SetGrid = function(element, elementIndex)
    end,
    CrewMember_Group_Page_Group_Growth_Group_Step_StaticGrid_Costs_SetGrid = function(element, elementIndex)
    end,
    CrewMember_Group_Page_Group_Growth_Group_Step_Btn_Up_Click = function(btn, str)
    end,
    CrewMember_Group_Page_Group_Growth_StaticGrid_Talents_SetGrid = function(element, elementIndex)
    end,
    CrewMember_Group_Page_Group_Growth_StaticGrid_Books_SetGrid = function(element, elementIndex)
    end,
    CrewMember_Group_Page_Group_Growth_StaticGrid_Books_Item_Btn_Read_Click = function(btn, str)
    end,
    CrewMember_Group_Page_Group_Gear_StaticGrid_Places_SetGrid = function(element, elementIndex)
    end,
    CrewMember_Group_Page_Group_Gear_StaticGrid_Places_Item_Btn_Choose_Click = function(btn, str)
    end,
    CrewMember_Group_Page_Group_Gear_ScrollGrid_Pieces_SetGrid = function(element, elementIndex)
    end,
    CrewMember_Group_Page_Group_Gear_ScrollGrid_Pieces_Item_Btn_Wear_Click = function(btn, str)
    end,
    CrewMember_Group_Header_Btn_Back_Click = function(btn, str)
    end,
}
return ViewFunction
